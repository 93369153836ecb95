import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { say } from '@/i18n/phrases';
import { log } from '@/platform/log';
import { Touchable } from '../buttons';
import {
  FacebookLogoIcon,
  Image,
  InstagramLogoIcon,
  type Picture,
  ShareNetworkIcon,
  Spinner,
} from '../icons';
import { BottomSheet, createModalService, type HostProps, SheetTitle } from '../modals';
import { SheetPanel } from '../modals/SheetPanel';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';
import { showToast } from '../toast';
import { shareToFBStory, shareToIGStory, shareToMore } from './shareImage';

interface ShareImageOptions {
  /** The address of the picture, as soon as it is taken. */
  picture: Promise<string>;
  /** Of the player whom it is about. */
  handle?: string | null;
}

/** Shows a picture of something in the app, and where it can go. */
function ShareImage({ visible, showing, hide, options }: HostProps<ShareImageOptions>) {
  const theme = useTheme();
  return (
    <BottomSheet visible={visible} showing={showing} onClose={hide} backdropOpacity={0.7}>
      <SheetPanel color={theme.modal.contrastBackground}>
        <Content key={showing} {...options} hide={hide} />
      </SheetPanel>
    </BottomSheet>
  );
}

function Content({ picture, handle, hide }: ShareImageOptions & { hide: () => void }) {
  const styles = useStyles();
  const [uri, setUri] = useState<string>();
  const [aspectRatio, setAspectRatio] = useState<number>();
  useEffect(() => {
    picture.then(setUri, () => {
      hide();
      showToast({ type: 'error', message: 'The picture could not be made.' });
    });
  }, [picture, hide]);

  const share = (to: typeof shareToIGStory) => async () => {
    if (!uri) return;
    await to(uri, handle).catch((error) => log.info('The picture was not shared', error));
    hide();
  };
  return (
    <>
      <SheetTitle bold>Share</SheetTitle>
      <ScrollView style={styles.preview}>
        {uri ? (
          <Image
            source={{ uri }}
            accessibilityLabel={say('What you share')}
            style={[styles.picture, { aspectRatio: aspectRatio ?? 1 }]}
            onLoad={({ source: { width, height } }) => setAspectRatio(width / height)}
          />
        ) : (
          <Spinner style={styles.wait} />
        )}
      </ScrollView>
      <View style={styles.targets}>
        <Target
          name="Instagram Stories"
          Icon={InstagramLogoIcon}
          color="#d62976"
          onPress={share(shareToIGStory)}
        />
        <Target
          name="Facebook Stories"
          Icon={FacebookLogoIcon}
          color="#1877f2"
          onPress={share(shareToFBStory)}
        />
        <Target name="More" Icon={ShareNetworkIcon} color="#6138eb" onPress={share(shareToMore)} />
      </View>
    </>
  );
}

interface TargetProps {
  name: string;
  Icon: Picture;
  color: string;
  onPress: () => void;
}

function Target({ name, Icon, color, onPress }: TargetProps) {
  const styles = useStyles();
  return (
    <Touchable accessibilityRole="button" accessibilityLabel={name} style={styles.target} onPress={onPress}>
      <View style={[styles.icon, { backgroundColor: color }]}>
        <Icon size={24} color="#fff" />
      </View>
      <Text mini>{name}</Text>
    </Touchable>
  );
}

export const [ShareImageProvider, useShareImageSheet] = createModalService('showShareSheet', ShareImage);

const useStyles = makeStyles(() => ({
  preview: { flexGrow: 0, maxHeight: 480, marginVertical: 16, borderRadius: 8 },
  picture: { width: '100%', borderRadius: 8 },
  wait: { height: 160 },
  targets: { flexDirection: 'row', justifyContent: 'space-around' },
  target: { flex: 1, alignItems: 'center', gap: 6 },
  icon: { width: 44, height: 44, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
}));
