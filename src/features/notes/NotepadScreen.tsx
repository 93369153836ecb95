import { useRef } from 'react';
import { joinTexts } from '@/domain/text';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { getNotepad, setNotepad } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Editor } from './Editor';
import { useAutosavedText } from './useAutosavedText';

/** One text for everything that belongs nowhere else. */
export function NotepadScreen() {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getNotepad);
  const known = useRef(stored);
  const draft = useAutosavedText(stored, (text) => {
    // Another device may have written to it since.
    dispatch((_, getState) => {
      const joined = joinTexts({ base: known.current, earlier: getNotepad(getState()), later: text });
      dispatch(setNotepad(joined));
    });
    known.current = text;
  });
  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="NotepadScreen">
      <ScreenTitle>{t('ToolsScreen.globalNotesTitle')}</ScreenTitle>
      <Editor
        autoFocus={!draft.text}
        value={draft.text}
        onChangeText={draft.setText}
        onBlur={draft.handOver}
      />
    </ScreenContainer>
  );
}
