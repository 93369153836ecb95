import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { Image, Spinner, TrashIcon } from '@/ui/icons';
import { isVideo, Pages, PictureViewer } from '@/ui/media';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { Video } from './Video';

interface PhotoCarouselProps {
  /** Each post begins with its first picture, also in a row that is used again. */
  postId?: string;
  /** Addresses of pictures and videos. */
  uris?: readonly string[];
  /** Width by height, in the order of the addresses. */
  aspectRatios?: readonly number[];
  /** Offers to remove what is shown. */
  onRemoveUri?: (uri: string) => void;
  /** An upload is under way. */
  loading?: boolean;
  /** Pictures can't be pressed or leafed through. */
  disableTouch?: boolean;
}

const isPicture = (uri: string) => /jpe?g$/.test(uri);

/** No single picture stands higher than this. */
const TALLEST = 0.8;

/** What is attached to a post: one medium in its own proportions, or several to leaf through. */
export function PhotoCarousel({
  postId,
  uris = [],
  aspectRatios,
  onRemoveUri,
  loading,
  ...look
}: PhotoCarouselProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState({ postId, index: 0 });
  const setIndex = (index: number) => setCurrent({ postId, index });
  const [isOpen, setIsOpen] = useState(false);

  const media = uris.filter((uri) => isVideo(uri) || isPicture(uri));
  const index = current.postId === postId ? Math.min(current.index, Math.max(0, media.length - 1)) : 0;
  const shown = media[index];
  const pictures = media.filter(isPicture);
  if (!shown && !loading) return null;

  const aspectRatio = uris.length === 1 ? Math.max(TALLEST, aspectRatios?.[0] ?? 1) : 1;
  const size = { width, height: width / aspectRatio };
  return (
    <View
      style={[styles.frame, { aspectRatio }, !shown && styles.waiting]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {!shown && (
        <>
          <Text small color="colors.gray400">
            Uploading
          </Text>
          <Spinner size="small" />
        </>
      )}
      {shown && width > 0 && (
        <Pages width={width} index={index} onIndexChange={setIndex} isFixed={look.disableTouch}>
          {media.map((uri) =>
            isVideo(uri) ? (
              <Video key={uri} uri={uri} style={size} />
            ) : look.disableTouch ? (
              // No button at all: in a browser a disabled one keeps the press from what lies around it.
              <Image key={uri} source={{ uri }} contentFit="cover" style={size} />
            ) : (
              <Pressable
                key={uri}
                accessibilityRole="button"
                accessibilityLabel={say('Show picture')}
                onPress={() => setIsOpen(true)}
              >
                <Image source={{ uri }} contentFit="cover" style={size} />
              </Pressable>
            ),
          )}
        </Pages>
      )}
      {shown && onRemoveUri && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('Common.remove')}
          hitSlop={8}
          style={[styles.label, styles.remove]}
          onPress={() => onRemoveUri(shown)}
        >
          <TrashIcon size={18} color="#f87171" />
        </Touchable>
      )}
      {media.length > 1 && (
        <View style={[styles.label, styles.counter]} pointerEvents="none">
          <Text mini medium white>
            {index + 1}/{media.length}
          </Text>
        </View>
      )}
      <PictureViewer
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        uris={pictures}
        index={shown ? pictures.indexOf(shown) : 0}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  frame: { width: '100%', borderRadius: 8, overflow: 'hidden', backgroundColor: theme.card.highlight },
  waiting: { flexDirection: 'row', gap: 8, alignItems: 'center', justifyContent: 'center' },
  label: { position: 'absolute', top: 6, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  remove: { left: 6, padding: 6 },
  counter: { right: 6, paddingHorizontal: 8, paddingVertical: 4 },
}));
