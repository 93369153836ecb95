import { useState } from 'react';
import {
  getBuyinError,
  getCashoutError,
  getDatesError,
  getExchangeRateError,
  getOptionalIntegerError,
  getOtherError,
} from '@/domain/session';
import { getBankrolls, getDefaultBankroll } from '@/state/bankrolls';
import { getCasinoBalances } from '@/state/casino-balances';
import { useAppSelector } from '@/state/store';
import { useFields } from '@/ui/forms';

/** What a player tells about a session before it starts or when they correct it. Texts stay as they were typed. */
export interface SessionFields {
  location?: string;
  game: string;
  currency: string;
  stake: string;
  tableSize?: number;
  bankrollId?: string;
  buyin: string;
  paysFromBalance: boolean;
  start: Date;
  /** Absent while the session runs. */
  end?: Date;
  cashout: string;

  // Tournaments
  mttName: string;
  startingStack: string;
  isMultiDay: boolean;
  startingDay: string;
  isBounty: boolean;
  isAddon: boolean;
  entries: string;
  rank: string;

  /** Only the editor asks for it. */
  handsPerHour?: string;
}

/** `getRate` answers the exchange rate to begin with, whenever one of the two currencies has changed. */
export function useSessionForm(
  getInitialFields: () => SessionFields,
  getRate: (currency: string, bankrollCurrency: string) => number,
) {
  const form = useFields(getInitialFields);
  const { fields } = form;
  const { currency, location, start, end } = fields;

  const bankrolls = useAppSelector(getBankrolls);
  const defaultBankroll = useAppSelector(getDefaultBankroll);
  // A preset may name a bankroll that has been deleted since.
  const bankroll = bankrolls.find(({ id }) => id === fields.bankrollId) ?? defaultBankroll;

  const [rate, setRate] = useState({ text: '', from: '', to: '' });
  if (rate.from !== currency || rate.to !== bankroll.currency) {
    const text = String(getRate(currency, bankroll.currency));
    setRate({ text, from: currency, to: bankroll.currency });
  }

  const errors = {
    buyin: getBuyinError(currency, fields.buyin),
    cashout: end && getCashoutError(currency, fields.cashout),
    dates: getDatesError(Boolean(end), start, end),
    entries: getOtherError(fields.entries, undefined),
    rank: getOtherError(undefined, fields.rank),
    exchangeRate: getExchangeRateError(rate.text),
  };
  return {
    ...form,
    bankroll,
    exchangeRate: rate.text,
    setExchangeRate(text: string) {
      setRate({ ...rate, text });
      // Whoever types a rate means the currency that they see.
      form.change({ currency });
    },
    /** What the player keeps at the venue, in whatever currency. */
    balance: useAppSelector(getCasinoBalances).find(({ venue }) => venue === location),
    errors,
    isValid: Object.values(errors).every((error) => !error),
    /** Only told, since a stack that can't be read may be left out. */
    startingStackError: getOptionalIntegerError(fields.startingStack),
  };
}

export type SessionForm = ReturnType<typeof useSessionForm>;
