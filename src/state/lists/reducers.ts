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

type ListAction = { type: string; value?: string };

/** A list that the player adds to and removes from; a wipe brings the built-in one back. */
const createListReducer =
  (builtIn: string[], adding?: string, removing?: string, arrange = (list: string[]) => list) =>
  (state: string[] | undefined = builtIn, { type, value = '' }: ListAction): string[] => {
    if (type === 'RESET') return builtIn;
    if (type === adding) return arrange([...state, value]);
    return type === removing && state.includes(value) ? state.filter((entry) => entry !== value) : state;
  };

export const locationsReducer = createListReducer(defaultLocations, 'ADD_LOCATION', 'REMOVE_LOCATION');
export const stakesReducer = createListReducer(defaultStakes, 'ADD_STAKE', 'REMOVE_STAKE');
export const gamesReducer = createListReducer(defaultGames, 'ADD_GAME_TYPE', 'REMOVE_GAME_TYPE', distinct);
export const typesReducer = createListReducer(defaultSessionTypes);
