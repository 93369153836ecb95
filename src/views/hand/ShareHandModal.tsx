import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Hand } from '@/domain/hand/types';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { XIcon } from '@/ui/icons';
import { ButtonContainer, CloseIconWrapper, Dialog, Option, OptionsGroup, SheetTitle } from '@/ui/modals';
import { Switch } from '@/ui/rows';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { useWaysToShare } from './useWaysToShare';

interface ShareHandModalProps {
  visible: boolean;
  onClose: () => void;
  hand: Hand;
  /** The one it was played in. */
  session?: Session;
}

/** Passes a recorded hand on: as a text, a post, a message or a link. */
export function ShareHandModal({ visible, onClose, hand, session }: ShareHandModalProps) {
  const theme = useTheme();
  const [showPlayerNames, setShowPlayerNames] = useState(false);
  const hasNames = Object.values(hand.history.seatInfo).some(({ playerName }) => playerName);
  const ways = useWaysToShare(hand, session, hasNames && showPlayerNames);

  const withNames = 'Include player names';
  return (
    <Dialog withoutClose visible={visible} onDialogClose={onClose}>
      <Dialog.Content style={styles.content}>
        <View style={styles.row}>
          <SheetTitle bold style={styles.fill}>
            Share Stackory hand
          </SheetTitle>
          <CloseIconWrapper accessibilityLabel={t('Common.close')} onPress={onClose}>
            <XIcon size={24} color={theme.actionSheet.closeIcon.icon} />
          </CloseIconWrapper>
        </View>
        {hasNames && (
          <View style={styles.names}>
            <Text mini color="general.textColorLight">
              Sharing options
            </Text>
            <View style={styles.row}>
              <Text style={styles.fill}>{withNames}</Text>
              <Switch
                accessibilityLabel={withNames}
                value={showPlayerNames}
                onValueChange={setShowPlayerNames}
              />
            </View>
          </View>
        )}
        <ButtonContainer>
          {ways.map((way) => (
            <OptionsGroup key={way.text}>
              <Option
                {...way}
                onPress={() => {
                  // While it slides away, it still takes presses.
                  if (!visible) return;
                  onClose();
                  way.onPress?.();
                }}
              />
            </OptionsGroup>
          ))}
        </ButtonContainer>
      </Dialog.Content>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  names: { marginTop: 20, gap: 8 },
});
