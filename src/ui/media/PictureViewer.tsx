/*
 * Shows pictures on the full screen, to leaf through and to enlarge. The sheet hands its measured
 * size to the album, which holds the current page and whether a picture is enlarged.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { say } from '@/i18n/phrases';
import { Image } from '../icons';
import { FullScreen } from './FullScreen';
import { Pages } from './Pages';
import { Zoomable } from './Zoomable';

interface PictureViewerProps {
  visible: boolean;
  onClose: () => void;
  uris: readonly string[];
  /** The one to begin with. */
  index?: number;
}

export const PictureViewer = ({ visible, onClose, ...pictures }: PictureViewerProps) => (
  <FullScreen visible={visible} label={say('Pictures')} onClose={onClose}>
    {(size) => <Album {...pictures} size={size} />}
  </FullScreen>
);

/**
 * The height has to be given in numbers, as the pages set only a width.
 */
interface AlbumProps extends Pick<PictureViewerProps, 'uris' | 'index'> {
  size: { width: number; height: number };
}

function Album({ uris, index: first = 0, size }: AlbumProps) {
  // `first` counts only when the album mounts; after that the swipes decide.
  const [index, setIndex] = useState(first);
  // One flag does for all the pictures: while one is large the pages are fixed, so that a drag
  // moves the picture and doesn't turn the page.
  const [isLarge, setIsLarge] = useState(false);
  return (
    <Pages width={size.width} index={index} onIndexChange={setIndex} isFixed={isLarge}>
      {uris.map((uri) => (
        <Zoomable key={uri} isLarge={isLarge} onLargeChange={setIsLarge}>
          <Image source={{ uri }} contentFit="contain" style={[styles.picture, { height: size.height }]} />
        </Zoomable>
      ))}
    </Pages>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%' } });
