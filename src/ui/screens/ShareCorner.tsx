import { t } from '@/i18n';
import { SafeTouchable } from '../buttons';
import { ShareNetworkIcon } from '../icons';
import { useTheme } from '../theme';

interface ShareCornerProps {
  onPress: () => void;
  /** While something is being prepared. */
  busy?: boolean;
}

/** Passes on what a screen shows, from its top right corner. */
export function ShareCorner({ onPress, busy }: ShareCornerProps) {
  const { textColor } = useTheme().settings;
  return (
    <SafeTouchable
      accessibilityLabel={t('Common.share')}
      aria-busy={busy}
      hitSlop={12}
      style={busy && { opacity: 0.5 }}
      onPress={onPress}
    >
      <ShareNetworkIcon size={24} color={textColor} />
    </SafeTouchable>
  );
}
