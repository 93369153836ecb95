import type { CreateCashgameForm, CreateHandForm, CreateTournamentForm, RootState } from '../types';

export * from './reducer';

/** The forms as they were last saved. */
export const getRawCashgameForm = (state: RootState): CreateCashgameForm => state.forms.createCashgame;
export const getRawTournamentForm = (state: RootState): CreateTournamentForm => state.forms.createTournament;
export const getCreateHandForm = (state: RootState): CreateHandForm => state.forms.createHand;
