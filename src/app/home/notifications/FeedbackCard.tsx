import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useReportFeedbackMutation } from '@/api/operations';
import { sources } from '@/domain/sources';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { askForReview } from '@/platform/store-review';
import { setFeedbackSectionAnswer } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { Button } from '@/ui/buttons';
import { type Picture, ThumbsDownIcon, ThumbsUpIcon } from '@/ui/icons';
import { TextAreaInput } from '@/ui/inputs/TextAreaInput';
import { Dialog, SheetTitle } from '@/ui/modals';
import { Text } from '@/ui/text';
import { colors, useTheme } from '@/ui/theme';
import { NotificationFrame } from './NotificationFrame';

export function FeedbackCard({ onClose }: { onClose: () => void }) {
  const { errorColor, successColor } = useTheme().general;
  const [isAsking, setIsAsking] = useState(false);
  const [hasAnswered, setHasAnswered] = useState(false);
  const save = useSaveAnswer();

  const dislike = () => {
    track('ASK_REVIEW_MODAL_THUMBS_DOWN');
    setIsAsking(true);
  };
  const like = () => {
    track('ASK_REVIEW_MODAL_THUMBS_UP');
    setTimeout(async () => {
      save(true, '');
      await askForReview().catch((error) => log.warn('The review prompt did not open', error));
      onClose();
    }, 200);
  };
  const submit = (text: string) => {
    setIsAsking(false);
    setHasAnswered(true);
    save(false, text);
  };
  return (
    <>
      <NotificationFrame
        title="Are you enjoying Stackory?"
        text="We are always looking for ways to improve Stackory."
        onClose={onClose}
      >
        <View style={styles.answers}>
          <Answer text="No" Icon={ThumbsDownIcon} color={errorColor} onPress={dislike} />
          <Answer text="Yes" Icon={ThumbsUpIcon} color={successColor} onPress={like} />
        </View>
      </NotificationFrame>
      <FeedbackInputModal
        isVisible={isAsking}
        onDialogClose={submit}
        onLeave={() => setIsAsking(false)}
        onModalHide={() => hasAnswered && onClose()}
      />
    </>
  );
}

/** The answer counts on this device even when the server doesn't hear of it. */
function useSaveAnswer() {
  const dispatch = useAppDispatch();
  const [report] = useReportFeedbackMutation();
  return (enjoyStackory: boolean, feedback: string) => {
    report({ variables: { input: { enjoyStackory, feedback } } }).then(
      () => log.info('reported feedback'),
      (error) => log.warn('error reporting feedback', error),
    );
    const answer = enjoyStackory ? 'yes' : 'no';
    dispatch(setFeedbackSectionAnswer({ enjoyStackory: answer, epoch: sources.now() }));
  };
}

interface AnswerProps {
  text: string;
  Icon: Picture;
  color: string;
  onPress: () => void;
}

function Answer({ text, Icon, color, onPress }: AnswerProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.answer, { backgroundColor: color }, pressed && styles.pressed]}
    >
      <Icon size={16} color={colors.white} />
      <Text small medium white>
        {text}
      </Text>
    </Pressable>
  );
}

interface FeedbackInputModalProps {
  isVisible: boolean;
  /** However the player closes the dialog, it hands over what was typed. */
  onDialogClose: (text: string) => void;
  onLeave: () => void;
  onModalHide: () => void;
}

function FeedbackInputModal({ isVisible, onDialogClose, ...props }: FeedbackInputModalProps) {
  const [text, setText] = useState('');
  const submit = () => onDialogClose(text);
  return (
    <Dialog {...props} visible={isVisible} onDialogClose={submit}>
      <Dialog.Header style={styles.header}>
        <SheetTitle>What can we do better?</SheetTitle>
      </Dialog.Header>
      <Dialog.Content style={styles.content}>
        <TextAreaInput autoFocus value={text} onChangeText={setText} placeholder="Enter your feedback here" />
      </Dialog.Content>
      <Dialog.Footer style={styles.footer}>
        <Button text="Submit feedback" onPress={submit} />
      </Dialog.Footer>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  answers: { width: '100%', flexDirection: 'row', gap: 8 },
  answer: {
    flex: 1,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 10,
  },
  pressed: { opacity: 0.8 },
  header: { paddingHorizontal: 20 },
  content: { padding: 20 },
  footer: { paddingHorizontal: 20 },
});
