import type { FormsState } from '../types';

const initialForms: FormsState = {
  createCashgame: { currency: 'EUR', game: "No Limit Hold'em", tableSize: 9 },
  createTournament: { currency: 'EUR', game: "No Limit Hold'em", tableSize: 9 },
  createHand: { currency: 'EUR', game: "No Limit Hold'em", tableSize: 9 },
  sessionDefaultsMigrated: false,
};
export const formsReducer = (state: FormsState = initialForms): FormsState => state;
