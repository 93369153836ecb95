import { useState } from 'react';
import { t } from '@/i18n';
import { getDefaultBankrollCurrency } from '@/state/bankrolls';
import { useAppSelector } from '@/state/store';
import { NumberInput } from '@/ui/inputs';
import { useMinMaxBuyins, useMinMaxHands, useMinMaxSessions } from './boundaries';
import { IntervalSlider } from './IntervalSlider';

interface BoundsProps {
  min?: number;
  max?: number;
  /** Without an amount there is no limit on that side. */
  setMin: (amount?: number) => void;
  setMax: (amount?: number) => void;
}

export function BuyinIntervalSlider(props: BoundsProps) {
  const { low, high, shouldHide } = useMinMaxBuyins();
  if (shouldHide) return null;
  return <AmountIntervalSlider {...props} title={t('StatisticsScreen.buyinBetween')} low={low} high={high} />;
}

/** Of sessions their profit, of hands the pot. */
export function ProfitIntervalSlider({ mode, ...props }: BoundsProps & { mode: 'sessions' | 'hands' }) {
  const sessions = useMinMaxSessions();
  const hands = useMinMaxHands();
  const range =
    mode === 'hands'
      ? { title: 'Pot size between', low: hands.minPotSizeBoundary, high: hands.maxPotSizeBoundary }
      : {
          title: t('StatisticsScreen.profitBetween'),
          low: sessions.minProfitBoundary,
          high: sessions.maxProfitBoundary,
        };
  if ((mode === 'hands' ? hands : sessions).shouldHide) return null;
  return <AmountIntervalSlider {...props} {...range} />;
}

interface AmountIntervalSliderProps extends BoundsProps {
  title: string;
  low: number;
  high: number;
}

type Side = 'min' | 'max';

function AmountIntervalSlider({ title, low, high, setMin, setMax, ...bounds }: AmountIntervalSliderProps) {
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const [pushed, setPushed] = useState<{ side: Side; to: number; back?: number }>();
  const set = { min: setMin, max: setMax };
  const from = bounds.min ?? low;
  const to = bounds.max ?? high;

  /** A bound pushes the other one along. While it is typed, the 2 of a 250 must not leave that one changed. */
  const type = (side: Side, amount: number) => {
    const other = side === 'min' ? 'max' : 'min';
    const isPushed = pushed?.side === other && pushed.to === bounds[other];
    const back = isPushed ? pushed.back : bounds[other];
    const isPast = side === 'min' ? amount > (back ?? high) : amount < (back ?? low);
    if (isPast || isPushed) set[other](isPast ? amount : back);
    setPushed(isPast ? { side: other, to: amount, back } : undefined);
    set[side](amount);
  };

  const field = (side: Side, label: string, value: number) => (
    <NumberInput
      key={side}
      accessibilityLabel={`${title}: ${label}`}
      currency={currency}
      placeholder="0"
      value={value}
      onChangeValue={(amount) => type(side, amount)}
      onClear={() => type(side, 0)}
      onBlur={() => setPushed(undefined)}
    />
  );
  return (
    <IntervalSlider
      title={title}
      low={low}
      high={high}
      from={from}
      to={to}
      onSlidingEnd={(left, right) => {
        setMin(left <= low ? undefined : left);
        setMax(right >= high ? undefined : right);
      }}
    >
      {(left, right) => [field('min', 'from', left), field('max', 'to', right)]}
    </IntervalSlider>
  );
}
