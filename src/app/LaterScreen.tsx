import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { useChatsSheet } from '@/navigation';
import { Center } from '@/ui/layout';
import { ScreenContainer } from '@/ui/screens';
import { Text } from '@/ui/text';

/** Stands in for a screen that isn't built yet. */
export function LaterScreen({ area }: { area: string }) {
  const navigation = useNavigation();
  const { name } = useRoute();
  const chats = useChatsSheet();
  // A page that a link opened gets the one below it only after it was drawn.
  const canGoBack = useNavigationState(() => navigation.canGoBack());
  return (
    <ScreenContainer
      white
      withBackButton={canGoBack || chats.isOpen}
      onClose={canGoBack ? navigation.goBack : chats.close}
      testID={name}
    >
      <Center style={{ flex: 1 }}>
        <Text bold large>
          {area}
        </Text>
      </Center>
    </ScreenContainer>
  );
}
