import { useIsFocused } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { say } from '@/i18n/phrases';
import { useHomeNavigation, usePick } from '@/navigation';
import { Button } from '@/ui/buttons';
import { AvoidKeyboard } from '@/ui/layout';
import { BottomSheet, ModalKit } from '@/ui/modals';
import { CardKeys } from './CardKeys';
import { type CardSlots, openSlots } from './cardSlots';
import { type Seat, SeatControls } from './SeatControls';
import { SeatTips } from './SeatTips';

interface CardOptions {
  initialCards?: string;
  /** Missing ones are there, but unknown. */
  nbOfCards?: number;
  maxCards?: number;
  focusIndex?: number;
  player?: Seat;
}

interface CardAnswer {
  cards: string;
  player?: Seat;
}

export interface CardsInputHandle {
  /** Answers however the player leaves. */
  getCards: (options: CardOptions) => Promise<CardAnswer>;
}

interface CardsInputProps {
  ref: Ref<CardsInputHandle>;
  onSetButton: (seatIndex: number) => void;
}

/** Asks for cards, and for who holds them. */
export function CardsInput({ ref, onSetButton }: CardsInputProps) {
  // What was entered outlives the sheet, which goes while the player looks for an opponent.
  const isFocused = useIsFocused();
  const { navigate } = useHomeNavigation();
  const pick = usePick();
  const answer = useRef<(answer: CardAnswer) => void>(undefined);
  const [isOpen, setOpen] = useState(false);
  const [slots, setSlots] = useState<CardSlots>(openSlots);
  const [seat, setSeat] = useState<Seat>();
  const [hasPlacedButton, setPlacedButton] = useState(false);

  useImperativeHandle(ref, () => ({
    getCards: ({ initialCards, nbOfCards, maxCards, focusIndex, player }) =>
      new Promise((resolve) => {
        answer.current = resolve;
        setSlots(openSlots(initialCards, nbOfCards, maxCards, focusIndex));
        setSeat(player);
        setOpen(true);
      }),
  }));
  const close = () => {
    answer.current?.({ cards: slots.cards.join(''), player: seat });
    answer.current = undefined;
    setOpen(false);
  };
  const linkPlayer = () =>
    navigate('Players', {
      onPlayerSelect: pick((linkedPlayer) =>
        setSeat((last) => last && { ...last, linkedPlayer, isHero: false }),
      ),
    });
  const placeButton = (seatIndex: number) => {
    onSetButton(seatIndex);
    setPlacedButton(true);
  };
  return (
    <BottomSheet
      visible={isOpen && isFocused}
      label={seat?.linkedPlayer?.name || say('Cards')}
      onClose={close}
      // It waits for the player to return.
      onLeave={() => undefined}
      backdropOpacity={0.7}
      withGrip
    >
      <AvoidKeyboard style={styles.whole}>
        <ModalKit.Container>
          <ScrollView
            style={styles.content}
            contentContainerStyle={styles.rows}
            keyboardShouldPersistTaps="handled"
          >
            {seat && (
              <>
                <SeatTips hasPlacedButton={hasPlacedButton} />
                <SeatControls
                  seat={seat}
                  onChange={setSeat}
                  onPlaceButton={placeButton}
                  onLinkPlayer={linkPlayer}
                />
              </>
            )}
            <CardKeys slots={slots} onChange={setSlots} />
          </ScrollView>
          <Button text="Done" onPress={close} style={styles.done} />
        </ModalKit.Container>
      </AvoidKeyboard>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  whole: { flexShrink: 1 },
  content: { width: '100%', flexGrow: 0 },
  rows: { gap: 12 },
  done: { marginTop: 12 },
});
