import assert from 'node:assert/strict';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import { withoutRequest } from '../context.ts';
import { festivalScene } from '../scenes/festivals.ts';
import { players } from '../scenes/players.ts';
import { device, server } from './device.ts';

/** Nine in the evening in New York on June 10th; in Rotterdam the 11th has begun. */
const now = Date.UTC(2024, 5, 11, 1);
const { sql, events } = server;
const context = { sql, events, tokens: null!, now: () => now, ...withoutRequest };
await players(context);
festivalScene(context);

test('a festival goes into the schedule with all its days, and single days can leave it', async () => {
  const { send } = await device();
  await send(api.HeartBeatDocument, { timezoneIana: 'America/New_York' });
  const schedule = async () => {
    const input = { fromEpoch: Date.UTC(2024, 5, 9, 4), toEpoch: Date.UTC(2024, 5, 16, 3, 59) };
    const { days } = (await send(api.UserScheduleDocument, input)).userSchedule;
    return days.map(({ dateString, playingDays }) => `${dateString.slice(8)}: ${playingDays.length}`);
  };
  assert.deepEqual(await schedule(), ['09: 0', '10: 0', '11: 0', '12: 0', '13: 0', '14: 0', '15: 0']);

  const added = await send(api.AddTournamentStopToScheduleDocument, {
    tournamentStopReference: 'harbour-series',
  });
  assert.equal(added.addTournamentStopToSchedule.favorites.favoritedPlayingDayReferences.length, 12);
  assert.deepEqual(await schedule(), ['09: 1', '10: 1', '11: 2', '12: 2', '13: 2', '14: 3', '15: 1']);

  const day = { playingDayReference: 'harbour-series-3-1', tournamentReference: 'harbour-series-3' };
  const { favorites, days } = (await send(api.RemovePlayingDayFromScheduleDocument, day))
    .removePlayingDayFromSchedule;
  assert.deepEqual(favorites.favoritedTournamentStopReferences, ['harbour-series']);
  assert.deepEqual(
    days.map(({ dateString, playingDays }) => [dateString, playingDays.length]),
    [['2024-06-11', 1]],
  );
  await send(api.RemoveTournamentStopFromScheduleDocument, { tournamentStopReference: 'harbour-series' });
  assert.deepEqual(await schedule(), ['09: 0', '10: 0', '11: 0', '12: 0', '13: 0', '14: 0', '15: 0']);
});

test('festivals are found by text and ordered by distance or date', async () => {
  const { send } = await device();
  const past = async (input: Omit<api.TournamentCalendarInput, 'query'> & { query?: string }) =>
    (await send(api.TournamentCalendarDocument, { query: '', ...input })).tournamentCalendar.past;
  const namesOf = (festivals: { name: string }[]) => festivals.map(({ name }) => name);

  const nearest = await past({ sortMethod: 'Distance', coordinate: { lat: 51.9, lon: 4.5 } });
  assert.deepEqual(namesOf(nearest), ['Winter Harbour', 'Harbour Series', 'Dune Classic', 'River City Open']);
  assert.equal(Math.round(nearest[2]!.distanceInKm!), 133);
  assert.deepEqual(
    nearest.map(({ nrOfTournaments, comingSoon }) => [nrOfTournaments, comingSoon]),
    [
      [1, false],
      [7, false],
      [3, false],
      [0, true],
    ],
  );
  const latest = ['River City Open', 'Dune Classic', 'Harbour Series', 'Winter Harbour'];
  assert.deepEqual(namesOf(await past({ sortMethod: 'Distance' })), latest);
  assert.deepEqual(namesOf(await past({ query: 'ostend' })), ['Dune Classic']);
});
