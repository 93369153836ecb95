import { type Feature, refuse, signedIn } from '../context.ts';
import { openChat } from './chats.ts';
import { send } from './messages.ts';

const QUESTIONS = [
  'Which hand of your last session would you play differently today?',
  'Where did you leave money on the table this week?',
  'What did you notice about the player on your left last time?',
];

/** Accounts that write to players by themselves are marked in their profile. */
export const coach: Feature = {
  resolvers: {
    triggerCoach({ input: { botId } }, context) {
      const user = signedIn(context);
      const bot = context.sql.get`SELECT 1 FROM users WHERE id = ${botId} AND profile ->> 'isBot'`;
      if (!bot) refuse('There is no coach with this id.');
      const asCoach = { ...context, viewer: botId };
      const text = QUESTIONS[Math.floor(context.now() / 1000) % QUESTIONS.length]!;
      const actionButton = { text: 'Open my sessions', deeplink: 'stackory://home' };
      send(asCoach, openChat(asCoach, [user]), { text, actionButton });
      return true;
    },
  },
};
