import type { Session } from '@/domain/session/types';
import type { useHomeNavigation } from '@/navigation';

interface SessionActionSheetOptions {
  navigation: ReturnType<typeof useHomeNavigation>;
  showStartNewSessionLikeThis?: boolean;
  goHomeAfterDelete?: boolean;
}

/** The menu of one session. It has no options yet. */
export function useSessionActionSheet(_options: SessionActionSheetOptions) {
  return { showSessionActionSheet: (_session: Session): void => undefined, loading: false };
}
