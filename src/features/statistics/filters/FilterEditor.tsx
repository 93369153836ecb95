import type { ReactNode } from 'react';
import { distinct } from '@/domain/lists';
import { UNKNOWN_VENUE } from '@/domain/statistics';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { Button, Touchable } from '@/ui/buttons';
import { CheckIcon, XIcon } from '@/ui/icons';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { type Draft, type ListName, toggle } from './draft';
import { FilterCheckList } from './FilterCheckList';

interface FilterEditorProps<Filter> {
  testID: string;
  filters: readonly Filter[];
  /** Counted when they are applied. */
  event: string;
  onStore: (filters: Filter[]) => void;
  /** How many records the draft keeps. */
  count: string;
  children: ReactNode;
}

/** The frame of a screen whose draft is stored at its check mark, and lost at its cross. */
export function FilterEditor<Filter extends { type: string }>({
  filters,
  ...props
}: FilterEditorProps<Filter>) {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();

  const store = (filters: Filter[]) => {
    props.onStore(filters);
    navigation.goBack();
  };
  const apply = () => {
    track(props.event, Object.fromEntries(filters.map(({ type }) => [type, true])));
    store([...filters]);
  };
  const clear = () => {
    track('STATS_CLEAR_FILTERS');
    store([]);
  };
  return (
    <ScreenContainer
      white
      testID={props.testID}
      topRightComponent={
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={say('Apply filters')}
          hitSlop={16}
          style={styles.apply}
          onPress={apply}
        >
          <CheckIcon size={18} weight="bold" color={theme.colors.white} />
        </Touchable>
      }
    >
      <ScreenTitle>{t('StatisticsScreen.filters')}</ScreenTitle>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('Common.close')}
        hitSlop={16}
        style={styles.close}
        onPress={navigation.goBack}
      >
        <XIcon size={24} color={theme.settings.textColor} />
      </Touchable>
      <KeyboardAvoidingScreenBody contentContainerStyle={styles.body}>
        <Button
          type="secondary"
          text={t('Common.clearAllFilters')}
          disabled={filters.length === 0}
          onPress={clear}
        />
        <Text small style={styles.count}>
          {props.count}
        </Text>
        {props.children}
      </KeyboardAvoidingScreenBody>
    </ScreenContainer>
  );
}

interface ChoicesProps {
  list: ListName;
  title: string;
  subtitle?: string;
  /** What occurs in the player's records. */
  options: readonly string[];
  draft: Draft;
  onChange: (update: (draft: Draft) => Draft) => void;
  formatter?: (option: string) => string;
}

const formatters: Partial<Record<ListName, (option: string) => string>> = {
  location: (venue) => (venue === UNKNOWN_VENUE ? t('Common.unknown') : venue),
  tableSize: (size) => `${size} players`,
};

/** One list of the draft. What was chosen and is gone since stays, or nobody could take it back. */
export function Choices({ list, options, draft, onChange, ...looks }: ChoicesProps) {
  const chosen = draft.chosen[list] ?? [];
  const names = distinct([...options, ...chosen]);
  return (
    <FilterCheckList
      formatter={formatters[list]}
      {...looks}
      options={names.map((name) => ({ name, selected: chosen.includes(name) }))}
      expand={names.length > 0}
      onToggle={(name) => onChange((draft) => toggle(draft, list, name))}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  close: { position: 'absolute', top: 16, left: 16 },
  apply: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: theme.colors.purple,
  },
  body: { paddingHorizontal: 4 },
  count: { marginTop: 12, textAlign: 'center' },
}));
