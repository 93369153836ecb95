import { webAddress } from '@/i18n/addresses';
import { track } from '@/platform/analytics';
import { sharePicture } from '@/platform/sharing';

const shareToStory =
  (app: 'instagram' | 'facebook', event: string) =>
  async (uri: string, handle?: string | null): Promise<void> => {
    track(event);
    const link = handle ? `${webAddress}/@${handle}` : webAddress;
    await sharePicture({ uri, story: { app, link, backgroundColor: '#111130' } });
  };

export const shareToIGStory = shareToStory('instagram', 'IG_STORY_SHARE');
export const shareToFBStory = shareToStory('facebook', 'FB_STORY_SHARE');

export async function shareToMore(uri: string): Promise<void> {
  track('MORE_SHARE');
  await sharePicture({ uri });
}
