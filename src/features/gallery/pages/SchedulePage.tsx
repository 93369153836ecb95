/*
 * Shows the schedule views for a made-up festival in Sydney, with dates placed around today so
 * that past, running and coming cases are there whenever it is opened. Two builders turn day
 * offsets into full API objects, and the playing days are turned into a schedule once, when the
 * module loads. The page itself holds one selected day, which the month views, the day row and the
 * day's schedule share.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type {
  BasicTournamentStopFragmentFragment as Festival,
  PlayingDayFragmentFragment as PlayingDay,
} from '@/api/operations';
import { addDays, type Day, getToday, getTournamentStopSchedule, toDay } from '@/domain/schedule';
import { sources } from '@/domain/sources';
import { Button } from '@/ui/buttons';
import {
  MonthView,
  PlayingDayCard,
  ScheduleErrorState,
  ScheduleList,
  SelectedDayRow,
  SelectedDaySchedule,
  TournamentStopCard,
  useFavoriteTournamentStopActionSheet,
} from '@/views/schedule';
import { Specimen } from '../Specimen';

const DAY = 86_400_000;
/**
 * Rounds now down to a whole number of days since the epoch, which is midnight UTC, and adds
 * twelve hours. Noon UTC is 22:00 or 23:00 in Sydney, so both places have the same date for every
 * offset counted from here.
 */
const noon = Math.floor(sources.now() / DAY) * DAY + DAY / 2;
const sydney = 'Australia/Sydney';

/**
 * The offset is in days, so -2 is the day before yesterday. The ISO date, the epoch and the local
 * date string come from one start and agree; an override of one of them would not move the others.
 */
const aDay = (at: number, fields: Partial<PlayingDay> = {}): PlayingDay => {
  const start = noon + at * DAY;
  return {
    __typename: 'PlayingDay',
    reference: `quay-${at}`,
    tournamentId: 'quay',
    tournamentReference: 'quay',
    tournamentStopReference: 'quay-series',
    title: 'Main Event',
    stopName: 'Quay Series',
    bannerUrl: null,
    coordinate: { __typename: 'Coordinate', lat: -33.86, lon: 151.21 },
    descriptionLines: [],
    day: '1A',
    tableSize: 9,
    game: "No Limit Hold'em",
    buyin: 1100,
    startStack: 50_000,
    maxReEntries: 1,
    levelDurationInMinutes: 40,
    nrOfDays: 3,
    currency: 'AUD',
    startDate: new Date(start).toISOString(),
    startDateEpoch: start,
    dateString: toDay(start, sydney),
    hourString: null,
    name: "Event #5 - No Limit Hold'em - Main Event",
    registerable: true,
    webLink: null,
    location: 'Quay Rooms, Sydney',
    isMultiday: true,
    isBounty: false,
    timezoneIana: sydney,
    tableDrawId: null,
    chipCountTableId: null,
    ...fields,
  };
};

/**
 * Both offsets are in days from noon today. The id comes from the first one alone, so festivals
 * put into one list need different starting days.
 */
const aFestival = (from: number, to: number, fields: Partial<Festival> = {}): Festival => ({
  __typename: 'BasicTournamentStop',
  id: `${from}`,
  reference: 'quay-series',
  name: 'Quay Series',
  bannerUrl: null,
  startDate: new Date(noon + from * DAY).toISOString(),
  startDateEpoch: noon + from * DAY,
  startDateString: toDay(noon + from * DAY, sydney),
  endDate: new Date(noon + to * DAY).toISOString(),
  endDateEpoch: noon + to * DAY,
  endDateString: toDay(noon + to * DAY, sydney),
  location: 'Quay Rooms, Sydney',
  webLink: null,
  color: null,
  comingSoon: false,
  nrOfTournaments: 12,
  timezoneIana: sydney,
  distanceInKm: 12.5,
  drivingHours: 0.4,
  coordinate: null,
  ...fields,
});

/**
 * Also passed as a location, to see how the cards cope with text that does not fit.
 */
const longName = 'The Longest Festival of the Southern Winter, Fifteenth Edition, with All its Satellites';
/**
 * The page picks the first, second and last by position, so new days belong in the middle. The six
 * of today share an offset and would all be 'quay-0', hence their own references; their buy-ins
 * run from 100 to 600.
 */
