import { type ComponentProps, startTransition, useEffect, useState } from 'react';
import type { ReportTransaction as Transaction } from '@/domain/staking';
import { t } from '@/i18n';
import { ReportSection } from '@/ui/cards';
import { ReportTransaction } from './ReportTransaction';

type View = Omit<ComponentProps<typeof ReportTransaction>, 'transaction' | 'isLast' | 'showCalculations'>;

interface TransactionsProps extends View {
  rows: readonly Transaction[];
  /** Others can't press the button on a picture. */
  capturing: boolean;
}

/** All that went in and out, each with the way to it unless the reader hides these. */
export function Transactions({ rows, capturing, ...view }: TransactionsProps) {
  const [showCalculations, setShowCalculations] = useState(true);
  const text = showCalculations ? 'Hide calculations' : 'Show calculations';
  return (
    <ReportSection
      style={{ marginTop: 12 }}
      title={t('Staking.Report.transactions')}
      titleButton={capturing ? undefined : { text, onPress: () => setShowCalculations(!showCalculations) }}
    >
      <TransactionRows
        key={text}
        {...view}
        rows={rows}
        capturing={capturing}
        showCalculations={showCalculations}
      />
    </ReportSection>
  );
}

interface TransactionRowsProps extends View {
  rows: readonly Transaction[];
  capturing: boolean;
  showCalculations?: boolean;
}

/** As many as a screen shows, or half as many as without their calculations. */
const STEP = 8;

/** The first ones are drawn at once, the others little by little, so that a long report opens like a short one. */
export function TransactionRows({ rows, capturing, ...view }: TransactionRowsProps) {
  const [count, setCount] = useState(view.showCalculations === false ? 2 * STEP : STEP);
  const isComplete = count >= rows.length;
  useEffect(() => {
    if (!isComplete) startTransition(() => setCount(count + STEP));
  }, [count, isComplete]);

  return rows.slice(0, capturing ? undefined : count).map((transaction, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a report never changes.
    <ReportTransaction key={place} {...view} transaction={transaction} isLast={place === rows.length - 1} />
  ));
}
