import { IconBubble, type Picture, PokerChipIcon, UsersIcon } from '@/ui/icons';
import { Text } from '@/ui/text';

/** Blinds are known by their letters. */
const letters =
  (text: string): Picture =>
  ({ color }) => (
    <Text bold withoutLineHeight allowFontScaling={false} style={{ fontSize: 11, color }}>
      {text}
    </Text>
  );

const pictures = {
  buyin: { Icon: PokerChipIcon, color: '#6238EB' },
  sb: { Icon: letters('SB'), color: '#2980b9' },
  bb: { Icon: letters('BB'), color: '#c0392b' },
  ante: { Icon: letters('A'), color: '#27855a' },
  size: { Icon: UsersIcon, color: '#34495e' },
} satisfies Record<string, { Icon: Picture; color: string }>;

export type LabelName = keyof typeof pictures;

export const LabelIcon = ({ label }: { label: LabelName }) => <IconBubble {...pictures[label]} />;
