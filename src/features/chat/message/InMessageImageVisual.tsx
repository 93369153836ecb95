/*
 * Frames a message's carousel at 65% of its parent's width, on the side that alignment names, and
 * lays the delivery marks over the bottom right corner when asked to. The marks take no touches,
 * so a press there still reaches the carousel beneath.
 */
import { View } from 'react-native';
import { makeStyles } from '@/ui/theme';
import { PhotoCarousel } from '@/views/post/PhotoCarousel';
import { DoubleCheckMark, type DoubleCheckMarkProps } from './DoubleCheckMark';

interface InMessageImageVisualProps extends DoubleCheckMarkProps {
  /**
   * Handed to the carousel as its postId.
   */
  messageId: string;
  imgUris: readonly string[];
  imgAspectRatios: readonly number[];
  alignment: 'flex-start' | 'flex-end';
  /**
   * While it is false, isDelivered and isRead change nothing here.
   */
  showCheckmark: boolean;
}

/** A message's photos, or its video. */
export function InMessageImageVisual({
  messageId,
  alignment,
  showCheckmark,
  ...props
}: InMessageImageVisualProps) {
  const styles = useStyles();
  return (
    <View style={[styles.frame, { alignSelf: alignment }]}>
      <PhotoCarousel postId={messageId} uris={props.imgUris} aspectRatios={props.imgAspectRatios} />
      {showCheckmark && (
        <View style={styles.mark} pointerEvents="none">
          <DoubleCheckMark isDelivered={props.isDelivered} isRead={props.isRead} />
        </View>
      )}
    </View>
  );
}

/**
 * Hiding the overflow is what cuts the carousel to the frame's rounded corners.
 */
const useStyles = makeStyles((theme) => ({
  frame: {
    width: '65%',
    marginBottom: 2,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme.chat.message.background.other,
  },
  // Photos are of any colour.
  mark: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
}));
