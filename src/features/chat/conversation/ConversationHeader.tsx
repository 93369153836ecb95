/*
 * Shows the avatar, title and subtitle of the open chat, or a notice in their place when loading
 * drags on. The notice follows `chat.loading` with a delay, so short loads don't make the header
 * flicker.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Heading, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { ChatAvatar } from '../ChatAvatar';
import type { EnrichedChat } from '../state';

/** The header says "Connecting" only when it takes longer. */
const PATIENCE_MS = 2500;

function useIsConnecting(isLoading: boolean): boolean {
  const [isConnecting, setIsConnecting] = useState(false);
  useEffect(() => {
    // The third argument is handed to the setter when the timer fires. A load of 1 second is
    // cancelled before that and shows nothing; one of 4 seconds shows the notice at 2.5 and drops
    // it at 6.5.
    const timer = setTimeout(setIsConnecting, PATIENCE_MS, isLoading);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isConnecting;
}

/** Whom the player talks to. */
export function ConversationHeader({ chat }: { chat: EnrichedChat }) {
  const styles = useStyles();
  const isConnecting = useIsConnecting(chat.loading);
  const title = isConnecting ? 'Chat' : chat.title;
  const subtitle = isConnecting ? 'Connecting to chat...' : chat.subtitle;
  return (
    <View style={[styles.header, chat.chat?.isMuted && styles.muted]}>
      {!isConnecting && <ChatAvatar avatarUrls={chat.avatarUrls} size={32} />}
      <View style={styles.texts}>
        <Heading medium numberOfLines={1}>
          {title}
        </Heading>
        {subtitle !== '' && (
          <Text small light numberOfLines={1} color="general.textColorLight">
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * A muted chat has a bell of 20 points and a gap of 12 in the corner, hence 52 + 32 = 84.
 */
const useStyles = makeStyles(() => ({
  // Clear of the frame's buttons in both corners.
  header: {
    width: '100%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 52,
    paddingRight: 52,
    paddingVertical: 6,
  },
  muted: { paddingRight: 84 },
  texts: { flex: 1 },
}));
