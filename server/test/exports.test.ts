import assert from 'node:assert/strict';
import { once } from 'node:events';
import { test } from 'node:test';
import { inflateSync } from 'node:zlib';
import { unzipSync } from 'fflate';
import { anExpense, aSession } from '../../src/domain/session/aSession.ts';
import type { Mail } from '../mailbox.ts';
import { sessionPdf } from '../pdf/sessionPdf.ts';
import { type Device, device, post, server } from './device.ts';

/** The text of a PDF of ours, piece by piece, found through the maps that let readers copy it. */
function textOf(pdf: Buffer): string {
  const streams = [...pdf.toString('latin1').matchAll(/stream\n([\s\S]*?)\nendstream/g)].map(([, data]) =>
    inflateSync(Buffer.from(data!, 'latin1')).toString('latin1'),
  );
  const fonts = streams
    .filter((stream) => stream.includes('begincmap'))
    .map((map) => [...map.matchAll(/\[(.*)\]/g)].flatMap(([, codes]) => codes!.match(/\w+/g)));
  const pieces = streams.flatMap((stream) => [...stream.matchAll(/\/F(\d) .*\n\[(.*)\] TJ/g)]);
  return pieces
    .map(([, font, glyphs]) => {
      const codes = glyphs!
        .match(/\w{4}/g)
        ?.map((glyph) => fonts[Number(font) - 1]![Number.parseInt(glyph, 16)]);
      return Buffer.from(codes?.join('') ?? '', 'hex')
        .swap16()
        .toString('utf16le');
    })
    .join('|');
}

const load = async (path: string, { headers }: Device, body?: object) => {
  const options = { method: body ? 'POST' : 'GET', body: body && JSON.stringify(body), headers: headers() };
  const response = await fetch(server.url + path, options);
  return { type: response.headers.get('content-type'), data: Buffer.from(await response.arrayBuffer()) };
};

const played = aSession({
  id: 'mine',
  currency: 'EUR',
  location: 'Kasyno Łódź',
  end: '2024-06-01T22:30:00Z',
  expenses: [
    anExpense(200),
    anExpense(12.5, { category: 'food', text: 'Żurek 🍲' }),
    anExpense(5, { category: 'tip', fromStack: true }),
  ],
  events: [
    { id: 'told', type: 'POST', text: 'Seat 4', chipStack: 1500, timestamp: '2024-06-01T19:00:00Z' },
    { id: 'fresh air', type: 'BREAK', minutes: 15, timestamp: '2024-06-01T20:00:00Z' },
    { id: 'out', type: 'CASHOUT', amount: 450, timestamp: '2024-06-01T22:30:00Z' },
  ],
  keywords: 'deep, late',
  note: 'Slept well before',
  packageId: 'sold',
  packageTournamentId: 'game',
});
const sold = {
  id: 'sold',
  tournaments: [{ id: 'game', bullets: [] }],
  stakers: [{ id: 'joe', name: 'Joe', percentageBought: 0.2 }],
};

