/*
 * Switches between the cash game and the tournament form and passes on what fills them. A preset
 * or spoken data, be it from the route or from the tab below, goes through `fill`, which hands it
 * down as `filling` and opens the tab of its type.
 */
import { useEffect, useState } from 'react';
import type { SessionKind } from '@/domain/session';
import { startCase } from '@/domain/text';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { TabView } from '@/ui/misc';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { CreateCashgameTab } from './CreateCashgameTab';
import { CreateTournamentTab } from './CreateTournamentTab';
import type { CreateTabProps, Filling } from './useCreateForm';

export function CreateSessionScreen({ route, navigation }: ScreenProps<'CreateSession'>) {
  const { preset, voiceData, type } = route.params ?? {};
  // Kept from the first render, so later params don't change it.
  const [completed] = useState(route.params?.completed);
  const [tab, setTab] = useState<SessionKind>(preset?.type ?? voiceData?.type ?? type ?? 'Cashgame');
  const [filling, setFilling] = useState<Filling>();

  const fill = (next: Filling) => {
    setFilling(next);
    // Data without a type stays on the tab that is open.
    setTab(next.preset?.type ?? next.voiceData?.type ?? tab);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the way here brings is taken once.
  useEffect(() => {
    // Clearing the params runs this effect again. Without this return, that second run would
    // replace the filling with an empty one.
    if (!preset && !voiceData) return;
    fill({ preset, voiceData });
    navigation.setParams({ preset: undefined, voiceData: undefined });
  }, [preset, voiceData]);

  const select = (key: SessionKind) => {
    // What was spoken would be lost with the form that holds it.
    if (filling?.voiceData) return;
    // The other form gets the same props when it mounts, and would otherwise be handed the preset
    // chosen for this one.
    setFilling(undefined);
    setTab(key);
  };
  const props: CreateTabProps = { completed, filling, onFill: fill };
  return (
    <ScreenContainer wide withBackButton onClose={navigation.goBack} testID="CreateSessionScreen">
      <ScreenTitle>{t('HomeScreen.newSession')}</ScreenTitle>
      <TabView
        wide
        modalBackground
        style={{ paddingHorizontal: 12, paddingBottom: 20 }}
        tabs={[
          { key: 'Cashgame', name: startCase(t('SessionScreen.cashgame')) },
          { key: 'Tournament', name: startCase(t('SessionScreen.tournament')) },
        ]}
        selectedKey={tab}
        onSelectKey={select}
      />
      {tab === 'Cashgame' ? (
        <CreateCashgameTab {...props} />
      ) : (
        <CreateTournamentTab {...props} origin={type && route.params} />
      )}
    </ScreenContainer>
  );
}
