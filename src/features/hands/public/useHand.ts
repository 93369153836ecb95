import { useMemo } from 'react';
import { type HandQuery, useHandQuery } from '@/api/operations';
import type { Hand } from '@/domain/hand/types';
import { readSharedHand } from '@/domain/validation/sharedHand';

interface SharedHand {
  hand?: Hand;
  /** Who recorded it. */
  user?: NonNullable<HandQuery['hand']>['user'];
  loading: boolean;
  error?: Error;
}

/** The hand that somebody shared by this reference. A whole hand is answered as it is. */
export function useHand(handRef: string | Hand): SharedHand {
  const isReference = typeof handRef === 'string';
  const { data, loading, error } = useHandQuery({
    variables: { input: { id: isReference ? handRef : handRef.id } },
    skip: !isReference,
  });
  const text = data?.hand?.data;
  const hand = useMemo(() => (text === undefined ? undefined : readSharedHand(text)), [text]);
  return isReference ? { hand, user: data?.hand?.user, loading, error } : { hand: handRef, loading: false };
}