const days = [
  aDay(-6),
  aDay(-2, { name: 'Turbo', isMultiday: false, maxReEntries: 11 }),
  ...[1, 2, 3, 4, 5, 6].map((at) => aDay(0, { reference: `today-${at}`, buyin: 100 * at, day: `1${at}` })),
  aDay(2, { name: longName, buyin: 12_345, startStack: 1_000_000, maxReEntries: null }),
];
/**
 * The same timezone as in the builders, so that days are grouped by the date they carry.
 */
const schedule = getTournamentStopSchedule({ timezoneIana: sydney, playingDays: days });
/**
 * In a browser this is a full address on the page's own origin. Where there is no location object
 * it falls back to the bare path.
 */
const banner = `${globalThis.location?.origin ?? ''}/files/harbour.jpg`;

/**
 * The first three cards cover a festival that is running, one that starts in twelve days and one
 * that ended thirty days ago.
 */
export function SchedulePage() {
  // The function itself is passed, so React calls it on the first render and not on later ones.
  const [day, setDay] = useState<Day>(getToday);
  const { show } = useFavoriteTournamentStopActionSheet();
  // Spread into all three month views, so a day picked in one is selected in the others too. The
  // short festival spans 12 days and the long one 40; the long one is given whole festivals as its
  // schedule instead of playing days.
  const select = { selectedDate: day, onSetSelectedDate: setDay };
  return (
    <>
      <Specimen title="TournamentStopCard">
        <TournamentStopCard stop={aFestival(-3, 4)} />
        <TournamentStopCard stop={aFestival(12, 16, { bannerUrl: banner, name: longName })} />
        <TournamentStopCard
          stop={aFestival(-40, -30, {
            color: '#166534',
            location: longName,
            drivingHours: 24.8,
            distanceInKm: 1480,
          })}
        />
      </Specimen>
      <Specimen title="TournamentStopCard compact inTweet disableFavStar">
        <TournamentStopCard compact inTweet disableFavStar stop={aFestival(1, 4, { bannerUrl: banner })} />
      </Specimen>
      <Specimen title="useFavoriteTournamentStopActionSheet">
        <Button type="secondary" text="Show" onPress={() => show(aFestival(1, 4))} />
      </Specimen>
      <Specimen title="PlayingDayCard">
        <PlayingDayCard day={days[0]!} />
        <PlayingDayCard day={days.at(-1)!} showLocation />
        <PlayingDayCard
          day={aDay(0, { startStack: 0, levelDurationInMinutes: null, game: null, bannerUrl: banner })}
          showLocation
          showBannerSticker
        />
      </Specimen>
      <Specimen title="PlayingDayCard inTweet addedToPackage">
        <PlayingDayCard inTweet addedToPackage day={days[1]!} />
      </Specimen>
      <Specimen title="MonthView, SelectedDayRow, SelectedDaySchedule">
        <MonthView {...select} schedule={schedule} loading onPressList={() => undefined} />
        <SelectedDayRow selectedDate={day} setSelectedDate={setDay} />
        <SelectedDaySchedule selectedDate={day} schedule={schedule} showLocation />
      </Specimen>
      <Specimen title="MonthView of a short festival">
        <MonthView
          {...select}
          schedule={schedule}
          hideMonthPicker
          hideTodayButton
          startOfSeries={noon - 6 * DAY}
          endOfSeries={noon + 6 * DAY}
          timezone={sydney}
          dotsColor="#71717a"
          bannerUri={banner}
        />
      </Specimen>
      <Specimen title="MonthView of a long one">
        <MonthView
          {...select}
          schedule={[aFestival(-3, 4), aFestival(2, 9)]}
          hideMonthPicker
          hideTodayButton
          startOfSeries={noon - 20 * DAY}
          endOfSeries={noon + 20 * DAY}
        />
      </Specimen>
      <Specimen title="ScheduleList">
        <View style={{ height: 480 }}>
          <ScheduleList collapsible schedule={schedule} lastDay={addDays(getToday(), 30)} />
        </View>
      </Specimen>
      <Specimen title="ScheduleErrorState">
        <ScheduleErrorState refetch={() => undefined} />
      </Specimen>
    </>
  );
}
