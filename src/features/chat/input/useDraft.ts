import { useState } from 'react';
import { none } from '@/domain/lists';
import { getUnsent, holdUnsent, setUnsent } from '@/state/unsent';
import type { PickedImage } from '@/ui/forms';
import type { ChatMessageItem, Outcome, OutgoingMessage } from '../types';
import { addImage, afterSending, type Draft, emptyField, isEmpty, takeBack, withdraw } from './draft';
import { useLost } from './useLost';

type Deliver = (message: OutgoingMessage) => Promise<Outcome>;

/** What an answer that didn't arrive was about, when it comes back into the field and when it leaves it again. */
interface Answers {
  onReturn: (answered: ChatMessageItem) => void;
  onWithdraw: (answered: ChatMessageItem) => void;
}

/** What is being written: the next message, or another text for a sent one, meanwhile the next one waits. */
export function useDraft(
  edited: ChatMessageItem | undefined,
  places: readonly string[] = none,
  { onReturn, onWithdraw }: Answers,
) {
  const [field, setField] = useState(emptyField);
  /** New texts of sent messages by their id, until they have arrived. */
  const [changes, setChanges] = useState<Readonly<Record<string, string | undefined>>>({});

  const lost = useLost(places, {
    takeBack(message) {
      setField((current) => takeBack(current, message));
      if (message.answered) onReturn(message.answered);
    },
    withdraw(message) {
      setField((current) => withdraw(current, message));
      if (message.answered) onWithdraw(message.answered);
    },
  });

  const setNext = (change: (draft: Draft) => Partial<Draft>) => {
    setField((current) => ({ ...current, draft: { ...current.draft, ...change(current.draft) } }));
    if (isEmpty({ ...field.draft, ...change(field.draft) })) lost.keepOnly(field.waiting);
  };
  const setChange = (id: string, text?: string) => setChanges((all) => ({ ...all, [id]: text }));

  const draft: Draft = edited
    ? { text: changes[edited.id] ?? getLostChange(edited.id) ?? edited.message, images: getImages(edited) }
    : field.draft;
  const { text, images, hand, stakingPackage } = draft;
  const trimmed = text.trim();

  const attempt = (deliver: Deliver, more?: Pick<OutgoingMessage, 'replyingToMessage' | 'onTry'>) =>
    deliver({
      text: trimmed,
      images,
      handId: hand?.id,
      stakingPackageId: stakingPackage?.id,
      ...more,
    }).catch((): Outcome => ({ hasArrived: false }));

  async function sendNext(deliver: Deliver, answered?: ChatMessageItem): Promise<boolean> {
    setField(afterSending);
    lost.keepOnly(field.waiting);
    if (isEmpty(draft)) return true;
    const { noteTry, settle } = lost.keep({ ...draft, text: trimmed, answered });
    const { hasArrived, doubt } = await attempt(deliver, { replyingToMessage: answered, onTry: noteTry });
    settle(hasArrived, doubt);
    return hasArrived;
  }

  async function sendChange(message: ChatMessageItem, deliver: Deliver): Promise<boolean> {
    const { id, handBlurb, stakingPackageBlurb } = message;
    if (isEmpty(draft) && !handBlurb && !stakingPackageBlurb) {
      setChange(id, '');
      return true;
    }
    setChange(id, text);
    const settle = holdUnsent(changePlace(id));
    settle({ text });
    const { hasArrived } = await attempt(deliver);
    settle(hasArrived ? undefined : { text });
    // The player may be editing it once more already: that text stays.
    if (hasArrived) setChanges((all) => (all[id] === text ? { ...all, [id]: undefined } : all));
    return hasArrived;
  }

  return {
    draft,
    setText: (text: string) => (edited ? setChange(edited.id, text) : setNext(() => ({ text }))),
    attach: (card: Pick<Draft, 'hand' | 'stakingPackage'>) => setNext(() => card),
    addImage: (image: PickedImage) => setNext(({ images }) => ({ images: addImage(images, image) })),
    removeImage: (uri: string) =>
      setNext(({ images }) => ({ images: images.filter((image) => image.uri !== uri) })),
    dropChange() {
      if (!edited) return;
      setUnsent(changePlace(edited.id));
      setChange(edited.id);
    },

    /** Answers false when it didn't arrive: then it is in the field again. */
    send: (deliver: Deliver, answered?: ChatMessageItem): Promise<boolean> =>
      edited ? sendChange(edited, deliver) : sendNext(deliver, answered),
  };
}

/** The chat may have been left before another text for a message turns out not to have arrived. */
const changePlace = (messageId: string) => `message ${messageId}`;
const getLostChange = (messageId: string) => getUnsent<{ text: string }>(changePlace(messageId))?.text;

const getImages = ({ imgUris, imgAspectRatios }: ChatMessageItem): PickedImage[] =>
  imgUris.map((uri, place) => ({ uri, aspectRatio: imgAspectRatios[place] || 1 }));