test("a session's PDF holds its result, for its player alone", async () => {
  const [ann, eve] = await Promise.all([device(), device()]);
  const sent = {
    id: played.id,
    lastUpdatedAt: 1,
    data: JSON.stringify(played),
    public: false,
    showOnProfile: false,
  };
  const pkg = { id: sold.id, lastUpdatedAt: 1, data: JSON.stringify(sold) };
  await ann.sync({ sessions: [sent], packages: [pkg] });
  const { type, data } = await load('/exports/s/mine', ann);
  assert.equal(type, 'application/pdf');
  const text = textOf(data);
  // A fifth of the €250 that were won belongs to a staker.
  assert.deepEqual(text.replaceAll(/\w+ \d, 2024, \d\d:\d\d/g, 'time').split('|'), [
    '€1 / €2 NLH',
    'time  ·  Kasyno Łódź  ·  Played 4 hours 15 minutes',
    ...['Result', 'Buy-ins', '-€200.00', 'Costs', '-€17.50', 'Paid with chips', '€5.00'],
    ...['Cash-out', '€450.00', 'Stakers', '-€50.00', 'Profit', '€187.50'],
    ...['Session', 'Game', "No Limit Hold'em", 'Stake', '1/2', 'Tags', 'deep, late', 'End', 'time'],
    ...[
      'Timeline',
      'Tip',
      '-€5.00',
      'time',
      'Food',
      '-€12.50',
      'time  ·  Żurek ',
      'Buy in',
      '-€200.00',
      'time',
    ],
    ...['Update', '1,500 chips', 'time  ·  Seat 4', 'Break', '15 min', 'time', 'Cash-out', '€450.00', 'time'],
    ...['Notes', 'Slept well before'],
  ]);
  assert.match((await load('/exports/s/mine', eve)).data.toString(), /has not reached/);

  const mailed = once(server.events, 'mail') as Promise<[Mail]>;
  assert.equal((await post('/exports/report/async', { sessionIds: ['mine'] }, ann.headers())).status, 200);
  const [{ to, link }] = await mailed;
  assert.equal(to, ann.email);
  const [[name, pdf] = ['']] = Object.entries(unzipSync(await (await fetch(link)).bytes()));
  assert.match(name, /^2024-06-0\d \d{4} mine\.pdf$/);
  assert.equal(textOf(Buffer.from(pdf!)), text);
  assert.equal((await post('/exports/report/async', { sessionIds: ['mine'] }, eve.headers())).status, 400);
});

test("a result's lines add up, also where stakers were paid by hand", async () => {
  const PBT = { stakeMode: 'sold', stakeIn: 60, stakeOut: 150 } as const;
  const text = textOf(await sessionPdf({ ...played, PBT }, [], undefined));
  const lines = 'Costs|-€17.50|Paid with chips|€5.00|Cash-out|€450.00|Stakers|-€90.00|Profit|€147.50';
  assert.ok(text.includes(`Buy-ins|-€200.00|${lines}`), text);
});

test('a staking report is printed as the app worded it', async () => {
  const ann = await device();
  const row = {
    name: 'Main Event',
    subtitle: 'Bullet 1',
    amount: '-€110.00',
    details: [{ label: 'You have **20%**' }],
  };
  const { data } = await load('/exports/staking/staker-report', ann, {
    packageName: 'Summer Series',
    reportDate: 'Mon Jan 5, 14:30',
    staker: { name: 'Café Niña', percentage: '20%' },
    stats: { netProfit: '€290.00', roi: '263.64%', inFor: '€110.00', outFor: '€400.00' },
    transactions: [row],
    settleUp: {
      paidUpFrontAmount: '€55.00',
      paidUpFrontOwed: '-€22.00',
      didNotPayAmount: '€290.00',
      didNotPayDirection: 'owed_to_staker',
    },
  });
  const text = textOf(data);
  for (const part of [
    'Summer Series',
    'Café Niña',
    'Main Event – Bullet 1',
    'You have 20%',
    '263.64%',
    'Paid €55.00 up front: the staker owes|€22.00',
    'the player owes|€290.00',
  ])
    assert.ok(text.includes(part), `${part} is missing in ${text}`);
});

test('an export of another shape is refused', async () => {
  const ann = await device();
  for (const name of ['report/async', 'staking/player-report', 'staking/staker-report']) {
    const { error } = await post(`/exports/${name}`, { sessionIds: 'mine', stats: 5 }, ann.headers());
    assert.equal(error, 'malformed-request');
  }
});

test('a recording becomes a draft at the usual table', async () => {
  const ann = await device();
  const sent = { id: 'usual', lastUpdatedAt: 1, public: false, showOnProfile: false };
  await ann.sync({ sessions: [{ ...sent, data: JSON.stringify({ ...played, id: 'usual', stake: '2/5' }) }] });
  const form = new FormData();
  form.append('audio', new Blob(['…'], { type: 'audio/m4a' }) as never, 'recording.m4a');
  const options = { method: 'POST', body: form as never, headers: ann.headers() };
  const draft = await (await fetch(`${server.url}/voice/create-session`, options)).json();
  assert.deepEqual(
    [draft.type, draft.location, draft.stake, draft.currency],
    ['Cashgame', 'Kasyno Łódź', '2/5', 'EUR'],
  );
});
