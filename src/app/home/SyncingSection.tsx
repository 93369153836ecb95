import { StyleSheet } from 'react-native';
import { getIsSyncing } from '@/state/device';
import { useAppSelector } from '@/state/store';
import { Spinner } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useElapsed } from '@/ui/misc';
import { SectionContainer, SectionListContainer } from '@/ui/sections';
import { Text } from '@/ui/text';

/** Tells of a sync that takes long enough to be noticed. */
export const SyncingSection = () => (useAppSelector(getIsSyncing) ? <Notice /> : null);

function Notice() {
  if (!useElapsed(1500)) return null;
  return (
    <SectionContainer>
      <SectionListContainer style={styles.list}>
        <Row style={styles.row}>
          <Spinner size="small" />
          <Text small color="general.textColorLight">
            Syncing your data… hang tight.
          </Text>
        </Row>
      </SectionListContainer>
    </SectionContainer>
  );
}

const styles = StyleSheet.create({ list: { padding: 12 }, row: { gap: 10 } });
