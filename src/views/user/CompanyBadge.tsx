import type { StyleProp, ViewStyle } from 'react-native';
import { SealCheckIcon } from '@/ui/icons';
import { useTheme } from '@/ui/theme';

/** Stands beside the name of a company's account. */
export function CompanyBadge({ small, style }: { small?: boolean; style?: StyleProp<ViewStyle> }) {
  const { purpleText } = useTheme();
  return <SealCheckIcon size={small ? 16 : 22} weight="fill" color={purpleText} style={style} />;
}
