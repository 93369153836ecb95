import { View } from 'react-native';
import type { BasicTournamentStopFragmentFragment as Festival } from '@/api/operations';
import { formatInteger } from '@/domain/money';
import {
  type Day,
  getFestivalDateDescription,
  getFestivalDateDescriptionIconName,
  toDay,
} from '@/domain/schedule';
import { sources } from '@/domain/sources';
import { dateToHumanReadable } from '@/domain/time';
import { say } from '@/i18n/phrases';
import { useMyScheduleStackNavigation, useOpenInTab } from '@/navigation';
import { track } from '@/platform/analytics';
import { SafeTouchable, Touchable } from '@/ui/buttons';
import { Icon, Image } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useIsTournamentStopInSchedule } from './useFavorites';
import { useFavoriteTournamentStopActionSheet } from './useFavoriteTournamentStopActionSheet';

interface TournamentStopCardProps {
  stop: Festival;
  compact?: boolean;
  /** The colours for a card within a post. */
  inTweet?: boolean;
  disableFavStar?: boolean;
  /** The festival opens in the social tab. */
  onSocialTab?: boolean;
  /** Where the festival is. Without it the festival opens on its current day, or on its first. */
  openOnDate?: Day;
  /** In place of the way to the festival. */
  onPress?: () => void;
}

/** A festival: when and where it is, and how far from here. */
export function TournamentStopCard({
  stop,
  compact,
  inTweet,
  openOnDate,
  ...props
}: TournamentStopCardProps) {
  const styles = useStyles();
  const navigation = useMyScheduleStackNavigation();
  const openInTab = useOpenInTab();

  const open = () => {
    if (props.onPress) return props.onPress();
    const tournamentStopReference = stop.reference;
    track('PRESS_TOURNAMENT_STOP', { tournamentStopReference });
    const params = { tournamentStopReference, selectedDate: openOnDate ?? getOpeningDay(stop) };
    if (props.onSocialTab) openInTab('TournamentStopScreen', params, 'SocialStack');
    else navigation.navigate('CalendarStack', { screen: 'TournamentStopScreen', params });
  };
  return (
    <View style={styles.frame}>
      <SafeTouchable activeOpacity={0.8} onPress={open} style={[styles.card, inTweet && styles.inTweet]}>
        {stop.bannerUrl ? (
          <Image
            source={{ uri: stop.bannerUrl }}
            recyclingKey={stop.bannerUrl}
            contentFit="cover"
            style={[styles.banner, compact && styles.compactBanner]}
          />
        ) : (
          <View style={[styles.band, { backgroundColor: stop.color || '#991b1b' }]}>
            <View style={[styles.label, !props.disableFavStar && styles.besideStar]}>
              <Text mini medium numberOfLines={1}>
                {stop.name}
              </Text>
            </View>
          </View>
        )}
        <View style={[styles.texts, compact && styles.compactTexts]}>
          <Text bold small={compact} numberOfLines={2}>
            {stop.name}
          </Text>
          <Dates stop={stop} compact={compact} />
          {stop.location && <Place stop={stop} compact={compact} />}
        </View>
      </SafeTouchable>
      {!props.disableFavStar && <Star stop={stop} openOnDate={openOnDate} />}
    </View>
  );
}

/** The date where the festival is. */
function getOpeningDay({ startDateEpoch, endDateEpoch, timezoneIana }: Festival): Day {
  const now = sources.now();
  const isRunning = now >= startDateEpoch && now <= endDateEpoch;
  return toDay(isRunning || !startDateEpoch ? now : startDateEpoch, timezoneIana);
}

interface PartProps {
  stop: Festival;
  compact?: boolean;
}

function Dates({ stop, compact }: PartProps) {
  const styles = useStyles();
  const { startDateEpoch, endDateEpoch, timezoneIana: timezone } = stop;
  const moments = [new Date(startDateEpoch), new Date(endDateEpoch)] as const;
  const write = (date: string | null) => dateToHumanReadable(date, { hideWeekday: true, timezone });
  return (
    <View style={styles.line}>
      {Boolean(startDateEpoch && endDateEpoch) && (
        <>
          <Icon name={getFestivalDateDescriptionIconName(...moments)} size={13} />
          <Text small={!compact} mini={compact} numberOfLines={1}>
            {getFestivalDateDescription(...moments)}
          </Text>
        </>
      )}
      <Text
        small={!compact}
        mini={compact}
        numberOfLines={1}
        color="calendar.stopCard.subLabels"
        style={styles.shrinking}
      >
        ({write(stop.startDate)} - {write(stop.endDate)})
      </Text>
    </View>
  );
}

/** To the half hour. Nobody drives for longer than a day. */
function writeDrivingHours(hours: number | null): string | undefined {
  if (!hours || hours > 25) return undefined;
  return `${hours <= 1 ? 1 : Math.round(hours * 2) / 2}h`;
}

function Place({ stop, compact }: PartProps) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  const parts = [
    ['Location', stop.location],
    ['Distance', stop.distanceInKm ? `${formatInteger(stop.distanceInKm)} km` : undefined],
    ['Car', writeDrivingHours(stop.drivingHours)],
  ] as const;
  return (
    <View style={styles.line}>
      {parts.map(
        ([icon, text]) =>
          text && (
            <View key={icon} style={[styles.part, icon === 'Location' && styles.shrinking]}>
              <Icon name={icon} size={13} color={textColorLight} />
              <Text
                small={!compact}
                mini={compact}
                numberOfLines={1}
                color="general.textColorLight"
                style={styles.shrinking}
              >
                {text}
              </Text>
            </View>
          ),
      )}
    </View>
  );
}

function Star({ stop, openOnDate }: Pick<TournamentStopCardProps, 'stop' | 'openOnDate'>) {
  const styles = useStyles();
  const { fill, outline } = useTheme().calendar.stopCard.favoriteIcon;
  const { show } = useFavoriteTournamentStopActionSheet();
  const isFavorite = useIsTournamentStopInSchedule(stop.reference);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${say('Favorite')}: ${stop.name}`}
      aria-pressed={isFavorite}
      hitSlop={8}
      onPress={() => show(stop, openOnDate)}
      style={styles.star}
    >
      <Icon name={isFavorite ? 'StarFilled' : 'StarEmpty'} size={18} color={isFavorite ? fill : outline} />
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => {
  const { stopCard } = theme.calendar;
  return {
    frame: { width: '100%' },
    card: {
      width: '100%',
      overflow: 'hidden',
      borderRadius: 8,
      borderWidth: 2,
      borderColor: theme.cards.background,
      backgroundColor: theme.cards.background,
    },
    inTweet: { borderColor: stopCard.backgroundInTweet, backgroundColor: stopCard.backgroundInTweet },
    banner: { width: '100%', height: 75 },
    compactBanner: { height: 60 },
    band: { minHeight: 50, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 8 },
    label: {
      maxWidth: '80%',
      paddingVertical: 3,
      paddingHorizontal: 8,
      borderRadius: 6,
      opacity: 0.9,
      backgroundColor: stopCard.infoBackground,
    },
    besideStar: { marginRight: 40 },
    texts: { gap: 6, padding: 12 },
    compactTexts: { gap: 4, padding: 8 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    part: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    shrinking: { flexShrink: 1 },
    star: {
      position: 'absolute',
      top: 8,
      right: 8,
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 16,
      borderWidth: 1,
      borderColor: stopCard.favoriteIcon.border,
      backgroundColor: stopCard.favoriteIcon.background,
    },
  };
});
