import { startHand } from '@/domain/hand';
import { getBigBlindForStake, getSmallBlindForStake } from '@/domain/session';
import { sources } from '@/domain/sources';
import { useOpenInTab } from '@/navigation';
import type { CreateHandParams } from '@/navigation/routes/hands';
import { track } from '@/platform/analytics';
import { getMostRecentHandBySessionId } from '@/state/hands';
import { useAppSelector } from '@/state/store';
import type { HandForm } from './useHandForm';

const HOLE_CARDS: Partial<Record<string, number>> = { 'Pot Limit Omaha': 4, PLO5: 5 };
const holeCardsForGame = (game: string) => HOLE_CARDS[game] ?? 2;

/** Opens the editor on a hand that nobody keeps until it is saved there. */
export function useStartHand(
  { fields, effectiveStack }: HandForm,
  { sessionId, returnToStack, navigateToSessionOnComplete }: CreateHandParams,
) {
  const openInTab = useOpenInTab();
  const lastHand = useAppSelector((state) => getMostRecentHandBySessionId(state, sessionId));
  const { time, stake, game, tableSize, hasAnte, hasStraddles, ...facts } = fields;

  return () => {
    const bigBlind = getBigBlindForStake(stake);
    const data = {
      sb: getSmallBlindForStake(stake),
      bb: bigBlind,
      limit: game === "No Limit Hold'em" ? 'no' : 'pot',
      holeCards: holeCardsForGame(game),
      players: Array(tableSize).fill({ cards: [], startStack: 100 * bigBlind }),
    };
    track(sessionId ? 'START_NEW_HAND_IN_SESSION' : 'START_NEW_HAND', { data: JSON.stringify(data) });
    const hand = startHand(
      {
        ...facts,
        id: sources.newId(),
        timestamp: time.getTime(),
        sessionId,
        stake,
        game,
        tableSize,
        hasAnte,
        effectiveStackSize: effectiveStack,
      },
      lastHand,
    );
    const params = {
      type: 'CREATE',
      hand,
      hideStraddles: !hasStraddles,
      navigateToSessionOnComplete,
    } as const;
    openInTab('HandEditor', params, returnToStack);
  };
}
