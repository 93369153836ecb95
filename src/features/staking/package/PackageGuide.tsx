import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { usePersistedAtom } from '@/state/persistedAtom';
import { getSessionsByPackageId } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import type { PackageTabKey } from './StakingPackageTabs';
import { TodoGuide } from './TodoGuide';

interface PackageGuideProps {
  pkg: StakingPackage;
  onTabChange: (key: PackageTabKey) => void;
}

/** Leads a new seller from the package to the report. */
export function PackageGuide({ pkg, onTabChange }: PackageGuideProps) {
  const { navigate } = useHomeNavigation();
  const [{ shared }, setShareStep] = usePersistedAtom(`share-step-${pkg.id}`, { shared: false });
  const hasSessions = useAppSelector((state) => getSessionsByPackageId(state, pkg.id).length > 0);
  const hasStakers = pkg.stakers.length > 0;
  const markShared = () => setShareStep({ shared: true });
  return (
    <TodoGuide
      id={pkg.id}
      title={t('Staking.getStartedTitle')}
      steps={[
        {
          title: t('Staking.createStakingPackageTodo'),
          completed: true,
          description: t('Staking.createStakingPackageDescription'),
          CTA: { text: t('Staking.createStakingPackageCTA') },
        },
        {
          title: 'Share on social media',
          completed: shared,
          description: 'Share an overview of your package with potential buyers.',
          onSkip: markShared,
          CTA: {
            text: t('Common.share'),
            onPress: () => {
              markShared();
              navigate('SharePackage', { pkgId: pkg.id });
            },
          },
        },
        {
          title: 'Add or invite stakers',
          completed: hasStakers,
          description:
            'By adding your stakers, they can follow along and get a profit/loss report afterwards.',
          CTA: { text: t('Staking.addStakersCTA'), onPress: () => onTabChange('stakers') },
        },
        {
          title: t('Staking.trackYourSessionsTodo'),
          completed: hasSessions,
          description: t('Staking.trackYourSessionsDescription'),
          CTA: {
            text: t('Staking.trackYourSessionsCTA'),
            disabled: !hasStakers,
            onPress: () => onTabChange('sessions'),
          },
        },
        {
          title: t('Staking.generateStakingReportTodo'),
          completed: Boolean(pkg.hasGeneratedReport),
          description: t('Staking.generateStakingReportDescription'),
          CTA: {
            text: t('Staking.generateStakingReportCTA'),
            disabled: !hasStakers || !hasSessions,
            onPress: () => onTabChange('report'),
          },
        },
      ]}
    />
  );
}
