import { createSelector } from '@reduxjs/toolkit';
import { getAllGameOptions, getAllLocations } from '../lists';
import type { CreateCashgameForm, CreateHandForm, CreateTournamentForm, RootState } from '../types';

export const getRawCashgameForm = (state: RootState): CreateCashgameForm => state.forms.createCashgame;
export const getRawTournamentForm = (state: RootState): CreateTournamentForm => state.forms.createTournament;
export const getCreateHandForm = (state: RootState): CreateHandForm => state.forms.createHand;

/** A game or venue that is no longer offered gives way to the first that is. */
function fit<Form extends CreateTournamentForm>(form: Form, games: string[], locations: string[]): Form {
  const { game, location } = form;
  const keepsLocation = !location || locations.includes(location);
  return {
    ...form,
    game: games.includes(game) ? game : (games[0] ?? game),
    location: keepsLocation && locations.length ? location : locations[0],
  };
}

export const getCreateCashgameForm = createSelector(
  [getRawCashgameForm, getAllGameOptions, getAllLocations],
  fit<CreateCashgameForm>,
);
export const getCreateTournamentForm = createSelector(
  [getRawTournamentForm, getAllGameOptions, getAllLocations],
  fit<CreateTournamentForm>,
);
