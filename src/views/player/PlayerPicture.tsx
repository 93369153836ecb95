import type { Player } from '@/domain/player/types';
import { Avatar } from '@/ui/avatar';
import { playerAvatarImages } from '@/ui/avatar/playerAvatarImages';
import { Image } from '@/ui/icons';

interface PlayerPictureProps {
  player: Player | undefined;
  size: number;
  /** A new one is on its way. */
  loading?: boolean;
}

/** An opponent's own picture, or one of those that the app brings along, so that it needs no network. */
export function PlayerPicture({ player, size, loading }: PlayerPictureProps) {
  const avatar = player?.avatar ?? '';
  const isOwn = avatar.includes(':');
  if (isOwn || loading) {
    return <Avatar url={avatar} size={size} withoutProfileFallback withoutMargin loading={loading} />;
  }
  return (
    <Image
      source={playerAvatarImages[avatar] ?? playerAvatarImages[1]}
      contentFit="cover"
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  );
}
