import type { ReactNode } from 'react';
import { ShareImageProvider } from '@/ui/share-image';
import { ReactionPickerContentContext, ReactionPickerProvider } from '@/views/post/ReactionPicker';
import {
  FollowerPickerContext,
  SessionPermissionModalProvider,
  SessionWonModalProvider,
} from '@/views/session';
import { useRest } from './useRest';

/** The sheets with which players share what they have, and react to what others share. */
export function SharingProviders({ children }: { children: ReactNode }) {
  const rest = useRest();
  return (
    <ShareImageProvider>
      <ReactionPickerContentContext value={rest?.ReactionPickerContent}>
        <ReactionPickerProvider>
          <FollowerPickerContext value={rest?.FollowerPicker}>
            <SessionPermissionModalProvider>
              <SessionWonModalProvider>{children}</SessionWonModalProvider>
            </SessionPermissionModalProvider>
          </FollowerPickerContext>
        </ReactionPickerProvider>
      </ReactionPickerContentContext>
    </ShareImageProvider>
  );
}
