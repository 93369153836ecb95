import { StyleSheet } from 'react-native';
import { useLeaveChats } from '@/navigation';
import { Chevron, PressCard } from '@/ui/sections';
import { HandSummary } from '@/views/hand';
import type { PublicHandBlurb } from '../types';

interface HandBlurbMessageProps {
  handBlurb: PublicHandBlurb;
  hideChevron?: boolean;
  /** In a message, the card answers a long press as the rest of it does. */
  onLongPress?: () => void;
}

/** A shared hand. A press shows it in the app. */
export function HandBlurbMessage({ handBlurb, hideChevron, onLongPress }: HandBlurbMessageProps) {
  const leaveChats = useLeaveChats();
  const open = () =>
    leaveChats((navigate) =>
      navigate('PublicHandStack', { screen: 'PublicHand', params: { handRef: handBlurb.id } }),
    );
  return (
    <PressCard activeOpacity={0.7} style={styles.card} onPress={open} onLongPress={onLongPress}>
      <HandSummary small blurb={handBlurb} />
      {!hideChevron && <Chevron size={20} />}
    </PressCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
});
