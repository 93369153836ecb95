import { type Feature, refuse, signedIn } from '../context.ts';
import { changeEmail, ownAccount } from './identity.ts';

/** What the app reports of itself and its user. */
export const devices: Feature = {
  resolvers: {
    heartbeat({ input }, context) {
      const { timezoneIana = 'UTC', lat = null, lon = null } = input ?? {};
      context.sql.run`INSERT OR REPLACE INTO heartbeats
        VALUES (${signedIn(context)}, ${context.now()}, ${timezoneIana}, ${lat}, ${lon})`;
      return true;
    },

    reportFeedback({ input: { enjoyStackory, feedback } }, context) {
      context.sql.run`INSERT INTO feedback
        VALUES (${context.viewer ?? null}, ${context.now()}, ${Number(enjoyStackory)}, ${feedback})`;
      return true;
    },

    /** Only the account itself may move: anybody could send another one's old address. */
    updatePrivateRelay({ input: { oldRelayEmail, newRelayEmail } }, context) {
      const { email } = ownAccount(context);
      if (email.toLowerCase() !== oldRelayEmail.toLowerCase())
        refuse('Only the account itself may change its e-mail address.');
      changeEmail(context, newRelayEmail);
      return true;
    },
  },
};
