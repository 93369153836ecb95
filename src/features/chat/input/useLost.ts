import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type Attempt, outboxOf } from '@/api/chat';
import { none } from '@/domain/lists';
import { sources } from '@/domain/sources';
import { useAppSelector } from '@/state/store';
import { getUnsent, setUnsent } from '@/state/unsent';
import type { ChatMessageItem } from '../types';
import type { Draft } from './draft';

/** A message that didn't arrive, as far as is known. */
export interface Lost extends Draft {
  id: string;
  answered?: ChatMessageItem;
  /** The request that failed, if the message may have arrived in spite of it. */
  doubt?: Attempt;
}

const read = (place: string) => getUnsent<readonly Lost[]>(`chat ${place}`) ?? none;
const write = (place: string, lost: readonly Lost[]) =>
  setUnsent(`chat ${place}`, lost.length > 0 ? lost : undefined);

interface Field {
  takeBack: (lost: Lost) => void;
  withdraw: (lost: Lost) => void;
}

/** Whoever opens their conversation meanwhile sees them there. After a restart nobody knows whether they arrived. */
const onTheirWay = new Set<string>();

/**
 * What was written for a conversation and didn't arrive is in its input again, now or when it is opened next, until it
 * is sent or emptied. It is kept in the first of the places; what was lost before the conversation had begun, in the
 * person's.
 */
export function useLost(places: readonly string[], field: Field) {
  const outbox = outboxOf(useApolloClient());
  const known = useRef(new Set<string>());
  const returned = useRef<readonly Lost[]>([]);

  const takeBack = (lost: Lost) => {
    returned.current = [...returned.current, lost];
    field.takeBack(lost);
  };
  const drop = (gone: readonly Lost[]) => {
    const ids = new Set(gone.map(({ id }) => id));
    returned.current = returned.current.filter(({ id }) => !ids.has(id));
    for (const place of places)
      write(
        place,
        read(place).filter(({ id }) => !ids.has(id)),
      );
  };

  const turn = useRef(Promise.resolve());
  const bringBack = useEffectEvent((lost: Lost) => {
    if (known.current.has(lost.id) || onTheirWay.has(lost.id)) return;
    known.current.add(lost.id);
    const { answered, doubt } = lost;
    turn.current = turn.current.then(async () => {
      if (doubt && (await outbox.findArrival(doubt))) drop([lost]);
      else takeBack({ ...lost, answered: answered && { ...answered, sentAt: new Date(answered.sentAt) } });
    });
  });
  const unsent = useAppSelector((state) => state.unsent);
  const names = places.join(' ');
  // biome-ignore lint/correctness/useExhaustiveDependencies: one may be lost after its screen was left.
  useEffect(() => {
    for (const lost of names.split(' ').flatMap(read)) bringBack(lost);
  }, [unsent, names]);

  const withdraw = useEffectEvent(() => {
    const arrived = returned.current.filter(({ doubt }) => doubt && outbox.tellArrival(doubt));
    if (arrived.length === 0) return;
    drop(arrived);
    arrived.forEach(field.withdraw);
  });
  useEffect(() => outbox.subscribe(() => withdraw()), [outbox]);

  return {
    /** Keeps what goes out until it has arrived: the app may be closed before. */
    keep(content: Omit<Lost, 'id' | 'doubt'>) {
      const id = sources.newId();
      const [place] = places;
      const replace = (lost?: Lost) => {
        if (place) write(place, [...read(place).filter((each) => each.id !== id), ...(lost ? [lost] : [])]);
      };
      known.current.add(id);
      onTheirWay.add(id);
      replace({ ...content, id });
      return {
        noteTry: (doubt: Attempt) => replace({ ...content, id, doubt }),
        settle(hasArrived: boolean, doubt?: Attempt) {
          onTheirWay.delete(id);
          if (hasArrived) return replace();
          const lost = { ...content, id, doubt };
          takeBack(lost);
          replace(lost);
        },
      };
    },
    /** Forgets what was in the field: it was sent again or emptied. What waits behind it for its turn stays lost. */
    keepOnly: (waiting: readonly Draft[]) => drop(returned.current.filter((lost) => !waiting.includes(lost))),
  };
}
