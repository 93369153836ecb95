import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import Stories, { Social } from 'react-native-share';
import { log } from '../log';
import { socialAppId } from '../settings';
import type { FileToOpen, PictureToShare } from './types';

/** Opens the system's share sheet. Answers whether the text was only copied, as where there is no such sheet. */
export async function shareText(
  message: string,
  title?: string,
  dialogTitle = title,
): Promise<'shared' | 'copied'> {
  await Share.share({ message, title }, { dialogTitle });
  return 'shared';
}

/** Shows a new file in the phone's app for its kind, or hands it to the app that the player chooses. */
export async function openFile({ name, type, bytes, isToRead }: FileToOpen): Promise<void> {
  const file = new File(Paths.cache, name);
  await file.write(bytes);
  const isShown = isToRead && (await file.canPreview({ mimeType: type }));
  if (isShown) await file.preview({ mimeType: type });
  else await shareAsync(file.uri, { mimeType: type, dialogTitle: name });
}

const storyApps = {
  instagram: { social: Social.InstagramStories, name: 'com.instagram.android' },
  facebook: { social: Social.FacebookStories, name: 'com.facebook.katana' },
} as const;

/** Opens the app whose story the picture is for, else the system's sheet. */
export async function sharePicture({ uri, story }: PictureToShare): Promise<void> {
  const app = story && storyApps[story.app];
  // Without this app, the package would open something else and call that a success.
  if (app && socialAppId && (await Stories.isPackageInstalled(app.name)).isInstalled) {
    try {
      await Stories.shareSingle({
        social: app.social,
        appId: socialAppId,
        stickerImage: `data:image/png;base64,${await new File(uri).base64()}`,
        backgroundTopColor: story.backgroundColor,
        backgroundBottomColor: story.backgroundColor,
        attributionURL: story.link,
        useInternalStorage: true,
      });
      return;
    } catch (error) {
      log.info('The picture did not get into a story', error);
    }
  }
  await shareAsync(uri, { mimeType: 'image/png' });
}
