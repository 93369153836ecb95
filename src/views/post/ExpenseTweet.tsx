import { formatCurrency } from '@/domain/money';
import type { SessionKind } from '@/domain/session/types';
import { Text } from '@/ui/text';
import { getPostAttributesForExpense } from './attributes';
import { getExpenseLook } from './eventLooks';
import { Tweet } from './Tweet';
import type { TweetProps } from './tweetProps';
import { withIcon } from './withIcon';

interface ExpenseTweetProps extends TweetProps {
  expense: {
    category: string;
    amount?: number | null;
    text?: string | null;
    imgUris?: readonly string[];
    rebuyStack?: number | null;
    bigBlind?: number | null;
  };
  symbol: string;
  /** The first one, with which the session began. */
  isBuyin: boolean;
  type: SessionKind;
}

/** What a session cost: on one line where there is no more to tell than the amount. */
export function ExpenseTweet({ expense, symbol, isBuyin, type, ...post }: ExpenseTweetProps) {
  const { category, amount, text, imgUris, rebuyStack, bigBlind } = expense;
  const hasDetails = Boolean(text || imgUris?.length || rebuyStack || bigBlind);
  return (
    <Tweet
      {...post}
      {...withIcon(getExpenseLook({ category, isBuyin, type }))}
      statistics={getPostAttributesForExpense(expense, { symbol, isBuyin, type })}
      compact={category !== 'rebuy' && !hasDetails}
      renderCompactRightText={() => (
        <Text medium large color="general.errorColor">
          {formatCurrency(amount ?? 0, symbol)}
        </Text>
      )}
    />
  );
}
