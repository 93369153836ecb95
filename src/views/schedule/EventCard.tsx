import { StyleSheet, View } from 'react-native';
import type { PlayingDayFragmentFragment as PlayingDay } from '@/api/operations';
import { formatAbbreviated, formatInteger, formatNumber, getSymbolForCurrency } from '@/domain/money';
import { getReentriesText, shortenTournamentName } from '@/domain/schedule';
import { shortenGameString } from '@/domain/session';
import { formatDate } from '@/domain/time';
import { say } from '@/i18n/phrases';
import { SafeTouchable, Touchable } from '@/ui/buttons';
import { hasLargeText } from '@/ui/device';
import { CheckIcon, Icon, type IconName, Image, Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

export interface EventCardLook {
  /** The colours for a card within a post. */
  inTweet?: boolean;
  showLocation?: boolean;
  /** The festival's banner across a corner, beside the location. */
  showBannerSticker?: boolean;
  addedToPackage?: boolean;
}

interface EventCardProps extends EventCardLook {
  day: PlayingDay;
  isFavorite: boolean;
  isFavoriteLoading: boolean;
  onFavoritePress: () => void;
  onPress: () => void;
}

const writeBuyin = (buyin: number) =>
  buyin < 10_000 ? formatNumber(buyin) : formatAbbreviated(buyin, 'trimmed', 3);

function getTitle({ currency, buyin, name }: PlayingDay) {
  const price = buyin === null ? '' : `${getSymbolForCurrency(currency || 'EUR')}${writeBuyin(buyin)} `;
  return shortenTournamentName(price + name);
}

/** A tournament's day: when it starts, what it costs and how it is played. */
export function EventCard({ day, inTweet, showLocation, onPress, ...props }: EventCardProps) {
  const styles = useStyles();
  const { startStack, levelDurationInMinutes: minutes, location, bannerUrl } = day;
  // Large letters fill more than one line. A card in a post is narrower, and stands in no column with others.
  const isFitted = inTweet || hasLargeText();
  const share = (cols: number) => (isFitted ? undefined : cols);
  return (
    <View style={styles.frame}>
      <SafeTouchable
        activeOpacity={0.8}
        onPress={onPress}
        style={[styles.card, inTweet && styles.inTweet, showLocation && styles.withLocation]}
      >
        <View style={styles.header}>
          <Text bold numberOfLines={1}>
            {formatDate(day.startDate ?? day.startDateEpoch, 'p', day.timezoneIana)}
          </Text>
          <View style={styles.rule} />
          {day.isMultiday && day.day && (
            <View style={[styles.badge, inTweet && styles.badgeInTweet]}>
              <Text mini medium numberOfLines={1}>
                {day.day}
              </Text>
            </View>
          )}
          <Text medium numberOfLines={2} style={styles.title}>
            {getTitle(day)}
          </Text>
        </View>
        <View
          style={[styles.properties, isFitted && styles.fitted, props.addedToPackage && styles.besideBadge]}
        >
          <EventCardProperty cols={share(1)} iconName="Cards" value={shortenGameString(day.game || '-')} />
          <EventCardProperty
            cols={share(1.5)}
            iconName="ChipsLight"
            value={startStack ? formatInteger(startStack) : undefined}
          />
          <EventCardProperty
            cols={share(0.8)}
            iconName="Duration"
            value={minutes ? `${formatInteger(minutes)}'` : undefined}
          />
          <EventCardProperty
            cols={share(1.8)}
            iconName="AgainLight"
            value={getReentriesText(day.maxReEntries) ?? '-'}
          />
        </View>
        {showLocation && location && (
          <View style={styles.location}>
            <Icon name="Location" size={13} />
            <Text small numberOfLines={1} style={styles.title}>
              {location}
            </Text>
          </View>
        )}
        {showLocation && props.showBannerSticker && bannerUrl && (
          <Image
            source={{ uri: bannerUrl }}
            recyclingKey={bannerUrl}
            contentFit="cover"
            style={styles.sticker}
          />
        )}
        {props.addedToPackage && (
          <View style={styles.added}>
            <CheckIcon size={25} color={styles.check.color} />
          </View>
        )}
      </SafeTouchable>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`${say('Favorite')}: ${day.name}`}
        aria-pressed={props.isFavorite}
        hitSlop={8}
        onPress={props.onFavoritePress}
        style={styles.favorite}
      >
        {props.isFavoriteLoading ? (
          <Spinner size={18} color={styles.star.color} />
        ) : (
          <Icon
            name={props.isFavorite ? 'StarFilled' : 'StarEmpty'}
            size={18}
            color={props.isFavorite ? '#f59e0b' : styles.star.color}
          />
        )}
      </Touchable>
    </View>
  );
}

interface EventCardPropertyProps {
  iconName: IconName;
  /** "-" where there is none. */
  value: string | undefined;
  /** Its share of the width, the same on every card. Without one it is as wide as its text. */
  cols: number | undefined;
}

function EventCardProperty({ iconName, value, cols }: EventCardPropertyProps) {
  const { icon } = useTheme().calendar.dayCard;
  return (
    <View style={[shares.property, { flex: cols }]}>
      <Icon name={iconName} size={12} color={value ? icon.default : icon.greyedOut} />
      <Text
        small
        medium={value !== undefined}
        numberOfLines={1}
        color={value ? 'general.textColor' : 'calendar.emptySchedule.icon'}
        style={shares.value}
      >
        {value ?? '-'}
      </Text>
    </View>
  );
}

const shares = StyleSheet.create({
  property: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { flexShrink: 1 },
});

const useStyles = makeStyles((theme) => {
  const { dayCard } = theme.calendar;
  return {
    frame: { width: '100%' },
    card: {
      width: '100%',
      gap: 10,
      paddingTop: 12,
      paddingHorizontal: 12,
      paddingBottom: 16,
      borderRadius: 6,
      overflow: 'hidden',
      backgroundColor: dayCard.background,
    },
    inTweet: { backgroundColor: dayCard.backgroundInTweet },
    withLocation: { paddingBottom: 12 },
    // Clear of the star.
    header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 28 },
    rule: { width: 1, height: 16, backgroundColor: theme.general.textColorLight },
    badge: {
      minWidth: 22,
      alignItems: 'center',
      paddingVertical: 2,
      paddingHorizontal: 5,
      borderRadius: 4,
      backgroundColor: dayCard.dayBackground,
    },
    badgeInTweet: { backgroundColor: dayCard.dayBackgroundInTweet },
    title: { flex: 1 },
    properties: { width: '100%', flexDirection: 'row', gap: 6 },
    fitted: { flexWrap: 'wrap', columnGap: hasLargeText() ? 6 : 10 },
    besideBadge: { paddingRight: 28 },
    location: { flexDirection: 'row', alignItems: 'center', gap: 5, opacity: 0.9, paddingRight: 48 },
    sticker: {
      position: 'absolute',
      right: -32,
      bottom: 12,
      width: 110,
      height: 24,
      borderRadius: 4,
      transform: [{ rotate: '-45deg' }],
    },
    added: {
      position: 'absolute',
      right: 6,
      bottom: 6,
      padding: 4,
      borderRadius: 17,
      backgroundColor: dayCard.playBorder,
    },
    check: { color: dayCard.sessionArrow },
    favorite: {
      position: 'absolute',
      top: 0,
      right: 0,
      padding: 7,
      borderTopRightRadius: 8,
      borderBottomLeftRadius: 8,
      backgroundColor: theme.cards.backgroundDark,
    },
    star: { color: theme.cards.iconColor },
  };
});
