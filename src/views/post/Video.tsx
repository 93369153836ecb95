import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { say } from '@/i18n/phrases';
import { log } from '@/platform/log';
import { makeThumbnail, type Thumbnail } from '@/platform/video';
import { Touchable } from '@/ui/buttons';
import { Image, PlayIcon, Spinner } from '@/ui/icons';
import { VideoViewer } from '@/ui/media';
import { makeStyles } from '@/ui/theme';
import { useStoryContext } from './story';

interface VideoProps {
  uri: string;
  /** Its size. */
  style: StyleProp<ViewStyle>;
}

/** The first picture of a film; a press plays it. */
export function Video({ uri, style }: VideoProps) {
  const styles = useStyles();
  const [thumbnail, setThumbnail] = useState<Thumbnail>();
  const [isLoading, setIsLoading] = useState(true);
  const [isPlaying, setIsPlaying] = useState(false);
  const story = useStoryContext();
  const watch = (isWatching: boolean) => {
    setIsPlaying(isWatching);
    story?.onWatch(isWatching);
  };

  useEffect(() => {
    let isCurrent = true;
    setIsLoading(true);
    makeThumbnail(uri)
      .then((picture) => isCurrent && setThumbnail(picture))
      .catch((error) => log.warn('A video shows no picture', error))
      .finally(() => isCurrent && setIsLoading(false));
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={say('Play video')}
      style={[styles.tile, style]}
      onPress={() => watch(true)}
    >
      {thumbnail && <Image source={thumbnail} contentFit="cover" style={styles.picture} />}
      {isLoading ? (
        <Spinner size="large" color="#999" />
      ) : (
        <View style={styles.play}>
          <PlayIcon size={28} weight="fill" color="#fff" />
        </View>
      )}
      <VideoViewer visible={isPlaying} onClose={() => watch(false)} uri={uri} />
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colors.gray800 },
  picture: { position: 'absolute', inset: 0 },
  play: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
}));
