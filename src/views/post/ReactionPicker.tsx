import { createContext, use } from 'react';
import { useModalBottomInset } from '@/ui/layout';
import { BottomSheet, createModalService, type HostProps } from '@/ui/modals';
import type { ReactionPickerContent, ReactionPickerOptions } from './ReactionPickerContent';

/** The first screen does without the list that the emoji are picked from. */
export const ReactionPickerContentContext = createContext<typeof ReactionPickerContent | undefined>(
  undefined,
);

function ReactionPicker({ options, showing, visible, hide }: HostProps<ReactionPickerOptions>) {
  const Content = use(ReactionPickerContentContext);
  const bottomInset = useModalBottomInset();
  return (
    <BottomSheet visible={visible} showing={showing} backdropOpacity={0.7} onClose={hide}>
      {Content && <Content key={showing} options={options} onClose={hide} bottomInset={bottomInset} />}
    </BottomSheet>
  );
}

/** Lets the player choose the emoji to react with. */
export const [ReactionPickerProvider, useReactionPicker] = createModalService(
  'showReactionPicker',
  ReactionPicker,
);
