import type { MessageFragmentFragment as Message } from '../operations.ts';

type Content = Pick<Message, 'text' | 'imgUris' | 'handBlurb' | 'stakingPackageBlurb'>;

/** The line that stands for a message in the lists of conversations. */
export function getMessageBlurb({ text, imgUris, handBlurb, stakingPackageBlurb }: Content): string {
  if (text) return text;
  if (imgUris?.length) return imgUris.length === 1 ? 'Sent a photo' : `Sent ${imgUris.length} photos`;
  if (handBlurb?.id) return 'Sent a hand';
  return stakingPackageBlurb?.id ? 'Sent a staking package' : text;
}
