/*
 * Offers three tiles for adding something to a message. The library tile does its work here: it
 * picks and uploads, then passes the finished picture on, and its icon gives way to the progress
 * meanwhile. The hand and package tiles merely report the press, and the caller opens a picker and
 * attaches what was chosen.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { log } from '@/platform/log';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { type PickedImage, usePickAndUploadImage } from '@/ui/forms';
import { Icon, ImagesIcon, Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface ChatInputOptionsGridProps {
  /** What was chosen from the library is on the server. */
  onImageUrl: (image: PickedImage) => void;
  onHandSelected: () => void;
  onStakingPackageSelected: () => void;
  /** A message with a video carries no further pictures. */
  hasVideo: boolean;
}

/** What a message can carry besides its text. */
export function ChatInputOptionsGrid({ hasVideo, onImageUrl, ...props }: ChatInputOptionsGridProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const { pickAndUploadImage, loading, progress } = usePickAndUploadImage();

  // A failed pick or upload ends in the log and the caller isn't told. As the error is caught
  // here, the press handler can drop the promise without leaving an unhandled rejection.
  const pick = async () => {
    try {
      // The callback runs when the upload is done, perhaps long after the press, so it must not
      // rely on what was on the screen when the upload began.
      onImageUrl(await pickAndUploadImage());
    } catch (error) {
      log.info('No picture added', error);
    }
  };
  return (
    <View style={styles.grid}>
      <Tile
        label="From Library"
        disabled={hasVideo}
        icon={loading ? <Uploading progress={progress} /> : <ImagesIcon size={28} color={iconColor} />}
        onPress={() => void pick()}
      />
      <Tile
        label="Hand Replay"
        icon={<Icon name="CardsDuotone" size={24} color={iconColor} />}
        onPress={props.onHandSelected}
      />
      <Tile
        label="Staking Package"
        icon={<Icon name="BoxDuotone" size={24} color={iconColor} />}
        onPress={props.onStakingPackageSelected}
      />
    </View>
  );
}

/** Only videos tell how far they are. */
function Uploading({ progress }: { progress: number }) {
  const styles = useStyles();
  // Progress is a fraction: 0 shows the spinner alone, 0.42 shows "42%", and exactly 1 shows
  // "Uploading..." for as long as the request still runs.
  return (
    <View style={styles.uploading}>
      {progress > 0 && <Text mini>{progress === 1 ? 'Uploading...' : `${Math.round(progress * 100)}%`}</Text>}
      <Spinner size="small" />
    </View>
  );
}

interface TileProps extends Pick<TouchableProps, 'disabled' | 'onPress'> {
  label: string;
  icon: ReactNode;
}

/**
 * A disabled tile takes no press and is faded too. The label is held to two lines and its scaling
 * to 1.6, so that large system fonts don't burst the square.
 */
function Tile({ label, icon, disabled, onPress }: TileProps) {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="button"
      disabled={disabled}
      style={[styles.tile, disabled && styles.faint]}
      onPress={onPress}
    >
      <View style={styles.icon}>{icon}</View>
      <Text mini medium numberOfLines={2} maxFontSizeMultiplier={1.6} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The tiles share the row evenly up to a width of 115, and the aspect ratio makes them square. The
 * fixed icon height of 28 keeps the labels level, though the icons measure 28 and 24.
 */
const useStyles = makeStyles((theme) => ({
  grid: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 12 },
  tile: {
    flex: 1,
    maxWidth: 115,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 4,
    borderRadius: 12,
    backgroundColor: theme.chat.inputBackground,
  },
  faint: { opacity: 0.5 },
  icon: { height: 28, justifyContent: 'center' },
  label: { textAlign: 'center' },
  uploading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
}));
