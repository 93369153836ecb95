/*
 * Draws the rows that session forms are built from, around one form object that they all share.
 * Simple rows spread `form.bind(name)` into a generic row, so the field's name is what ties the
 * two together. Rows with a picker or a condition call `form.change` or a callback of their caller
 * instead. The bankroll, the venue's balance and the error texts arrive worked out by the form, so
 * no row keeps a copy that could fall behind.
 */
import { formatMoney, getBalanceFromTransactions, getBankrollName } from '@/domain/money';
import type { Bankroll } from '@/domain/money/types';
import { t } from '@/i18n';
import { getBankrolls } from '@/state/bankrolls';
import { useAppSelector } from '@/state/store';
import { hapticFail } from '@/ui/buttons';
import { AmountRow, DateRow, FieldRow, SwitchRow } from '@/ui/forms';
import { useConfirm } from '@/ui/modals';
import { SettingsItem } from '@/ui/rows';
import {
  BlindsItem,
  CurrencyItem,
  tableSizes,
  tableSizeToNumber,
  useBankrollPicker,
  useGamePicker,
  useTablePicker,
  VenueItem,
} from '@/views/pickers';
import type { SessionForm } from './useSessionForm';

interface RowProps {
  form: SessionForm;
  isLast?: boolean;
}

// ---- The rows that every session has

interface BuyinRowProps extends RowProps {
  caption: string;
}

/**
 * `errorMessage` comes after the spread props, so the form's own check decides what is shown.
 */
export const BuyinRow = ({ form: { fields, bind, errors }, ...row }: BuyinRowProps) => (
  <AmountRow {...row} {...bind('buyin')} currency={fields.currency} errorMessage={errors.buyin} />
);

export const BlindsRow = ({ form: { fields, bind } }: RowProps) => (
  <BlindsItem {...bind('stake')} currency={fields.currency} />
);

export function GameRow({ form: { fields, change } }: RowProps) {
  const picker = useGamePicker();
  return (
    <SettingsItem
      label={fields.game}
      details={t('Common.game')}
      onPress={() =>
        picker.show({ title: t('HomeScreen.selectAGame'), onSelect: (game) => change({ game }) })
      }
    />
  );
}

export const VenueRow = ({ form, isLast }: RowProps) => (
  <VenueItem {...form.bind('location')} isLast={isLast} />
);

/** Only a venue where the player keeps money can pay. `alreadyPaid` is what it paid for this very session. */
export function PayFromBalanceRow({ form, alreadyPaid = 0 }: RowProps & { alreadyPaid?: number }) {
  // Hooks have to run in the same order on each render, so this one stays above the early return
  // for a venue without a balance.
  const { showConfirm } = useConfirm();
  const { fields, change, balance } = form;
  if (!balance) return null;

  const amount = getBalanceFromTransactions(balance.transactions);
  // Also part of the switch's value: if the currency is changed after switching on, the switch
  // shows off although the field still holds true, and shows on again once the currencies match.
  const isSameCurrency = balance.currency === fields.currency;
  const refuse = (title: string, text: string) => {
    hapticFail();
    showConfirm({ title, text, buttons: [{ type: 'secondary', text: t('Common.iUnderstand') }] });
  };
  // Both refusals apply to switching on only; switching off goes straight to the last branch. A
  // refusal leaves the field untouched, so the switch keeps its position.
  const toggle = (paysFromBalance: boolean) => {
    if (paysFromBalance && !isSameCurrency) {
      refuse(t('HomeScreen.changeSessionCurrency'), t('HomeScreen.changeSessionCurrencyDescription'));
    } else if (paysFromBalance && amount + alreadyPaid === 0) {
      // Money this session took from the balance counts as still there. With 200 kept and 200
      // paid, `amount` is 0 but 0 + 200 is not, so the switch can be turned off and on again while
      // editing. Without `alreadyPaid` it could not be turned back on.
      refuse(t('HomeScreen.balanceEmptyTitle'), t('HomeScreen.balanceEmptyDescription'));
    } else {
      change({ paysFromBalance });
    }
  };
  return (
    <SwitchRow
      label={t('SessionScreen.payFromBalance')}
      details={t('SessionScreen.currentBalance', {
        balance: formatMoney({ amount, currency: balance.currency }),
      })}
      value={fields.paysFromBalance && isSameCurrency}
      onChange={toggle}
    />
  );
}

export const StartRow = ({ form, isLast }: RowProps) => (
  <DateRow
    caption={t('HomeScreen.sessionStartingTime')}
    title={t('HomeScreen.setStartingTimeOfSession')}
    {...form.bind('start')}
    isLast={isLast}
  />
);

/**
 * Closes its group by itself, which is why it takes no `isLast` from the caller, unlike the start
 * row.
 */
export const EndRow = ({ form }: RowProps) => (
  <DateRow
    caption={t('HomeScreen.sessionEndTime')}
    title={t('HomeScreen.setEndingTimeOfSession')}
    {...form.bind('end')}
    isLast
  />
);

