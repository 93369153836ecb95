/*
 * Previews the hand or the staking package attached to the next message, drawn with the chat's own
 * card components. Each preview converts its object to a blurb while rendering and puts the card
 * into a common band with a remove button. No state is kept here: the chat input owns the draft,
 * and on removal it clears that one card from it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useProfile } from '@/api/profile';
import type { Hand } from '@/domain/hand/types';
import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { XIcon } from '@/ui/icons';
import { makeStyles, useTheme } from '@/ui/theme';
import { convertHandToHandBlurb, convertPackageToBlurb } from '../cards/blurbs';
import { HandBlurbMessage } from '../cards/HandBlurbMessage';
import { StakingPackageBlurbMessage } from '../cards/StakingPackageBlurbMessage';

interface HandPreviewProps {
  hand: Hand;
  /**
   * Takes the hand off the draft; the hand itself isn't touched.
   */
  onRemove: () => void;
}

/** The hand that the next message will carry. */
export const ChatInputHandPreview = ({ hand, onRemove }: HandPreviewProps) => (
  <Band onRemove={onRemove}>
    <HandBlurbMessage hideChevron handBlurb={convertHandToHandBlurb(hand)} />
  </Band>
);

interface StakingPackagePreviewProps {
  stakingPackage: StakingPackage;
  onRemove: () => void;
}

/** The package that the next message will carry. */
export function ChatInputStakingPackagePreview({ stakingPackage, onRemove }: StakingPackagePreviewProps) {
  // Undefined until the profile has loaded. The card is drawn even so, and again with the owner
  // once the query has data.
  const owner = useProfile().data?.profile;
  return (
    <Band onRemove={onRemove}>
      <StakingPackageBlurbMessage
        hideChevron
        stakingPackageBlurb={convertPackageToBlurb(stakingPackage, owner)}
      />
    </Band>
  );
}

/**
 * The frame that both previews share. The card takes the width that the button leaves over.
 */
function Band({ onRemove, children }: { onRemove: () => void; children: ReactNode }) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  return (
    <View style={styles.band}>
      <View style={styles.card}>{children}</View>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('Common.remove')}
        hitSlop={8}
        style={styles.remove}
        onPress={onRemove}
      >
        <XIcon size={20} color={textColorLight} />
      </Touchable>
    </View>
  );
}

/**
 * The button is 32 wide and high, and its hit slop of 8 on each side makes that 48 to the finger.
 */
const useStyles = makeStyles((theme) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingTop: 8,
    backgroundColor: theme.chat.utilityBackground,
  },
  card: { flex: 1 },
  remove: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
}));
