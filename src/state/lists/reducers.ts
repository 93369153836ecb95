import { distinct } from '@/domain/lists';

export const defaultLocations = ['Bellagio', 'Aria', 'Rio'];
export const defaultGames = ["No Limit Hold'em", 'Pot Limit Omaha'];
export const defaultSessionTypes = ['Cashgame', 'Tournament'];
export const defaultStakes = [
  ...['0.5/1', '1/2', '1/3', '2/2', '2/4', '2/5', '5/10', '10/20', '20/40', '25/50', '50/100', '100/100'],
  ...['100/200', '200/400', '300/600', '400/800', '500/1000', '600/1200', '800/1600', '1000/2000'],
  ...['1000/2500', '1500/3000', '2000/4000', '2500/5000', '3000/6000', '4000/8000', '5000/10000'],
  ...['6000/12000', '8000/16000'],
];

export const addLocation = (value: string) => ({ type: 'ADD_LOCATION' as const, value });
export const removeLocation = (value: string) => ({ type: 'REMOVE_LOCATION' as const, value });
export const addStake = (value: string) => ({ type: 'ADD_STAKE' as const, value });
export const removeStake = (value: string) => ({ type: 'REMOVE_STAKE' as const, value });
export const addGame = (value: string) => ({ type: 'ADD_GAME_TYPE' as const, value });
export const removeGame = (value: string) => ({ type: 'REMOVE_GAME_TYPE' as const, value });

type Reset = { type: 'RESET' };

const without = (list: string[], value: string): string[] =>
  list.includes(value) ? list.filter((entry) => entry !== value) : list;

export function locationsReducer(
  state: string[] = defaultLocations,
  action: ReturnType<typeof addLocation | typeof removeLocation> | Reset,
): string[] {
  switch (action.type) {
    case 'ADD_LOCATION':
      return [...state, action.value];
    case 'REMOVE_LOCATION':
      return without(state, action.value);
    case 'RESET':
      return defaultLocations;
    default:
      return state;
  }
}

export function stakesReducer(
  state: string[] = defaultStakes,
  action: ReturnType<typeof addStake | typeof removeStake> | Reset,
): string[] {
  switch (action.type) {
    case 'ADD_STAKE':
      return [...state, action.value];
    case 'REMOVE_STAKE':
      return without(state, action.value);
    case 'RESET':
      return defaultStakes;
    default:
      return state;
  }
}

export function gamesReducer(
  state: string[] = defaultGames,
  action: ReturnType<typeof addGame | typeof removeGame> | Reset,
): string[] {
  switch (action.type) {
    case 'ADD_GAME_TYPE':
      return distinct([...state, action.value]);
    case 'REMOVE_GAME_TYPE':
      return without(state, action.value);
    case 'RESET':
      return defaultGames;
    default:
      return state;
  }
}

export const typesReducer = (state: string[] = defaultSessionTypes, action: Reset): string[] =>
  action.type === 'RESET' ? defaultSessionTypes : state;
