/*
 * Shows the player's streak with whatever it needs next: savers for missed weeks, a session for
 * this week, or nothing. The figures come from useStreaks, which the screen and the grace period
 * panel each read for themselves, so spending savers in the panel updates both through the store.
 * The heat map is fed separately, from the sessions, the week streaks and the used savers of the
 * store. Its range is fixed on mount, and a change of time zone mounts it anew.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { startOfWeek } from 'date-fns/startOfWeek';
import { subDays } from 'date-fns/subDays';
import { type ReactNode, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { distinct, truthy } from '@/domain/lists';
import { getStreakHeatMapDayData, getStreakHeatMapLabels } from '@/domain/statistics';
import { getCurrentWeekNumber, now, toDate } from '@/domain/time';
import { useHomeNavigation } from '@/navigation';
import { getTimeZone } from '@/state/device';
import { useStreaks } from '@/state/figures';
import { getSessions } from '@/state/sessions';
import {
  getUsedStreakSavers,
  getWeekStreaks,
  getWeeksStartOnMonday,
  useStreakSaversForWeekNumbers as spendStreakSavers,
} from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, hapticSoft } from '@/ui/buttons';
import { useFireworks } from '@/ui/celebration';
import { Image, WarningIcon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { ScreenContainer, ScreenTitle, ShareCorner } from '@/ui/screens';
import { SectionContainer } from '@/ui/sections';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { Flame } from './Flame';
import { HeatMap } from './HeatMap';

const saver = require('../../../../assets/pictures/streak-saver.svg');
const stopwatch = require('../../../../assets/pictures/stopwatch.svg');

/**
 * Adds an "s" for every count but 1: 1 gives "1 week", while 0 gives "0 weeks" and 3 gives "3
 * weeks".
 */
const countOf = (count: number, thing: string) => `${count} ${thing}${count === 1 ? '' : 's'}`;

/** How many weeks in a row the player has played, and what keeps them going. */
export function StreaksScreen() {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const sessionCount = useAppSelector(getSessions).length;
  // The rest object keeps the longest streak and the saver balance, which are needed only further
  // down.
  const { currentStreak, isStreakStillActive, isInGracePeriod, hasToPlayThisWeek, ...streak } = useStreaks();

  // The time zone serves as the key of the heat map's section. When the zone changes, React
  // discards that section with its remembered day and start date, and both are worked out again in
  // the new zone. Days to come of this week are marked only when the streak is active and this
  // week's session is already logged.
  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={<ShareCorner onPress={() => navigation.navigate('ShareStreak')} />}
      testID="StreaksScreen"
    >
      <ScreenTitle>Streaks</ScreenTitle>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingBottom }]}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.streak}>
          <Flame height={104} isLit={isStreakStillActive} />
          <View style={styles.weeks}>
            <Text bold withoutLineHeight maxFontSizeMultiplier={1.3} style={styles.figure}>
              {currentStreak}
            </Text>
            <Text large medium color="general.textColorLight">
              {currentStreak === 1 ? 'week' : 'weeks'}
            </Text>
          </View>
        </View>
        <View style={styles.summary}>
          <Text XL bold>
            Current Streak
          </Text>
          <Text color="subtleTextColor" style={styles.centred}>
            {currentStreak > 0
              ? `You are on a streak of ${countOf(currentStreak, 'week')}.`
              : 'You have no streak yet.'}
          </Text>
          {!hasToPlayThisWeek && !isInGracePeriod && currentStreak > 0 && (
            <Text small style={styles.centred}>
              ✅ You have already logged a session this week.
            </Text>
          )}
        </View>
        {isInGracePeriod && <GracePeriod />}
        {hasToPlayThisWeek && (
          <SectionContainer style={styles.box}>
            <Text small medium style={styles.centred}>
              ⚠️ Log a session this week to keep your streak.
            </Text>
            <Button
              type="secondary"
              text="Log a Session"
              onPress={() => navigation.navigate('CreateSession')}
            />
          </SectionContainer>
        )}
        <LastYear
          key={useAppSelector(getTimeZone)}
          showStreakRestOfWeek={isStreakStillActive && !hasToPlayThisWeek}
        />

        <SectionContainer style={styles.box}>
          <Text medium>Statistics</Text>
          <View style={styles.statistics}>
            <Statistic
              picture={<Flame height={32} isLit={streak.longestStreak > 0} />}
              value={countOf(streak.longestStreak, 'week')}
              name="Longest Streak"
            />
            <Statistic
              picture={<Image source={stopwatch} style={styles.picture} />}
              value={String(sessionCount)}
              name="Sessions Logged"
            />
          </View>
        </SectionContainer>
        <View style={styles.balance}>
          <Text medium>Streak Saver Balance:</Text>
          <Image source={saver} style={styles.smallPicture} />
          <Text bold large>
            {streak.streakSaverBalance}x
          </Text>
        </View>
        <SectionContainer style={[styles.box, styles.savers]}>
          <Image source={saver} style={styles.largePicture} />
          <View style={styles.saversText}>
            <Text medium>Streak Savers</Text>
            <Text small color="subtleTextColor">
              A Streak Saver lets you keep your streak if you skip a week. Earn more by tracking more!
            </Text>
          </View>
        </SectionContainer>
        <Explanation
          question="What is a Streak?"
          answer="A streak is a sequence of calendar weeks in which you have tracked at least one cash game or tournament."
        />
        <Explanation
          question="What is a Streak Saver?"
          answer="A Streak Saver is a feature that helps keep your streak if you skip a week. You get more Streak Savers by tracking more!"
        />
        <Explanation
          question="How can I earn Streak Savers?"
          answer="Everyone starts with 3 Streak Savers. Once you reach a 3-week streak, you get a new Streak Saver. From there on, you get a new Streak Saver every 5 weeks in your streak."
        />
      </ScrollView>
    </ScreenContainer>
  );
}

