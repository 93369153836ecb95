import {
  createBagEvent,
  createCashoutEvent,
  createPostEvent,
  getEventStake,
  getStackSize,
} from './events.ts';

test.each([
  [createPostEvent({ chipStack: 900, bigBlind: 200 }), '100/200', 900],
  [createPostEvent({ bigBlind: 5 }), '2.5/5', undefined],
  [createPostEvent({ bigBlind: 0 }), undefined, undefined],
  [createBagEvent({ chipsBagged: 700 }), undefined, 700],
  [createCashoutEvent({ amount: 50 }), undefined, undefined],
])('an event tells the stake and the stack: %#', (event, stake, stack) => {
  expect([getEventStake(event), getStackSize(event)]).toEqual([stake, stack]);
});
