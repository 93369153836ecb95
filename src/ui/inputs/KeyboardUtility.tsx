import { useEffect, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { formatCardShorthand } from '@/domain/text';
import { t } from '@/i18n';
import { type Phrase, say } from '@/i18n/phrases';
import { Button, type ButtonProps, hapticSoft, SafeTouchable } from '../buttons';
import {
  CalendarBlankIcon,
  CameraIcon,
  ClockIcon,
  ImagesIcon,
  LockSimpleIcon,
  type Picture,
  PokerChipIcon,
  RankingIcon,
  UserMinusIcon,
  UsersIcon,
} from '../icons';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '../layout';
import { useLoginConfirm } from '../modals';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';
import { useCardsFormatter } from './useCardsFormatter';
import { useSoftInputModeResize } from './useSoftInputModeResize';

const options = {
  chipstack: { name: 'Chip stack', Sign: PokerChipIcon },
  timestamp: { name: 'Time', Sign: ClockIcon },
  photo: { name: 'Photo', Sign: ImagesIcon },
  camera: { name: 'Camera', Sign: CameraIcon },
  nextBagDay: { name: 'Next day', Sign: CalendarBlankIcon },
  currentDay: { name: 'Current day', Sign: CalendarBlankIcon },
  totalEntries: { name: 'Total entries', Sign: UsersIcon },
  playersLeft: { name: 'Players left', Sign: UserMinusIcon },
  lockedUp: { name: 'Locked up', Sign: LockSimpleIcon },
  finishedPlace: { name: 'Finished place', Sign: RankingIcon },
  bb: { name: 'Big blind', Sign: undefined },
} satisfies Record<string, { name: Phrase; Sign?: Picture }>;

export interface KeyboardUtilityOption {
  type: keyof typeof options;
  /** The form shows this option's field. */
  enabled?: boolean;
  onPress: () => void;
}

interface KeyboardUtilityProps {
  options?: readonly (KeyboardUtilityOption | false | null | undefined)[];
  /** What sends the form off. */
  button?: ButtonProps;
  /** The form's free text, searched for cards in shorthand. */
  inputText?: string;
  onCardsFormatted?: (text: string) => void;
  wide?: boolean;
}

/** The bar on top of the keyboard: the form's optional fields on the left, its button on the right. */
export function KeyboardUtility({
  button,
  inputText = '',
  onCardsFormatted,
  ...props
}: KeyboardUtilityProps) {
  const styles = useStyles();
  const { bottom } = usePaddedSafeAreaInsets();
  // Six stand beside the button, on small phones too.
  const gap = useWindowDimensions().width < 390 ? 10 : 16;
  const { hasMatches, formatInput } = useCardsFormatter(inputText);
  useSoftInputModeResize();
  useFormatOnOpening(inputText, onCardsFormatted);

  return (
    <AvoidKeyboard keyboardVerticalOffset={-bottom}>
      <View style={[styles.bar, !props.wide && styles.inset, { marginBottom: bottom }]}>
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.scroll}
          contentContainerStyle={[styles.options, { gap }]}
        >
          {props.options?.map((option) => option && <OptionButton key={option.type} {...option} />)}
        </ScrollView>
        {button && (
          <View style={styles.buttons}>
            {onCardsFormatted && hasMatches && (
              <Button
                noFullWidth
                small
                type="secondary"
                text={t('Common.formatCards')}
                onPress={() => onCardsFormatted(formatInput())}
              />
            )}
            <Button noFullWidth small {...button} style={[styles.submit, button.style]} />
          </View>
        )}
      </View>
    </AvoidKeyboard>
  );
}

/** A form that opens on a saved text shows its cards as such. */
function useFormatOnOpening(text: string, onCardsFormatted?: (text: string) => void) {
  const atOpening = useRef({ text, onCardsFormatted });
  useEffect(() => {
    const { text, onCardsFormatted } = atOpening.current;
    const formatted = formatCardShorthand(text, { onlySure: true });
    if (formatted !== text) onCardsFormatted?.(formatted);
  }, []);
}

/** Pictures go to the server at once, which takes an account. */
export function useAddPicture(): (add: () => void) => void {
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  return (add) =>
    user ? add() : showLoginConfirm({ text: 'You need to be logged in to add photos to your session' });
}

function OptionButton({ type, enabled, onPress }: KeyboardUtilityOption) {
  const styles = useStyles();
  const { gray200 } = useTheme().colors;
  const addPicture = useAddPicture();
  const { name, Sign } = options[type];

  const press = () => {
    hapticSoft();
    if (type === 'camera' || type === 'photo') addPicture(onPress);
    else onPress();
  };
  return (
    <SafeTouchable
      accessibilityLabel={say(name)}
      accessibilityRole={enabled === undefined ? 'button' : 'checkbox'}
      aria-checked={enabled}
      activeOpacity={1}
      hitSlop={8}
      onPress={press}
      style={enabled && styles.enabled}
    >
      {Sign ? (
        <Sign size={26} color={gray200} />
      ) : (
        <Text XL gray200 maxFontSizeMultiplier={1.2}>
          BB
        </Text>
      )}
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    // With large letters the buttons take a line of their own.
    flexWrap: 'wrap',
    gap: 12,
    paddingVertical: 7,
    borderTopWidth: 1,
    borderTopColor: theme.bottomFloater.border,
  },
  inset: { paddingHorizontal: 16 },
  scroll: { flexShrink: 1, flexBasis: 72 },
  // The options answer above and below their edges, but not beyond those of the list.
  options: { alignItems: 'center', paddingVertical: 8 },
  enabled: { opacity: 0.25 },
  buttons: { flexDirection: 'row', gap: 8 },
  submit: { minWidth: 100 },
}));