/**
 * In the numbering of date-fns 1 is Monday and 0 is Sunday. The grace period and the heat map both
 * take the start of the week from here, so their weeks have the same borders.
 */
const useWeekStart = () => (useAppSelector(getWeeksStartOnMonday) ? 1 : 0);

/** Weeks were missed, and savers can fill them. */
function GracePeriod() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { showFireworks } = useFireworks();
  // The number of weeks missed is also the number of savers to spend, one for each week.
  const { streakSaversRequiredToExitGracePeriod: missed, streakSaverBalance } = useStreaks();
  // Of the same moment as the number of missed weeks: a new week may begin before the press.
  const thisWeek = getCurrentWeekNumber({ weekStartsOn: useWeekStart() });
  const savers = countOf(missed, 'Streak Saver');

  // Fills all missed weeks in one dispatch, then celebrates. Once the store has changed,
  // useStreaks gives new figures and the screen takes this panel away if the grace period is over.
  const keepStreak = () => {
    // Counts back from last week, newest first, and leaves out the current week, which can still
    // be played. With 2 weeks missed in week 2900 this gives "2899" and "2898". The weeks are
    // passed as strings, the form in which a used saver records its week.
    dispatch(spendStreakSavers(Array.from({ length: missed }, (_, at) => String(thisWeek - 1 - at))));
    showFireworks();
    hapticSoft();
  };
  // The line at the bottom tells the balance after the press: with 3 savers and 2 weeks missed it
  // says that 1 is left. The button names the same number that the press will spend.
  return (
    <View style={[styles.box, styles.warning]}>
      <View style={styles.overdue}>
        <WarningIcon size={20} weight="fill" color="#f59e0b" />
        <PartialBoldText
          useBoldInsteadOfMedium
          color="general.errorColor"
          content={`**Grace period:** ${countOf(missed, 'week')} overdue`}
        />
      </View>
      <Text small style={styles.centred}>
        {`Use ${savers} to keep your streak. If you don't use your Streak Saver${missed === 1 ? '' : 's'}, a new streak will start when logging a session.`}
      </Text>
      <Button Icon={SaverIcon} text={`Use ${savers}`} onPress={keepStreak} />
      <Text small color="subtleTextColor" style={styles.centred}>
        {`You'll have ${countOf(streakSaverBalance - missed, 'Streak Saver')} left.`}
      </Text>
    </View>
  );
}

/**
 * Declared at module level so that it stays the same component between renders. Created inside the
 * panel, it would be a new type each time and React would mount it afresh.
 */
const SaverIcon = () => <Image source={saver} style={useStyles().saverIcon} />;

