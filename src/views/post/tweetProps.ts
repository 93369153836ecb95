import type { ReactNode } from 'react';
import type { Like } from '@/api/likes';
import type { PostFragmentFragment as Post } from '@/api/operations';
import type { PostAttribute } from './attributes';
import type { BadgeType } from './badges';
import type { TweetRoot } from './tweetRoot';

export interface TweetProps {
  root: TweetRoot;
  /** Without a handle it is the signed-in player. */
  author: {
    avatarUrl?: string | null;
    name?: string | null;
    handle?: string | null;
    isCompany?: boolean | null;
  };
  createdAt: Date;
  /** The time of day instead of the age. */
  exactTime?: boolean;
  text?: string | null;
  /** Cuts a long text short. */
  enableEllipsize?: boolean;
  mediaUrls?: readonly string[];
  /** Width by height, in the order of the media. */
  mediaAspectRatios?: readonly number[];
  /** A table as JSON text. */
  tableJson?: string | null;
  tournamentStop?: Post['tournamentStop'];
  playingDay?: Post['playingDay'];
  webLinks?: readonly { url: string; label: string | null }[];
  statistics?: readonly PostAttribute[];
  /** For the compact form only. */
  title?: string;
  subtitle?: string;
  /** Behind the badge, or behind the date in the compact form. */
  subtitles?: readonly string[];
  badgeType?: BadgeType;
  renderIcon?: () => ReactNode;
  renderCompactRightText?: () => ReactNode;
  likes?: readonly Like[];
  /** Reactions that are offered before anybody gave them. */
  suggestedLikes?: readonly string[];
  commentCount?: number;
  /** Others can like and comment. */
  isPublic?: boolean;
  /** As it stands above its own comments: reactions in one row, with a button to share it. */
  expandable?: boolean;
  compact?: boolean;
  hideSessionBanner?: boolean;
  /** What share of the session the viewer has bought. */
  showStakingInfo?: boolean;
  onEdit?: () => void;
  onRemove?: () => void;
}
