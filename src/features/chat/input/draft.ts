import type { Hand } from '@/domain/hand/types';
import type { StakingPackage } from '@/domain/staking/types';
import type { PickedImage } from '@/ui/forms';
import { isVideo } from '@/ui/media/isVideo';

export interface Draft {
  text: string;
  images: readonly PickedImage[];
  hand?: Hand;
  stakingPackage?: StakingPackage;
}

/** What the next message will carry. */
export interface Field {
  draft: Draft;
  /** The beginning of the draft's text that came back since the last message went out. */
  returned: string;
  /** Came back too, but can't be one message with the draft. Each gets its turn once that is sent. */
  waiting: readonly Draft[];
}

const nothing: Draft = { text: '', images: [] };
export const emptyField: Field = { draft: nothing, returned: '', waiting: [] };

export const hasVideo = (images: readonly PickedImage[]): boolean =>
  images[0] ? isVideo(images[0].uri) : false;

/** A message carries any number of photos, or one video alone. */
const fits = (images: readonly PickedImage[], { uri }: PickedImage): boolean =>
  images.length === 0 || !(hasVideo(images) || isVideo(uri));

export const addImage = (images: readonly PickedImage[], image: PickedImage): readonly PickedImage[] =>
  fits(images, image) ? [...images, image] : images;

export function afterSending({ waiting: [next, ...waiting] }: Field): Field {
  return next ? { draft: next, returned: next.text, waiting } : emptyField;
}

/** A message that didn't arrive goes before what was typed since, and behind those that came back before it. */
export function takeBack(field: Field, lost: Draft): Field {
  const { draft, waiting } = field;
  const canJoin =
    waiting.length === 0 &&
    !(lost.hand && draft.hand) &&
    !(lost.stakingPackage && draft.stakingPackage) &&
    draft.images.every((image) => fits(lost.images, image));
  if (!canJoin) return { ...field, waiting: [...waiting, lost] };

  const before = draft.text.startsWith(field.returned) ? field.returned : '';
  const since = draft.text.slice(before.length).replace(/^\n/, '');
  const returned = joinLines(before, lost.text);
  return {
    draft: {
      text: joinLines(returned, since),
      images: [...lost.images, ...draft.images],
      hand: lost.hand ?? draft.hand,
      stakingPackage: lost.stakingPackage ?? draft.stakingPackage,
    },
    returned,
    waiting,
  };
}

/** What arrived after all leaves the field again, unless the player has changed it since. */
export function withdraw(field: Field, lost: Draft): Field {
  const { draft, returned, waiting } = field;
  if (waiting.includes(lost)) return { ...field, waiting: waiting.filter((each) => each !== lost) };
  const text = withoutLines(draft.text, lost.text);
  if (text === undefined) return field;
  const uris = lost.images.map(({ uri }) => uri);
  const rest: Draft = {
    text,
    images: draft.images.filter(({ uri }) => !uris.includes(uri)),
    hand: draft.hand?.id === lost.hand?.id ? undefined : draft.hand,
    stakingPackage: draft.stakingPackage?.id === lost.stakingPackage?.id ? undefined : draft.stakingPackage,
  };
  return isEmpty(rest)
    ? afterSending(field)
    : { draft: rest, returned: withoutLines(returned, lost.text) ?? '', waiting };
}

export const isEmpty = ({ text, images, hand, stakingPackage }: Draft): boolean =>
  !text.trim() && images.length === 0 && !hand && !stakingPackage;

/** The text without those lines, or nothing when the player has changed them. */
function withoutLines(text: string, lines: string): string | undefined {
  if (!lines) return text;
  const whole = `\n${text}\n`;
  return whole.includes(`\n${lines}\n`) ? whole.replace(`\n${lines}\n`, () => '\n').slice(1, -1) : undefined;
}

const joinLines = (...lines: string[]): string => lines.filter(Boolean).join('\n');
