import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { createModalService, Dialog, type HostProps, SheetTitle } from '@/ui/modals';
import { Text } from '@/ui/text';
import { reactionEmojis } from './reactions';

interface ReactionPickerOptions {
  onSelect: (emoji: string) => unknown;
}

function ReactionPicker({ options, showing, visible, hide }: HostProps<ReactionPickerOptions>) {
  const select = (emoji: string) => {
    if (hide()) options.onSelect(emoji);
  };
  return (
    <Dialog visible={visible} showing={showing} onDialogClose={hide}>
      <Dialog.Content style={styles.content}>
        <SheetTitle large={false}>{t('Social.reaction')}</SheetTitle>
        <View style={styles.emojis}>
          {reactionEmojis.map((emoji) => (
            <Touchable
              key={emoji}
              accessibilityRole="button"
              accessibilityLabel={emoji}
              style={styles.emoji}
              onPress={() => select(emoji)}
            >
              <Text style={styles.sign}>{emoji}</Text>
            </Touchable>
          ))}
        </View>
      </Dialog.Content>
    </Dialog>
  );
}

/** Lets the player choose the emoji to react with. */
export const [ReactionPickerProvider, useReactionPicker] = createModalService(
  'showReactionPicker',
  ReactionPicker,
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, gap: 16 },
  emojis: { flexDirection: 'row', flexWrap: 'wrap' },
  emoji: { width: '20%', alignItems: 'center', paddingVertical: 10 },
  sign: { fontSize: 28, lineHeight: 36 },
});
