import { StyleSheet } from 'react-native';
import type { ReceivedPurchaseRequestFragmentFragment as ReceivedPurchaseRequest } from '@/api/operations';
import { formatPercentage } from '@/domain/money';
import { Chevron, PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { PersonRow } from './PersonRow';

interface ReceivedPurchaseRequestCardProps {
  request: ReceivedPurchaseRequest;
  onPress: () => void;
}

/** Somebody who asks for a share. */
export const ReceivedPurchaseRequestCard = ({ request, onPress }: ReceivedPurchaseRequestCardProps) => (
  <PressCard style={styles.card} onPress={onPress}>
    <PersonRow person={request.sender} aside={<Chevron />}>
      <Text small>Requested {formatPercentage(request.percentage, 1)}</Text>
    </PersonRow>
  </PressCard>
);

const styles = StyleSheet.create({ card: { padding: 12 } });
