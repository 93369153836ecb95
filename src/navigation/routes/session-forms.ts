/*
 * Places the forms that create a session or record something in it, all at the root above the
 * tabs. Most are typed through `FormParams`, which adds the required `session` to each form's own
 * fields. An optional `edit…Id` names an existing entry; without it, none is named.
 */
import type { ExpenseCategory, Session, SessionKind } from '@/domain/session/types';
import type { VoiceSessionData } from '@/domain/session/voice';
import type { Preset } from '@/state/types';
import { above } from './stacks';

/**
 * Every field is optional, and the route also accepts no params at all, so a reader has to handle
 * both a missing object and a missing field.
 */
export type CreateSessionParams = {
  preset?: Preset;
  voiceData?: VoiceSessionData;
  type?: SessionKind;
  completed?: boolean;
  // What a tournament of the schedule or of a package brings along
  location?: string;
  game?: string;
  currency?: string;
  tableSize?: number;
  buyin?: number;
  startingStack?: number;
  mttName?: string;
  isMultiDay?: boolean;
  isBounty?: boolean;
  dayName?: string;
  tournamentStopReference?: string;
  tournamentReference?: string;
  tournamentDayReference?: string;
  bannerUrl?: string;
  packageId?: string;
  packageTournamentId?: string;
  stakerIds?: string[];
};

/** A form gets the session as its opener saw it. */
type FormParams<Extra extends object = object> = { session: Session } & Extra;

export const routes = {
  CreateSession: above<CreateSessionParams | undefined>(),
  VoiceRecording: above<{ sessionType?: SessionKind; callbackId?: string } | undefined>(),
  EditSession: above<{ sessionId: string }>(),
  FinishSession:
    above<
      FormParams<{
        /**
         * Passed beside the `session` that `FormParams` requires; the opener has to keep the two
         * in step.
         */
        sessionId: string;
        currency: string;
        sessionType?: SessionKind;
        stopAfterCashout?: boolean;
        dayName?: string;
        editBustId?: string;
        editCashoutId?: string;
        amount?: number;
        rank?: number;
      }>
    >(),
  ShipIt: above<FormParams<{ dayName?: string; editBustId?: string }>>(),
  CreatePost:
    above<
      FormParams<{
        editPostId?: string;
        text?: string;
        openCamera?: boolean;
        navigateToSessionOnComplete?: boolean;
      }>
    >(),
  ReEnter: above<FormParams<{ editReEnterId?: string }>>(),
  ManageStaking: above<FormParams>(),
  AddChips: above<FormParams>(),
  Bounty: above<FormParams<{ editBountyId?: string }>>(),
  Addon: above<FormParams<{ editAddonId?: string }>>(),
  Bag: above<FormParams<{ editBagId?: string }>>(),
  Expense:
    above<
      FormParams<{
        /**
         * Stays required when `editExpenseId` is given, so an opener that edits passes it too.
         */
        currency: string;
        category?: ExpenseCategory;
        sessionType?: SessionKind;
        editExpenseId?: string;
        navigateToSessionOnComplete?: boolean;
        amount?: number;
      }>
    >(),
  AddBreakScreen: above<FormParams<{ editBreakId?: string; navigateToSessionOnComplete?: boolean }>>(),
};
