import type { ReactNode } from 'react';
import { ShareImageProvider } from '@/ui/share-image';
import { ReactionPickerProvider } from '@/views/post';
import { SessionPermissionModalProvider, SessionWonModalProvider } from '@/views/session';

/** The sheets with which players share what they have, and react to what others share. */
export const SharingProviders = ({ children }: { children: ReactNode }) => (
  <ShareImageProvider>
    <ReactionPickerProvider>
      <SessionPermissionModalProvider>
        <SessionWonModalProvider>{children}</SessionWonModalProvider>
      </SessionPermissionModalProvider>
    </ReactionPickerProvider>
  </ShareImageProvider>
);