/** Fixed when the screen opens. */
function LastYear({ showStreakRestOfWeek }: { showStreakRestOfWeek: boolean }) {
  const sessions = useAppSelector(getSessions);
  const weekStreaks = useAppSelector(getWeekStreaks);
  const usedSavers = useAppSelector(getUsedStreakSavers);
  const weekStartsOn = useWeekStart();
  // The function itself is passed, so React calls it for the first render only. Later renders keep
  // that moment, and the memos below do not run again just because time has passed.
  const [today] = useState(now);

  // Goes back 365 days and then on to the start of that week, so that the first column of the map
  // is a full one. As 365 days are 52 weeks and a day, a Wednesday leads to a Tuesday, and with
  // weeks from Monday the range starts one day earlier still.
  const startDate = useMemo(() => startOfWeek(subDays(today, 365), { weekStartsOn }), [today, weekStartsOn]);
  // Kept between renders because it goes through all sessions. It is worked out again when the
  // sessions, the streaks, the used savers or the start of the week change.
  const data = useMemo(() => {
    // Only the start of a session matters here, as milliseconds since the epoch.
    const starts = sessions.map(({ start }) => ({ startEpoch: toDate(start).getTime() }));
    // A saver not yet used has no week and is filtered out. The rest are reduced to distinct weeks
    // and turned from strings into numbers: "2899", nothing and "2899" become the single 2899.
    const saverWeeks = distinct(usedSavers.map(({ usedInWeek }) => usedInWeek).filter(truthy)).map(Number);
    // The range ends with the day and not with the moment of opening, so a session logged later
    // today still falls within it.
    return getStreakHeatMapDayData(starts, startDate, endOfDay(today), weekStartsOn, saverWeeks, weekStreaks);
  }, [sessions, weekStreaks, usedSavers, startDate, today, weekStartsOn]);
  // Must count columns as the heat map does, seven days to each and a started week as a whole one,
  // or the month names would not line up with the cells. For example, 367 days make 53 columns.
  const labels = getStreakHeatMapLabels(startDate, Math.ceil(data.length / 7), 7);
  return (
    <HeatMap data={data} startDate={startDate} labels={labels} showStreakRestOfWeek={showStreakRestOfWeek} />
  );
}

/**
 * The value stays on one line and shrinks to fit, since two of these share the width of the box.
 * The text column may shrink too, so that a long value does not push beyond its half.
 */
function Statistic({ picture, value, name }: { picture: ReactNode; value: string; name: string }) {
  const styles = useStyles();
  return (
    <View style={styles.statistic}>
      {picture}
      <View style={styles.statisticText}>
        <Text bold large numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.3}>
          {value}
        </Text>
        <Text mini maxFontSizeMultiplier={1.5} color="subtleTextColor">
          {name}
        </Text>
      </View>
    </View>
  );
}

function Explanation({ question, answer }: { question: string; answer: string }) {
  const styles = useStyles();
  return (
    <View style={styles.explanation}>
      <Text bold>{question}</Text>
      <Text small color="subtleTextColor">
        {answer}
      </Text>
    </View>
  );
}

/**
 * Some of these are meant to be combined, and the later one wins. The savers' section takes margin
 * and padding from the box, but its own gap of 16 replaces the box's 12. The grace period panel
 * adds border and colours to the same box.
 */
const useStyles = makeStyles((theme) => ({
  scroll: { width: '100%' },
  content: { gap: 20 },
  streak: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 20 },
  weeks: { alignItems: 'center' },
  figure: { fontSize: 64 },
  summary: { alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
  box: { marginHorizontal: 16, padding: 16, gap: 12 },
  warning: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.errorState.border,
    backgroundColor: theme.errorState.background,
  },
  overdue: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  statistics: { flexDirection: 'row', gap: 12 },
  statistic: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  statisticText: { flexShrink: 1 },
  picture: { width: 32, height: 32 },
  // Its violet would be lost on the button's.
  saverIcon: { width: 24, height: 24, borderRadius: 12, backgroundColor: theme.colors.white },
  smallPicture: { width: 24, height: 24 },
  largePicture: { width: 64, height: 64 },
  balance: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  savers: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  saversText: { flex: 1, gap: 4 },
  explanation: { gap: 4, paddingHorizontal: 16 },
}));
