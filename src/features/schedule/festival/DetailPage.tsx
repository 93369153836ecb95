/*
 * Provides the shared parts of the festival pages: the frame with title and back button, the
 * favorite star, the banner and the tabs. They keep no state of their own. The page that uses them
 * passes in what is selected or marked and gets presses back through callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { Icon, Image } from '@/ui/icons';
import { TabLabel } from '@/ui/misc';
import { ScreenContainer } from '@/ui/screens';
import { Heading } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface DetailPageProps {
  title: string;
  icon?: ReactNode;
  /**
   * Shown in the top right corner of the screen, opposite the back button.
   */
  star?: ReactNode;
  children: ReactNode;
  testID: string;
}

/** The frame of a festival and of a tournament's day. */
export function DetailPage({ title, icon, star, children, testID }: DetailPageProps) {
  const { goBack } = useHomeNavigation();
  return (
    <ScreenContainer white withBackButton onClose={goBack} topRightComponent={star} testID={testID}>
      <View style={styles.title}>
        {icon}
        <Heading bold large numberOfLines={1}>
          {title}
        </Heading>
      </View>
      {children}
    </ScreenContainer>
  );
}

interface StarProps {
  isFavorite: boolean;
  /** Of the empty star. */
  color: string;
  onPress: () => void;
}

/**
 * Reports a press and leaves the change to its parent, which passes the new state back in. The
 * given colour applies only to the empty star, as the filled one is always amber.
 */
export const Star = ({ isFavorite, color, onPress }: StarProps) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={say('Favorite')}
    aria-pressed={isFavorite}
    hitSlop={12}
    onPress={onPress}
  >
    <Icon name={isFavorite ? 'StarFilled' : 'StarEmpty'} size={26} color={isFavorite ? '#f59e0b' : color} />
  </Touchable>
);

/**
 * Renders nothing for a null address, so a page can pass on what it has without checking first.
 */
export function Banner({ uri }: { uri: string | null }) {
  const themed = useStyles();
  return uri && <Image source={{ uri }} contentFit="cover" style={themed.banner} />;
}

/**
 * The type parameter ties the selected key and the callback to the keys of the tabs, so a misspelt
 * key does not compile.
 */
interface TabsProps<Key extends string> {
  tabs: Record<Key, string>;
  selectedTabKey: Key;
  onTabChange: (key: Key) => void;
}

/** The tabs, and the line that what they show stands under. */
export function Tabs<Key extends string>({ tabs, selectedTabKey, onTabChange }: TabsProps<Key>) {
  const themed = useStyles();
  // The tabs stand in the order in which the object lists its keys. The cast is needed because
  // Object.entries types keys as plain strings.
  return (
    <View accessibilityRole="tablist" style={themed.tabs}>
      {(Object.entries(tabs) as [Key, string][]).map(([key, label]) => (
        <TabLabel
          key={key}
          flex
          label={label}
          selected={key === selectedTabKey}
          onPress={() => onTabChange(key)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Clear of the arrow and the star.
  title: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 44,
  },
});

/**
 * Kept apart from the static styles above because the colour of the lines depends on the theme.
 */
const useStyles = makeStyles((theme) => {
  const { seperator } = theme.calendar.dayScreen;
  return {
    banner: {
      width: '100%',
      height: 80,
      marginBottom: 12,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: seperator,
    },
    tabs: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      gap: 8,
      paddingBottom: 12,
      borderBottomWidth: 1,
      borderBottomColor: seperator,
    },
  };
});
