/*
 * Lays the 52 cards out for GridSelect, one row for each suit, and hands it the caller's props,
 * with `min` at 0 so that no card has to be picked.
 */
import { PlayingCard } from '@/ui/playing-cards';
import { GridSelect } from './GridSelect';

const forSuit = (suit: string) => [...'AKQJT98765432'].map((rank) => rank + suit);
/**
 * Spades come first, from “As” to “2s”, and diamonds last.
 */
const allSuits = [...'shcd'].map(forSuit);

interface SelectPlayingCardsModalProps {
  visible: boolean;
  max: number;
  /** In use elsewhere. */
  dead: readonly string[];
  /** The picked cards, which may be fewer than `max`. */
  onSelect: (cards: string[]) => void;
  onClose: () => void;
}

export const SelectPlayingCardsModal = ({ dead, ...props }: SelectPlayingCardsModalProps) => (
  <GridSelect
    {...props}
    name="card"
    grid={allSuits}
    min={0}
    dead={dead}
    renderChild={(card, isSelected) => (
      <PlayingCard noMargin card={card} selected={isSelected} dead={dead.includes(card)} />
    )}
  />
);
