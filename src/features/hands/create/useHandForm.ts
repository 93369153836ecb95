import { fitTableSize } from '@/domain/hand';
import { getBigBlindForStake, isValidStake } from '@/domain/session';
import { now } from '@/domain/time';
import type { CreateHandParams } from '@/navigation/routes/hands';
import { getDefaultBankroll } from '@/state/bankrolls';
import { getCreateHandForm } from '@/state/forms';
import { useAppSelector } from '@/state/store';
import { useFields, useHoldLinks } from '@/ui/forms';
import { useAmountState } from '@/ui/inputs';

/** Begins with what the way here brings, else with what the last hand was. */
export function useHandForm(params: CreateHandParams) {
  const last = useAppSelector(getCreateHandForm);
  const bankroll = useAppSelector(getDefaultBankroll);
  const form = useFields(() => ({
    time: now(),
    // A tournament's chips are no money: its hands have none, but the next cash game does.
    currency: params.currency ?? (last.currency || bankroll.currency),
    location: params.location ?? last.location,
    game: last.game,
    mttName: params.mttName,
    tableSize: fitTableSize(params.tableSize ?? last.tableSize),
    stake: [params.stake, last.stake].find((stake) => stake && isValidStake(stake)) ?? '5/10',
    hasAnte: params.enableBbAnte ?? false,
    hasStraddles: params.enableStraddles ?? true,
  }));
  const [stackText, typedStack, setStackText] = useAmountState();
  useHoldLinks(stackText !== '');
  const wholeStack = typedStack && Math.trunc(typedStack);
  return {
    ...form,
    stackText,
    setStackText,
    effectiveStack: wholeStack ?? params.effStackSize ?? 100 * getBigBlindForStake(form.fields.stake),
  };
}

export type HandForm = ReturnType<typeof useHandForm>;
