import { useNavigation, useRoute } from '@react-navigation/native';
import { Center } from '@/ui/layout';
import { ScreenContainer, Text } from '@/ui/text';

/** Stands in for a screen that isn't built yet. */
export function LaterScreen({ area }: { area: string }) {
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <ScreenContainer white withBackButton={navigation.canGoBack()} onClose={navigation.goBack} testID={name}>
      <Center style={{ flex: 1 }}>
        <Text bold large>
          {area}
        </Text>
      </Center>
    </ScreenContainer>
  );
}
