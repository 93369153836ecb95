import { t } from '@/i18n';

export function getFollowButtonCopy(user: { isFollowedByMe: boolean; isFollowingMe: boolean }): string {
  if (user.isFollowedByMe) return t('Social.unfollow');
  return t(user.isFollowingMe ? 'Social.followBack' : 'Social.follow');
}
