/*
 * Draws the pictures of a draft as a strip that scrolls sideways, each as a video or a still image
 * of one common height. The strip binds a picture's uri into the callback of its item, so an item
 * can ask for its own removal without knowing the list. Neither part keeps state: the list comes
 * in through props, and a removal goes back the same way.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import type { PickedImage } from '@/ui/forms';
import { Image, XIcon } from '@/ui/icons';
import { isVideo } from '@/ui/media';
import { makeStyles } from '@/ui/theme';
import { Video } from '@/views/post/Video';

interface ChatInputImageGalleryProps {
  images: readonly PickedImage[];
  /** Without it they stay: those of a sent message can't be changed. */
  onRemoveImage?: (uri: string) => void;
}

/** The pictures of the next message. */
export function ChatInputImageGallery({ images, onRemoveImage }: ChatInputImageGalleryProps) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.images}
    >
      {images.map((image) => (
        <ChatInputImageGalleryItem
          key={image.uri}
          image={image}
          onRemoveImage={onRemoveImage && (() => onRemoveImage(image.uri))}
        />
      ))}
    </ScrollView>
  );
}

interface ChatInputImageGalleryItemProps {
  image: PickedImage;
  /**
   * Already bound to this picture. Where it is undefined the item draws no remove button.
   */
  onRemoveImage?: () => void;
}

function ChatInputImageGalleryItem({
  image: { uri, aspectRatio },
  onRemoveImage,
}: ChatInputImageGalleryItemProps) {
  const styles = useStyles();
  // The width follows from the height: a ratio of 1.5 gives 150. It stops at twice the height, so
  // a panorama with a ratio of 3 gets 200 instead of 300, and an image is then cropped by its
  // "cover" fit.
  const size = [styles.image, { width: PICTURE_HEIGHT * Math.min(2, aspectRatio) }];
  return (
    <View>
      {isVideo(uri) ? (
        <Video uri={uri} style={size} />
      ) : (
        <Image source={{ uri }} contentFit="cover" style={StyleSheet.flatten(size)} />
      )}
      {onRemoveImage && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('Common.remove')}
          hitSlop={8}
          style={styles.remove}
          onPress={onRemoveImage}
        >
          <XIcon size={12} weight="bold" color="#fff" />
        </Touchable>
      )}
    </View>
  );
}

const PICTURE_HEIGHT = 100;

/**
 * The remove button hangs 6 over the corner of its picture. The top padding of 12 in the strip
 * leaves room for that, as a scroll view may clip what stands outside its content.
 */
const useStyles = makeStyles((theme) => ({
  strip: { flexGrow: 0, backgroundColor: theme.chat.utilityBackground },
  images: { gap: 8, paddingHorizontal: 12, paddingTop: 12 },
  image: { height: PICTURE_HEIGHT, borderRadius: 4, overflow: 'hidden' },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.tw.red[600],
  },
}));
