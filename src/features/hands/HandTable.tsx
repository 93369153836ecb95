import { StyleSheet, View } from 'react-native';
import type { TableStateProps } from '@/domain/hand';
import type { Hand } from '@/domain/hand/types';
import { PokerTable, type PokerTableProps } from '@/views/hand';

interface HandTableProps
  extends Omit<PokerTableProps, keyof TableStateProps | 'board' | 'location' | 'stake' | 'currency'> {
  hand: Hand;
  table: TableStateProps;
}

/** The table at one moment of a hand, in the room that the rest of the screen leaves. */
export const HandTable = ({ hand, table, ...props }: HandTableProps) => (
  <View style={styles.table}>
    <PokerTable
      {...table}
      board={table.dealtCommunityCards}
      location={hand.mttName || hand.location}
      stake={hand.stake}
      currency={hand.currency}
      {...props}
    />
  </View>
);

const styles = StyleSheet.create({ table: { flex: 1 } });
