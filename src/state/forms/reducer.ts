import type { CreateCashgameForm, CreateHandForm, CreateTournamentForm, FormsState } from '../types';

const common = { currency: 'USD', game: "No Limit Hold'em", tableSize: 9 };
const session = { ...common, location: 'Aria', buyin: 2000, isPublic: false, isCompleted: false };

export const initialFormsState: FormsState = {
  createCashgame: { ...session, stake: '5/10' },
  createTournament: session,
  createHand: { ...common, stake: '5/10' },
  sessionDefaultsMigrated: false,
};

/** Whether nobody has filled the form in. Its currency comes with the bankroll. */
export const isUntouched = (form: object, initial: object): boolean =>
  Object.entries(form).every(
    ([name, value]) => name === 'currency' || value === initial[name as keyof typeof initial],
  );

export const saveCreateCashgameForm = (value: CreateCashgameForm) => ({
  type: 'SAVE_CREATE_CASHGAME_FORM' as const,
  value,
});
export const saveCreateTournamentForm = (value: CreateTournamentForm) => ({
  type: 'SAVE_CREATE_TOURNAMENT_FORM' as const,
  value,
});
export const saveCreateHandForm = (value: CreateHandForm) => ({
  type: 'SAVE_CREATE_HAND_FORM' as const,
  value,
});

/** For all three forms. */
export const setBankrollCurrency = (value: string) => ({ type: 'SET_BANKROLL_CURRENCY' as const, value });

type Action =
  | ReturnType<typeof setBankrollCurrency>
  | ReturnType<typeof saveCreateCashgameForm | typeof saveCreateTournamentForm | typeof saveCreateHandForm>
  | { type: 'RESET' };

export function formsReducer(state: FormsState = initialFormsState, action: Action): FormsState {
  switch (action.type) {
    case 'SAVE_CREATE_CASHGAME_FORM':
      return { ...state, createCashgame: action.value };
    case 'SAVE_CREATE_TOURNAMENT_FORM':
      return { ...state, createTournament: action.value };
    case 'SAVE_CREATE_HAND_FORM':
      return { ...state, createHand: action.value };
    case 'SET_BANKROLL_CURRENCY': {
      const { value: currency } = action;
      return {
        ...state,
        createCashgame: { ...state.createCashgame, currency },
        createTournament: { ...state.createTournament, currency },
        createHand: { ...state.createHand, currency },
      };
    }
    case 'RESET':
      return initialFormsState;
    default:
      return state;
  }
}
