/** What a push message carries, and a message of the inbox. */
export interface NotificationPayload {
  type?: string;
  id?: string;
  message?: string | null;
  sessionId?: string | null;
  targetId?: string | null;
  commentTargetId?: string | null;
  packageId?: string | null;
  postId?: string | null;
  followerHandle?: string | null;
  chatId?: string;
  threadId?: string;
}

/** These would end a link's segment, or be read as an escape. */
const escaped = (text: string) => text.replace(/[%/?#]/g, encodeURIComponent);
/** A link ends before the first value that a message lacks; without its first one it leads nowhere. */
function link(page: string, ...values: (string | null | undefined)[]) {
  const end = values.findIndex((value) => !value);
  const known = end < 0 ? values : values.slice(0, end);
  return known.length ? ['stackory:/', page, ...known.map((value) => escaped(value!))].join('/') : undefined;
}

const links: Record<string, (payload: NotificationPayload) => string | undefined> = {
  NEW_COMMENT: ({ sessionId, targetId }) => link('publicsession', sessionId, 'comments', targetId),
  NEW_POST_COMMENT: ({ sessionId, targetId }) => link('publicsession', sessionId, 'comments', targetId),
  NEW_COMMENT_LIKE: ({ sessionId, commentTargetId }) =>
    link('publicsession', sessionId, 'comments', commentTargetId),
  NEW_POST_LIKE: ({ sessionId, targetId }) => link('publicsession', sessionId, 'comments', targetId),
  ADDED_TO_PACKAGE: ({ packageId }) => link('purchasedpackage', packageId),
  NEW_STAKING_REPORT: ({ packageId }) => link('purchasedpackage', packageId, 'report'),
  NEW_PURCHASE_REQUEST: ({ packageId }) => link('package', packageId, 'stakers'),
  PURCHASE_REQUEST_WITHDRAWN: ({ packageId }) => link('package', packageId, 'stakers'),
  PURCHASE_REQUEST_RESPONSE: ({ packageId, message }) =>
    message?.includes('accepted') ? link('purchasedpackage', packageId) : undefined,
  NEW_SALE_OFFER: ({ packageId }) => link('publicpackage', packageId),
  SALE_OFFER_WITHDRAWN: ({ packageId }) => link('publicpackage', packageId),
  SALE_OFFER_RESPONSE: ({ packageId }) => link('package', packageId, 'stakers'),
};

const aboutPosts = [
  'NEW_INDEPENDENT_POST',
  'NEW_INDEPENDENT_POST_COMMENT_LIKE',
  'NEW_INDEPENDENT_POST_LIKE',
  'NEW_INDEPENDENT_POST_COMMENT',
];

/** Where a message leads, if anywhere. */
export function getDeeplinkForMessage(payload: NotificationPayload): string | undefined {
  const { type = '', postId, followerHandle, sessionId, chatId } = payload;
  if (Object.hasOwn(links, type)) return links[type]!(payload);
  if (postId && aboutPosts.includes(type)) return link('feed', JSON.stringify({ postId }));
  if (followerHandle) return link('publicprofile', followerHandle);
  if (sessionId) return link('publicsession', sessionId);
  if (chatId) return link('chats', chatId);
}
