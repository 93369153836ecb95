import { useState } from 'react';
import type { PickedImage } from '@/ui/forms';
import type { ChatMessageItem, OutgoingMessage } from '../types';
import { addImage, afterSending, type Draft, emptyField, takeBack } from './draft';

type Deliver = (message: OutgoingMessage) => Promise<boolean>;

/** What is being written: the next message, or another text for a sent one, meanwhile the next one waits. */
export function useDraft(edited?: ChatMessageItem) {
  const [field, setField] = useState(emptyField);
  /** New texts of sent messages by their id, until they have arrived. */
  const [changes, setChanges] = useState<Readonly<Record<string, string | undefined>>>({});

  const setNext = (change: (draft: Draft) => Partial<Draft>) =>
    setField((current) => ({ ...current, draft: { ...current.draft, ...change(current.draft) } }));
  const setChange = (id: string, text?: string) => setChanges((all) => ({ ...all, [id]: text }));

  const draft: Draft = edited
    ? { text: changes[edited.id] ?? edited.message, images: getImages(edited) }
    : field.draft;
  const { text, images, hand, stakingPackage } = draft;
  const hasCard = Boolean(hand || stakingPackage || edited?.handBlurb || edited?.stakingPackageBlurb);
  const isEmpty = !text.trim() && images.length === 0 && !hasCard;

  return {
    draft,
    setText: (text: string) => (edited ? setChange(edited.id, text) : setNext(() => ({ text }))),
    attach: (card: Pick<Draft, 'hand' | 'stakingPackage'>) => setNext(() => card),
    addImage: (image: PickedImage) => setNext(({ images }) => ({ images: addImage(images, image) })),
    removeImage: (uri: string) =>
      setNext(({ images }) => ({ images: images.filter((image) => image.uri !== uri) })),
    dropChange: () => edited && setChange(edited.id),

    /** Empties the field. What doesn't arrive comes back; then it answers false. */
    async send(deliver: Deliver): Promise<boolean> {
      if (edited) setChange(edited.id, isEmpty ? '' : text);
      else setField(afterSending);
      if (isEmpty) return true;

      const trimmed = text.trim();
      const hasArrived = await deliver({
        text: trimmed,
        images,
        handId: hand?.id,
        stakingPackageId: stakingPackage?.id,
      }).catch(() => false);
      if (!edited && !hasArrived) setField((current) => takeBack(current, { ...draft, text: trimmed }));
      // It may be changed once more already.
      if (edited && hasArrived)
        setChanges((all) => (all[edited.id] === text ? { ...all, [edited.id]: undefined } : all));
      return hasArrived;
    },
  };
}

const getImages = ({ imgUris, imgAspectRatios }: ChatMessageItem): PickedImage[] =>
  imgUris.map((uri, place) => ({ uri, aspectRatio: imgAspectRatios[place] || 1 }));
