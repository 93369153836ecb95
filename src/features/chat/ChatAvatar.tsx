import { StyleSheet, View } from 'react-native';
import { AvatarCircle } from '@/ui/avatar';

interface ChatAvatarProps {
  avatarUrls?: readonly string[];
  size?: number;
}

/** Who takes part in a conversation: one picture, or the first two of them. */
export function ChatAvatar({ avatarUrls = [], size = 44 }: ChatAvatarProps) {
  const [first, second] = avatarUrls;
  if (avatarUrls.length < 2) return <AvatarCircle url={first} size={size} />;
  return (
    <View style={{ width: size, height: size }}>
      <AvatarCircle url={first} size={0.7 * size} />
      <AvatarCircle url={second} size={0.7 * size} style={styles.second} />
    </View>
  );
}

const styles = StyleSheet.create({ second: { position: 'absolute', right: 0, bottom: 0 } });
