import { type ReactElement, useState } from 'react';
import { useChatUpdateSubscriptionHandler } from '@/api/chat';
import type { BasicChatFragmentFragment as BasicChat } from '@/api/operations';
import type { Pages } from '@/api/usePages';
import { t } from '@/i18n';
import { useChatsSheet } from '@/navigation';
import { useScreenBottomInset } from '@/ui/layout';
import { PagedList, useTopOf } from '@/ui/lists';
import { AllowNotificationsBanner, ErrorBanner } from '../banners';
import { Conversation } from './Conversation';
import { ErrorState } from './states';

interface ConversationListProps {
  /** With the rows to show as its results. */
  pages: Pages<BasicChat>;
  /** A change of it begins another list. */
  name?: string;
  /** Said above the rows when they could not be brought up to date. */
  failure: string;
  emptyState: ReactElement;
  footer?: ReactElement;
  /** Asks above the list to allow notifications. */
  withNotifications?: boolean;
}

/** Conversations as they are last known, and as they change while the sheet is open. */
export function ConversationList({ pages, emptyState, ...props }: ConversationListProps) {
  useChatUpdateSubscriptionHandler({ skip: !useChatsSheet().isOpen });
  const hasFailed = useHasFailed(pages);
  const list = useTopOf<BasicChat>(props.name ?? '');
  const paddingBottom = useScreenBottomInset();
  const placeholder = hasFailed ? (
    <ErrorState title={t('Common.somethingWentWrong')} description="Please try again later." />
  ) : (
    emptyState
  );
  return (
    <>
      <ErrorBanner title={hasFailed && props.failure} />
      {props.withNotifications && (
        <AllowNotificationsBanner title="Allow notifications to receive new messages." />
      )}
      <PagedList
        ref={list}
        pages={pages}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Conversation conversation={item} />}
        onEndReachedThreshold={0.4}
        contentContainerStyle={{ paddingTop: 4, paddingBottom }}
        loadingState={placeholder}
        errorState={placeholder}
        emptyState={placeholder}
        footer={props.footer}
      />
    </>
  );
}

/** Stays as it is while another attempt runs: without a network that fails too, and the banner would blink. */
function useHasFailed({ loading, error }: Pages<unknown>): boolean {
  const [hasFailed, setHasFailed] = useState(false);
  const failsNow = Boolean(error);
  if (!loading && failsNow !== hasFailed) setHasFailed(failsNow);
  return hasFailed;
}
