/*
 * Shows a text button, or a spinner in its place while loading, which leaves nothing to press a
 * second time. A disabled button stays where it is, faded to 0.3.
 */
import { SafeTouchable } from '@/ui/buttons';
import { Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';

interface CornerButtonProps {
  text: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
}

/** Leads on from a screen's top right corner. */
export const CornerButton = ({ text, disabled, loading, onPress }: CornerButtonProps) =>
  loading ? (
    <Spinner size="small" />
  ) : (
    <SafeTouchable disabled={disabled} hitSlop={16} style={disabled && { opacity: 0.3 }} onPress={onPress}>
      <Text medium>{text}</Text>
    </SafeTouchable>
  );
