import type { Hand } from './hand/types.ts';
import type { Player } from './player/types.ts';
import type { Session } from './session/types.ts';
import type { StakingPackage } from './staking/types.ts';

const isAbsent = (value: unknown) => value === undefined || value === null;
const isText = (value: unknown) => isAbsent(value) || typeof value === 'string';
const isList = (value: unknown) => isAbsent(value) || Array.isArray(value);
const isRecord = (value: unknown) => typeof value === 'object' && value !== null;
const isListOfRecords = (value: unknown) =>
  isAbsent(value) || (Array.isArray(value) && value.every(isRecord));

/**
 * Titles, figures and lists take these types for granted. One record that came with others would stop the whole
 * app, so it is stored, but not shown.
 */
export const isReadableSession = (session: Session): boolean =>
  isText(session.game) &&
  isText(session.location) &&
  isText(session.note) &&
  isText(session.keywords) &&
  isText(session.mttName) &&
  isList(session.hands) &&
  isList(session.players) &&
  isListOfRecords(session.expenses) &&
  isListOfRecords(session.events) &&
  isListOfRecords(session.bounties);

export const isReadableHand = ({ game, stake, location, note, history }: Hand): boolean =>
  [game, stake, location, note].every(isText) &&
  isRecord(history) &&
  isRecord(history.seatInfo) &&
  Array.isArray(history.actions) &&
  isListOfRecords(history.actions);

export const isReadablePlayer = ({ name, note, tags, hands }: Player): boolean =>
  [name, note].every(isText) && [tags, hands].every(isList);

export const isReadablePackage = ({ name, tournaments, stakers }: StakingPackage): boolean =>
  isText(name) && [tournaments, stakers].every(isListOfRecords);

/** Its price and its stakers stand on the home screen: no list may be missing. */
export const isCompletePackage = (pkg: StakingPackage): boolean =>
  isReadablePackage(pkg) &&
  [pkg.tournaments, pkg.stakers].every(Array.isArray) &&
  pkg.tournaments.every(({ bullets }) => Array.isArray(bullets) && isListOfRecords(bullets));
