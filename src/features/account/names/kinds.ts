/*
 * Describes games and venues as two objects of one shape, so that a single screen can edit either.
 * Each joins a selector for the names, a reader that takes the name from a session, the store
 * actions and the texts to show. Adding and removing go to the stored lists and renaming goes to
 * the sessions, so code that renames a name everywhere has to dispatch all three.
 */
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import {
  addGame,
  addLocation,
  getAllGameOptions,
  getAllLocations,
  removeGame,
  removeLocation,
} from '@/state/lists';
import { renameGame, renameLocation } from '@/state/sessions';
import type { RootState } from '@/state/types';

/**
 * The part that the action creators of both sorts share; their payloads don't matter to a caller
 * that just dispatches them.
 */
type Action = { type: string };

/** One sort of names that sessions carry. Each text is as the current language has it. */
export interface Kind {
  testID: string;
  /** The stored names and those in use. */
  getNames: (state: RootState) => string[];
  /**
   * Undefined for a session without such a name.
   */
  nameOf: (session: Session) => string | undefined;
  add: (name: string) => Action;
  remove: (name: string) => Action;
  rename: (from: string, to: string) => Action;
  /**
   * A function, so that the translations are looked up at each call. A plain object would be
   * filled once, when the module loads, and keep that language.
   */
  getTexts: () => Texts;
}

interface Texts {
  title: string;
  important: string;
  /**
   * Readers take the pairs by position, the title at 0 and the longer text at 1, so the order
   * matters.
   */
  none: [title: string, details: string];
  field: string;
  placeholder: string;
  exists: string;
  add: string;
  renamePlaceholder: string;
  /** What renaming a name does to the sessions that carry it. */
  impact: (count: number) => string;
  merges: string;
  inUse: [title: string, text: string];
  confirmDelete: [title: string, text: string];
}

export const games: Kind = {
  testID: 'EditGamesScreen',
  getNames: getAllGameOptions,
  nameOf: ({ game }) => game,
  add: addGame,
  remove: removeGame,
  rename: renameGame,
  getTexts: () => ({
    title: t('Settings.editGamesTitle'),
    important: t('Settings.important').toUpperCase(),
    none: [t('Settings.noGamesFound'), t('Settings.addAGameToGetStarted')],
    field: t('Common.game'),
    placeholder: 'game',
    exists: t('Settings.thisGameAlreadyExists'),
    add: t('Settings.add'),
    renamePlaceholder: "ie. NLHE, No Limit Hold'em, etc.",
    // A count of 0 picks the text that promises no effect; a count of 3 is passed to the
    // translation as the number to show.
    impact: (count) =>
      count ? t('Settings.impactByRenamingGame', { count }) : t('Settings.noImpactByRenamingGame'),
    merges: t('Settings.newGameNameAlreadyExists'),
    inUse: [t('Settings.cantRemoveThisGame'), t('Settings.cantRemoveThisGameDescription')],
    confirmDelete: [t('Settings.deleteGameConfirmation'), t('Settings.deleteGameConfirmationDescription')],
  }),
};

export const venues: Kind = {
  testID: 'EditLocationsScreen',
  getNames: getAllLocations,
  // The state and the sessions say location where the texts say venue; both mean the same names
  // here.
  nameOf: ({ location }) => location,
  add: addLocation,
  remove: removeLocation,
  rename: renameLocation,
  getTexts: () => ({
    title: t('Settings.editVenuesTitle'),
    important: t('Settings.important'),
    none: [t('Settings.noVenuesFound'), t('Settings.addAVenueToGetStarted')],
    field: t('Common.venue'),
    placeholder: t('Common.venue').toLowerCase(),
    exists: t('Settings.thisVenueAlreadyExists'),
    add: t('Common.add'),
    renamePlaceholder: "ie. Bellagio, King's, etc.",
    impact: (count) =>
      count ? t('Settings.impactByRenamingVenue', { count }) : t('Settings.noImpactByRenamingVenue'),
    merges: t('Settings.newVenueNameAlreadyExists'),
    inUse: [t('Settings.cantRemoveThisVenue'), t('Settings.cantRemoveThisVenueDescription')],
    confirmDelete: [t('Settings.confirmDeleteVenueTitle'), t('Settings.confirmDeleteVenueDescription')],
  }),
};