export function TableSizeRow({ form: { fields, change } }: RowProps) {
  const picker = useTablePicker();
  // The picker answers with a text, and one that isn't in `tableSizes` is dropped before it is
  // turned into a number, leaving the earlier size in place.
  const select = (size: string) => {
    if (tableSizes.includes(size)) change({ tableSize: tableSizeToNumber(size) });
  };
  return (
    <SettingsItem
      label={fields.tableSize ? `${fields.tableSize}-handed table` : '-'}
      details={t('HomeScreen.maxNbOfPlayersAtTheTable')}
      onPress={() => picker.show({ title: t('HomeScreen.selectNbOfPlayersAtTheTable'), onSelect: select })}
    />
  );
}

interface BankrollRowProps extends RowProps {
  /**
   * Gets the whole bankroll, not its id. The row changes no field itself, so the choice has no
   * effect until the caller stores it.
   */
  onSelect: (bankroll: Bankroll) => void;
}

/** With a single bankroll there is nothing to choose. */
export function BankrollRow({ form, onSelect }: BankrollRowProps) {
  const picker = useBankrollPicker();
  const bankrolls = useAppSelector(getBankrolls);
  // Counted after both hooks, whose order must not depend on the number of bankrolls.
  if (bankrolls.length < 2) return null;

  const select = (chosen: string) => {
    // An id that is no longer in the list finds nothing, and the choice is ignored.
    const bankroll = bankrolls.find(({ id }) => id === chosen);
    if (bankroll) onSelect(bankroll);
  };
  return (
    <SettingsItem
      label={getBankrollName(form.bankroll)}
      details={t('HomeScreen.bankroll')}
      onPress={() => picker.show({ title: t('HomeScreen.selectTheBankrollToUse'), onSelect: select })}
    />
  );
}

/** The currency, and its rate where the bankroll is kept in another one. */
export function CurrencyRows({ form }: RowProps) {
  const { currency } = form.fields;
  // Decides two things together: whether the rate row is there, and which row ends the group. With
  // both in EUR the currency row is last; with USD against EUR the rate row follows it and is last
  // instead.
  const isConverted = currency !== form.bankroll.currency;
  return (
    <>
      <CurrencyItem {...form.bind('currency')} isLast={!isConverted} />
      {isConverted && (
        <FieldRow
          caption={`${t('HomeScreen.exchangeRate')} (${currency} to ${form.bankroll.currency})`}
          placeholder="1.05"
          keyboardType="decimal-pad"
          value={form.exchangeRate}
          onChange={form.setExchangeRate}
          errorMessage={form.errors.exchangeRate}
          isLast
        />
      )}
    </>
  );
}

// ---- The rows of a tournament

export const NameRow = ({ form, placeholder }: RowProps & { placeholder: string }) => (
  <FieldRow caption={t('HomeScreen.name')} placeholder={placeholder} {...form.bind('mttName')} />
);

/**
 * Its error is kept apart from `form.errors`, so an unreadable stack shows a message here without
 * making `isValid` false.
 */
export const StartingStackRow = ({ form }: RowProps) => (
  <AmountRow
    caption={t('SessionScreen.startingStack')}
    placeholder="-"
    {...form.bind('startingStack')}
    errorMessage={form.startingStackError}
  />
);

/**
 * The starting day is hidden, not cleared, when the multi-day switch goes off: a typed "1B" stays
 * in the fields and reappears when it is switched on again. Code that reads `startingDay` should
 * look at `isMultiDay` first.
 */
export const TournamentSwitches = ({ form: { fields, bind } }: RowProps) => (
  <>
    <SwitchRow label={t('HomeScreen.multipleDays')} {...bind('isMultiDay')} />
    {fields.isMultiDay && (
      <FieldRow
        caption={t('HomeScreen.yourStartingDay')}
        placeholder={'ie. "1A", "1B", etc.'}
        {...bind('startingDay')}
      />
    )}
    <SwitchRow label={t('HomeScreen.bounties')} {...bind('isBounty')} />
    <SwitchRow label={t('HomeScreen.addons')} {...bind('isAddon')} />
  </>
);

/**
 * Each number has its own error, so a bad rank is marked without marking the entries. Either one
 * makes the form invalid.
 */
export const FinishRows = ({ form: { bind, errors } }: RowProps) => (
  <>
    <FieldRow
      caption={t('HomeScreen.totalNbOfPlayers')}
      placeholder={t('HomeScreen.totalNbOfPlayersPlaceholder')}
      keyboardType="number-pad"
      {...bind('entries')}
      errorMessage={errors.entries}
    />
    <FieldRow
      caption={t('HomeScreen.yourFinishPosition')}
      placeholder={t('HomeScreen.yourFinishPositionPlaceholder')}
      keyboardType="number-pad"
      {...bind('rank')}
      errorMessage={errors.rank}
    />
  </>
);
