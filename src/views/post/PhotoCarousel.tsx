import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons';
import { Image } from '@/ui/icons';

export interface PhotoCarouselProps {
  uris?: readonly string[];
  /** Width by height, in the order of the pictures. */
  aspectRatios?: readonly number[];
  /** Offers to remove them. */
  onRemoveUri?: (uri: string) => void;
  loading?: boolean;
  disableTouch?: boolean;
}

/** The pictures of a post, one below the other for now. */
export const PhotoCarousel = ({ uris = [], aspectRatios = [], onRemoveUri }: PhotoCarouselProps) =>
  uris.map((uri, place) => (
    <View key={uri} style={styles.frame}>
      <Image source={{ uri }} style={{ aspectRatio: Math.max(0.8, aspectRatios[place] ?? 1) }} />
      {onRemoveUri && <Button small type="danger" text="Remove" onPress={() => onRemoveUri(uri)} />}
    </View>
  ));

const styles = StyleSheet.create({ frame: { width: '100%', borderRadius: 8, overflow: 'hidden' } });
