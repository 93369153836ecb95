import { NavigationContainer, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ReachableRoutes } from '@/navigation';
import { trackScreenView } from '@/platform/analytics';
import { hideSplash, setReadingLanguage } from '@/platform/host';
import { getAppLanguage } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { ModalProviders } from '@/ui/modals';
import { ForceUpdateScreen } from './ForceUpdateScreen';
import { Navigator } from './RootNavigator';
import { SharingProviders } from './SharingProviders';
import { useDeeplinkingConfig } from './useDeeplinkingConfig';
import { useNavigationTheme } from './useNavigationTheme';
import { useRest } from './useRest';

interface Props {
  navigationRef: NavigationContainerRefWithCurrent<ReachableRoutes>;
}

/** The app but for the chats. */
export function ReduxedApplication({ navigationRef }: Props) {
  useI18n();
  const language = useAppSelector(getAppLanguage);
  useEffect(() => setReadingLanguage(language), [language]);
  const rest = useRest();
  const links = useDeeplinkingConfig();
  const lastScreen = useRef<string>(undefined);

  const onMove = () => {
    const screen = navigationRef.getCurrentRoute()?.name;
    if (screen && lastScreen.current && screen !== lastScreen.current) trackScreenView(screen);
    lastScreen.current = screen;
  };

  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        theme={useNavigationTheme()}
        {...links}
        documentTitle={{ enabled: false }}
        navigationInChildEnabled
        onStateChange={onMove}
        onReady={() => {
          hideSplash();
          onMove();
        }}
      >
        <ForceUpdateScreen>
          <ModalProviders>
            <SharingProviders>
              <Navigator />
            </SharingProviders>
          </ModalProviders>
        </ForceUpdateScreen>
      </NavigationContainer>
      {rest && <rest.AppEffects />}
    </>
  );
}
