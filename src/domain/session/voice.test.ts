import { parseVoiceSessionData } from './voice.ts';

test.each<[unknown, object | undefined]>([
  [undefined, undefined],
  ['Cashgame', undefined],
  [{ type: 'Sit and go' }, undefined],
  [{ type: 'Cashgame' }, { type: 'Cashgame' }],
  // A number for an amount is as good as its text.
  [
    { type: 'Cashgame', buyin: 200, cashout: '350.5', stake: '1/2', tableSize: 12, completed: false },
    { type: 'Cashgame', buyin: '200', cashout: '350.5', stake: '1/2', tableSize: 12, completed: false },
  ],
  // A form would take "1.125" for thousands.
  [
    { type: 'Cashgame', buyin: '1.125' },
    { type: 'Cashgame', buyin: '1.1250' },
  ],
  // What no form can use is left out.
  [
    {
      type: 'Tournament',
      location: '',
      currency: 'Euro',
      stake: 'small',
      buyin: 'two hundred',
      entries: '1,000',
      start: 'yesterday',
      end: '2026-03-07T23:00:00Z',
      tableSize: '9',
      isBounty: 'yes',
      unknown: 1,
    },
    { type: 'Tournament', end: '2026-03-07T23:00:00Z' },
  ],
])('of %j a form takes %j', (answer, voiceData) => {
  expect(parseVoiceSessionData(answer)).toEqual(voiceData);
});
