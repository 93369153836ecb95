import { aHand } from '../../src/domain/hand/aHand.ts';
import { extendHandInfo } from '../../src/domain/hand/index.ts';
import type { Context } from '../context.ts';
import type { Chat } from '../schema.ts';
import { as, bring, DAY, HOUR, MINUTE } from './actor.ts';
import { ANN, BOB, CLEO, DAN } from './players.ts';

const HAND = '6f0d7f2e-6a0c-4c55-9a53-6f1d1b7f0a11';

/** A talk between two with a hand in it, and a group with news that Ann hasn't read. */
export function conversationScene(context: Context) {
  const now = context.now();
  const hand = extendHandInfo(
    aHand({
      id: HAND,
      timestamp: now - 2 * DAY,
      stake: '1/2',
      currency: 'EUR',
      location: 'Canal Street Club, Ghent',
      nbOfSeats: 6,
      effectiveStackSize: 200,
      heroPosition: 'BTN',
      seatInfo: { BTN: { cards: 'AhKh' }, BB: { cards: 'QsQd', playerName: 'Big Mike' } },
      board: 'Kd7h2h9c3s',
      actions:
        `SB BET 1, BB BET 2, LJ FOLD, HJ FOLD, CO FOLD, BTN RAISE 6, SB FOLD, BB RAISE 20, BTN CALL 20, FLOP,
        BB BET 22, BTN CALL 22, TURN, BB CHECK, BTN BET 45, BB CALL 45, RIVER, BB CHECK, BTN BET 113, BB CALL 113,
        SHOWDOWN, BTN SHOW, BB MUCK`.replaceAll(/\s+/g, ' '),
    }),
  );
  bring({ ...context, now: () => now - 2 * DAY }, ANN, { hands: [hand] });

  const talk = as(context, ANN, now - 2 * DAY).do('createChat', { userIds: [BOB] }) as Chat;
  const say = (user: string, time: number, chatId: string, text: string, more: object = {}) => {
    const author = as(context, user, time);
    author.do('sendMessage', { chatId, text, ...more });
    author.do('markChatRead', { chatId, lastMessageAt: time });
  };
  say(ANN, now - 2 * DAY, talk.id, 'Could I have lost less here?', { handId: HAND });
  say(BOB, now - 2 * DAY + 9 * MINUTE, talk.id, 'Lost? You won this. Bet the river bigger.');
  say(BOB, now - 5 * HOUR, talk.id, 'Main event in an hour. Wish me luck!');
  as(context, ANN, now - 4 * HOUR).do('markChatRead', { chatId: talk.id, lastMessageAt: now - 5 * HOUR });

  const group = as(context, CLEO, now - 6 * DAY).do('createChat', {
    userIds: [ANN, BOB, DAN],
    title: 'Thursday game',
  }) as Chat;
  say(CLEO, now - 6 * DAY, group.id, 'Thursday at eight, my place. Who is in?');
  say(DAN, now - 6 * DAY + HOUR, group.id, 'In!');
  as(context, ANN, now - 5 * DAY).do('markChatRead', { chatId: group.id, lastMessageAt: now - 5 * DAY });
  say(DAN, now - 50 * MINUTE, group.id, 'I bring the **good** cards this time.');
  say(CLEO, now - 40 * MINUTE, group.id, '@ann, can you bring chips?');
}
