import { none, updateId } from '@/domain/lists';
import type { HandRange, HandRangeSegment } from '@/domain/ranges/types';
import type { SharedAction } from '../actions';
import type { RootState } from '../types';

export const createHandRange = (title: string, ranges: HandRangeSegment[], id: string) =>
  ({ type: 'CREATE_HAND_RANGE', title, ranges, id }) as const;
export const updateHandRange = (title: string, ranges: HandRangeSegment[], id: string) =>
  ({ type: 'UPDATE_HAND_RANGE', title, ranges, id }) as const;
export const deleteHandRange = (id: string) => ({ type: 'DELETE_HAND_RANGE', id }) as const;

const segment = (
  id: string,
  name: string,
  color: string,
  range: string,
  hands: string,
): HandRangeSegment => ({
  id,
  name,
  color,
  range,
  hands: hands.split(' '),
});

export const defaultHandRanges: HandRange[] = [
  {
    id: 'SyGnQX2vC',
    title: 'Early Position',
    ranges: [
      segment(
        'qsdfsqdfsdf',
        'Open',
        '#f39c12',
        '22+ QJo+ AJ+ ATs KQ JTs+',
        '22 33 44 55 66 77 88 99 TT JJ QQ KK AA QJo KQo AKo AJo AQo ATs AJs AQs AKs JTs QJs KQs',
      ),
      segment('jnELd9kwT', '3Bet', '#2ecc71', 'TT+ AQ+ AK', 'TT JJ QQ KK AA AQs AKs AQo AKo'),
      segment('vX93N73WQ', 'Call', '#bdc3c7', '22-99', '22 33 44 55 66 77 88 99'),
    ],
  },
];

/** The built-in example, as long as the player hasn't changed it. */
export const isUntouchedRange = (range: HandRange): boolean =>
  JSON.stringify(range) === JSON.stringify(defaultHandRanges.find(({ id }) => id === range.id));

type HandRangesAction =
  | ReturnType<typeof createHandRange | typeof updateHandRange | typeof deleteHandRange>
  | Extract<SharedAction, { type: 'RESET' | 'RESTORE_FROM_BACKUP' }>;

/** These stay on the device, so a deleted one is gone at once. */
export function handRangesReducer(state = defaultHandRanges, action: HandRangesAction): HandRange[] {
  switch (action.type) {
    case 'CREATE_HAND_RANGE': {
      const { id, title, ranges } = action;
      return [...state, { id, title, ranges }];
    }
    case 'UPDATE_HAND_RANGE': {
      const { id, title, ranges } = action;
      return updateId(state, id, (range) => ({ ...range, title, ranges }));
    }
    case 'DELETE_HAND_RANGE':
      return state.filter(({ id }) => id !== action.id);
    case 'RESTORE_FROM_BACKUP':
      return action.payload.handRanges ?? state;
    case 'RESET':
      return defaultHandRanges;
    default:
      return state;
  }
}

export const getHandRanges = (state: RootState | undefined): HandRange[] => state?.handRanges ?? none;
