import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { CURRENT_WHATS_NEW_ID } from '@/state/device';
import type { NotificationCard } from '@/state/types';
import { Button } from '@/ui/buttons';
import { Dialog, SheetTitle } from '@/ui/modals';
import { PartialBoldText, Text } from '@/ui/text';
import { NotificationFrame } from './NotificationFrame';

interface WhatsNewCardProps {
  item: Extract<NotificationCard, { type: 'whats-new' }>;
  onClose: () => void;
}

export function WhatsNewCard({ item, onClose }: WhatsNewCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <NotificationFrame
        title="Your Stackory just got better."
        text={item.description ?? `See what’s new in version ${item.version}.`}
        onClose={onClose}
      >
        <Button small noFullWidth text="See what's new →" onPress={() => setIsOpen(true)} />
      </NotificationFrame>
      <WhatsNewDialog visible={isOpen} onDialogClose={() => setIsOpen(false)} onModalHide={onClose} />
    </>
  );
}

const news = [
  'Share staking reports as **professional PDF documents**',
  'Full transaction breakdowns with **calculations included**',
  'Send reports to stakers via **Messages, email, AirDrop** and more',
];

interface WhatsNewDialogProps {
  visible: boolean;
  onDialogClose: () => void;
  onModalHide: () => void;
}

function WhatsNewDialog({ onDialogClose, ...props }: WhatsNewDialogProps) {
  return (
    <Dialog
      {...props}
      onDialogClose={onDialogClose}
      invertedCloseIcon
      headerAsset={require('../../../../assets/pictures/whats-new.svg')}
    >
      <Dialog.Header style={styles.header}>
        <SheetTitle XL bold large={false}>
          Staking PDF Reports
        </SheetTitle>
        <Text small>Stackory {CURRENT_WHATS_NEW_ID}</Text>
      </Dialog.Header>
      <Dialog.Content style={styles.content}>
        {news.map((text) => (
          <View key={text} style={styles.line}>
            <Text>•</Text>
            <PartialBoldText content={text} style={styles.text} />
          </View>
        ))}
      </Dialog.Content>
      <Dialog.Footer style={styles.footer}>
        <Button type="secondary" text={t('Common.close')} onPress={onDialogClose} />
      </Dialog.Footer>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: 20, paddingTop: 20 },
  content: { gap: 12, padding: 20 },
  line: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
  footer: { paddingHorizontal: 20 },
});
