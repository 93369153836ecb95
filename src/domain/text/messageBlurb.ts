interface Content {
  text: string;
  imgUris?: readonly string[] | null;
  handId?: string | null;
  stakingPackageId?: string | null;
}

/** The line that stands for a message in the lists of conversations, and in notifications. */
export function getMessageBlurb({ text, imgUris, handId, stakingPackageId }: Content): string {
  if (text) return text;
  if (imgUris?.length) return imgUris.length === 1 ? 'Sent a photo' : `Sent ${imgUris.length} photos`;
  if (handId) return 'Sent a hand';
  return stakingPackageId ? 'Sent a staking package' : '';
}
