import type { ReactNode } from 'react';
import { t } from '@/i18n';
import { type ScreenName, useHomeNavigation } from '@/navigation';
import { SafeTouchable } from '@/ui/buttons';
import { GearIcon } from '@/ui/icons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { useTheme } from '@/ui/theme';

interface ReportFrameProps {
  route: ScreenName;
  title: string;
  /** Leads to where the start of the week is set. */
  withSettings?: boolean;
  children: ReactNode;
}

export function ReportFrame({ route, title, withSettings, children }: ReportFrameProps) {
  const navigation = useHomeNavigation();
  const { textColor } = useTheme().settings;
  const openSettings = () => navigation.navigate('SettingsStack', { screen: 'StatisticsSettingsScreen' });
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={
        withSettings && (
          <SafeTouchable
            accessibilityRole="button"
            accessibilityLabel={t('Settings.title')}
            hitSlop={12}
            onPress={openSettings}
          >
            <GearIcon size={24} color={textColor} />
          </SafeTouchable>
        )
      }
      testID={route}
    >
      <ScreenTitle style={{ marginBottom: 16 }}>{title}</ScreenTitle>
      {children}
    </ScreenContainer>
  );
}
