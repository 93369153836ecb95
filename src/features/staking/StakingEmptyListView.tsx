import { StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { SectionContainer } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { useCreateStakingPackage } from './useCreateStakingPackage';

/** In place of a list of the player's packages. */
export function StakingEmptyListView({ hideCreateButton }: { hideCreateButton?: boolean }) {
  const { textColorLight } = useTheme().general;
  const create = useCreateStakingPackage();
  return (
    <SectionContainer style={styles.box}>
      <Icon name="BoxDuotone" size={48} color={textColorLight} />
      <Text medium style={styles.centred}>
        No staking packages yet
      </Text>
      <Text small color="general.textColorLight" style={styles.centred}>
        Create your first staking package to start selling action.
      </Text>
      {!hideCreateButton && (
        <Button type="secondary" noFullWidth text="New Staking Package" onPress={create} />
      )}
    </SectionContainer>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', gap: 10, padding: 20 },
  centred: { textAlign: 'center' },
});
