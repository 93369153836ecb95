import { useState } from 'react';
import { none } from '@/domain/lists';
import { getUnsent, setUnsent } from '@/state/unsent';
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
    if (isEmpty({ ...field.draft, ...change(field.draft) })) lost.leaveOnly(field.waiting);
  };
  const setChange = (id: string, text?: string) => setChanges((all) => ({ ...all, [id]: text }));

  const draft: Draft = edited
    ? { text: changes[edited.id] ?? getLostChange(edited.id) ?? edited.message, images: getImages(edited) }
    : field.draft;
  const { text, images, hand, stakingPackage } = draft;
  const hasNothing = isEmpty(draft) && !edited?.handBlurb && !edited?.stakingPackageBlurb;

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

    /** Empties the field. What doesn't arrive comes back; then it answers false. */
    async send(deliver: Deliver, answered?: ChatMessageItem): Promise<boolean> {
      if (edited) setChange(edited.id, hasNothing ? '' : text);
      else {
        setField(afterSending);
        lost.leaveOnly(field.waiting);
      }
      if (hasNothing) return true;

      const trimmed = text.trim();
      const { hasArrived, doubt } = await deliver({
        text: trimmed,
        images,
        replyingToMessage: answered,
        handId: hand?.id,
        stakingPackageId: stakingPackage?.id,
      }).catch((): Outcome => ({ hasArrived: false }));
      if (!edited && !hasArrived) lost.add({ ...draft, text: trimmed, answered, doubt });
      if (edited) setUnsent(changePlace(edited.id), hasArrived ? undefined : { text });
      // The player may be editing it once more already: that text stays.
      if (edited && hasArrived)
        setChanges((all) => (all[edited.id] === text ? { ...all, [edited.id]: undefined } : all));
      return hasArrived;
    },
  };
}

/** The chat may have been left before another text for a message turns out not to have arrived. */
const changePlace = (messageId: string) => `message ${messageId}`;
const getLostChange = (messageId: string) => getUnsent<{ text: string }>(changePlace(messageId))?.text;

const getImages = ({ imgUris, imgAspectRatios }: ChatMessageItem): PickedImage[] =>
  imgUris.map((uri, place) => ({ uri, aspectRatio: imgAspectRatios[place] || 1 }));
