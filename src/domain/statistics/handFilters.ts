import type { Hand } from '../hand/types.ts';
import { holdsWords, isWithin, keepPassing, splitWords } from './criteria.ts';
import { UNKNOWN_VENUE } from './filters.ts';
import type { HandFilter } from './types.ts';

/** The hands that pass every filter, in their order. */
export const applyHandFilters = (filters: readonly HandFilter[], hands: readonly Hand[]): Hand[] =>
  filters.reduce<Hand[]>((left, filter) => applyHandFilter(filter, left), [...hands]);

export const applyHandFilter = (filter: HandFilter, hands: readonly Hand[]): Hand[] =>
  keepPassing(hands, () => createTest(filter));

function createTest(filter: HandFilter): (hand: Hand) => boolean {
  switch (filter.type) {
    case 'text': {
      const words = splitWords(filter.query);
      return ({ location, game, currency, history }) =>
        holdsWords(words, [location, game, currency, history.nbOfSeats]);
    }
    case 'potsize':
      return ({ extendedData }) => isWithin(extendedData?.potSize ?? 0, filter);
    // Both are moments of the chosen days.
    case 'afterDate':
      return ({ timestamp }) => timestamp >= filter.date;
    case 'beforeDate':
      return ({ timestamp }) => timestamp <= filter.date;
    case 'game':
      return ({ game }) => filter.games.includes(game);
    case 'location':
      return ({ location }) => filter.locations.includes(location || UNKNOWN_VENUE);
    case 'tableSize':
      return ({ history }) => filter.tableSizes.includes(history.nbOfSeats);
    case 'nrOfPlayers':
      return ({ history }) => history.nbOfSeats === filter.players;
    case 'stake':
      return ({ stake }) => Boolean(stake) && filter.stakes.includes(stake);
    case 'currency':
      return ({ currency }) => Boolean(currency) && filter.currencies.includes(currency!);
    case 'result': {
      const hasWon = { win: true, lose: false }[filter.result];
      return ({ extendedData }) => hasWon === undefined || extendedData?.hasHeroWon === hasWon;
    }
    default:
      return () => false;
  }
}
