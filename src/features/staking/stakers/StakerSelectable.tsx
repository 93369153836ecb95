import { StyleSheet } from 'react-native';
import { formatShare } from '@/domain/money';
import type { Staker } from '@/domain/staking';
import { CheckBox } from '@/ui/rows';
import { Text } from '@/ui/text';
import { PersonRow } from './PersonRow';
import { useStakerProfile } from './useStakerProfile';

interface StakerSelectableProps {
  staker: Staker;
  selected: boolean;
  onToggle: () => void;
}

export function StakerSelectable({ staker, selected, onToggle }: StakerSelectableProps) {
  const profile = useStakerProfile(staker);
  const name = profile?.name || staker.name;
  const share = formatShare(staker.percentageBought);
  return (
    <CheckBox label={`${name}, ${share}`} checked={selected} style={styles.row} onPress={onToggle}>
      <PersonRow person={{ ...profile, name }} aside={<Text medium>{share}</Text>} />
    </CheckBox>
  );
}

const styles = StyleSheet.create({ row: { width: '100%' } });
