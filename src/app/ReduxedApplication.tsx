import { NavigationContainer, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { ReachableRoutes } from '@/navigation';
import { hideSplash } from '@/platform/host';
import { useI18n } from '@/state/useI18n';
import { ModalProviders } from '@/ui/modals';
import { ForceUpdateScreen } from './ForceUpdateScreen';
import { Navigator } from './RootNavigator';
import { useDeeplinkingConfig } from './useDeeplinkingConfig';
import { useNavigationTheme } from './useNavigationTheme';

interface Props {
  navigationRef: NavigationContainerRefWithCurrent<ReachableRoutes>;
}

/** The app but for the chats. */
export function ReduxedApplication({ navigationRef }: Props) {
  useI18n();
  const { linking, onReady } = useDeeplinkingConfig();
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={useNavigationTheme()}
      linking={linking}
      documentTitle={{ enabled: false }}
      navigationInChildEnabled
      onReady={() => {
        hideSplash();
        void onReady();
      }}
    >
      <ForceUpdateScreen>
        <ModalProviders>
          <Navigator />
        </ModalProviders>
      </ForceUpdateScreen>
    </NavigationContainer>
  );
}
