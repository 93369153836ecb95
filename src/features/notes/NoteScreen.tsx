import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { hapticSuccess, Touchable } from '@/ui/buttons';
import { DotsThreeVerticalIcon, PencilSimpleIcon, type Picture } from '@/ui/icons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { useTheme } from '@/ui/theme';
import { Editor } from './Editor';
import { useAutosavedText } from './useAutosavedText';
import { useNoteScreenActionSheet } from './useNoteScreenActionSheet';

/** Writes the note of whoever opened it. */
export function NoteScreen({ route }: ScreenProps<'NoteScreen'>) {
  const { title = t('SessionScreen.sessionNotes'), note, onChange, placeholder, hideMenu } = route.params;
  const navigation = useHomeNavigation();
  const draft = useAutosavedText(note, (text) => onChange?.(text));
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [selection, setSelection] = useState<{ start: number; end: number }>();

  const goOn = () => {
    const end = draft.text.length;
    setSelection({ start: end, end });
    input.current?.focus();
  };
  const remove = () => {
    draft.clear();
    navigation.goBack();
    hapticSuccess();
  };
  const { showActionSheet } = useNoteScreenActionSheet({ note: draft.text, onDelete: remove, onEdit: goOn });
  const openMenu = () => {
    Keyboard.dismiss();
    showActionSheet();
  };

  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={navigation.goBack}
      testID="NoteScreen"
      topRightComponent={
        <View style={styles.actions}>
          <Action name={say('Write on')} Icon={PencilSimpleIcon} onPress={goOn} />
          {!hideMenu && <Action name={say('More options')} Icon={DotsThreeVerticalIcon} onPress={openMenu} />}
        </View>
      }
    >
      <ScreenTitle>{title}</ScreenTitle>
      <Editor
        ref={input}
        autoFocus={!draft.text}
        placeholder={placeholder}
        value={draft.text}
        onChangeText={draft.setText}
        selection={selection}
        onSelectionChange={() => setSelection(undefined)}
        onBlur={draft.handOver}
      />
    </ScreenContainer>
  );
}

function Action({ name, Icon, onPress }: { name: string; Icon: Picture; onPress: () => void }) {
  const theme = useTheme();
  return (
    <Touchable accessibilityRole="button" accessibilityLabel={name} hitSlop={8} onPress={onPress}>
      <Icon size={24} color={theme.settings.textColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ actions: { flexDirection: 'row', gap: 16 } });
