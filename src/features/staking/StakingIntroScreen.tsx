import { StyleSheet } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { usePersistedAtom } from '@/state/persistedAtom';
import { Button, ButtonRow } from '@/ui/buttons';
import { FormBar } from '@/ui/forms';
import { Icon } from '@/ui/icons';
import { useLoginConfirm } from '@/ui/modals';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { FeatureList, SectionContainer } from '@/ui/sections';
import { Text } from '@/ui/text';

const chapters = [
  {
    title: 'For Sellers (Players):',
    features: [
      { text: '**Sell action in 3 steps**: set your markup, tournament, and available shares.' },
      { text: "**Track your stakers**: know who's in, how much they bought, and payout status." },
      { text: '**Share live updates**: send real-time updates while you play to keep stakers engaged.' },
    ],
  },
  {
    title: 'For Buyers (Stakers):',
    features: [
      {
        text: '**Buy action transparently**: get detailed reports, markup calculations, and payment status.',
      },
      {
        text: '**Track your investments**: get real-time updates during play, all tracked in one place.',
      },
      { text: '**Full transparency**: clear proof of what was agreed upon and the results.' },
    ],
  },
  {
    title: "Extra's:",
    features: [
      { text: '**Stakers do not need Stackory**: they can still be sent a report afterwards.' },
      {
        text: '**Payments are handled privately** - Stackory does not process funds yet, but you can track payment status from within the app.',
        negative: true,
      },
    ],
  },
];

/** What staking is, before the home screen offers it. */
export function StakingIntroScreen() {
  const { goBack } = useHomeNavigation();
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const [, setHasSeenIt] = usePersistedAtom('hasSeenStakingOnboarding', false);

  const start = () => {
    setHasSeenIt(true);
    if (!user) showLoginConfirm({ text: t('Staking.notLoggedIn') });
    goBack();
  };
  return (
    <ScreenContainer white wide withBackButton onClose={goBack} testID="StakingIntroScreen">
      <ScreenTitle>Staking on Stackory</ScreenTitle>
      <ScreenBody contentContainerStyle={styles.body}>
        <SectionContainer style={styles.panel}>
          <Icon name="BoxDuotone" size={72} />
          <Text large medium style={styles.centred}>
            Staking Packages Explained
          </Text>
          <Text small color="general.textColorLight" style={styles.centred}>
            Stake players or sell your own action.
          </Text>
          {chapters.map(({ title, features }) => (
            <SectionContainer key={title} style={styles.chapter}>
              <Text medium>{title}</Text>
              <FeatureList features={features} />
            </SectionContainer>
          ))}
        </SectionContainer>
      </ScreenBody>
      <FormBar>
        <ButtonRow>
          <Button type="secondaryLight" text={t('Common.cancel')} onPress={goBack} />
          <Button text="Start using Staking" onPress={start} />
        </ButtonRow>
      </FormBar>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16 },
  panel: { width: '100%', alignItems: 'center', gap: 8, padding: 16 },
  centred: { textAlign: 'center' },
  chapter: { width: '100%', gap: 10, marginTop: 12 },
});
