import type { UserFragmentFragment, UserSearchResultFragmentFragment } from '@/api/operations';

/** A person as searches find them, or as their profile tells. */
export type ListedUser = UserSearchResultFragmentFragment | UserFragmentFragment;
