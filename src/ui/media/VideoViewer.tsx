import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { say } from '@/i18n/phrases';
import { lockPortrait, unlockOrientation } from '@/platform/host';
import { FullScreen } from './FullScreen';

interface VideoViewerProps {
  visible: boolean;
  onClose: () => void;
  uri: string;
}

/** Plays a film from its start. */
export const VideoViewer = ({ visible, onClose, uri }: VideoViewerProps) => (
  <FullScreen visible={visible} label={say('Video')} onClose={onClose}>
    {(size) => <Film uri={uri} size={size} />}
  </FullScreen>
);

function Film({ uri, size }: { uri: string; size: { width: number; height: number } }) {
  const player = useVideoPlayer(uri);
  // In a browser a player without a view has nothing to play.
  useEffect(() => player.play(), [player]);
  useEffect(() => {
    unlockOrientation();
    return lockPortrait;
  }, []);
  return <VideoView player={player} nativeControls contentFit="contain" style={size} />;
}
