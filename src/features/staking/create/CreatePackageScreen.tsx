import { truthy } from '@/domain/lists';
import { createPackageFromFormInput, editPackage, isOversold, type StakingPackage } from '@/domain/staking';
import { t } from '@/i18n';
import { type ScreenProps, useOpenInTab } from '@/navigation';
import { changePackage, getPackageById, savePackage } from '@/state/packages';
import { getSessions } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { useSaveOnce } from '@/ui/forms';
import { useSteadyCallback } from '@/ui/misc/useSteadyCallback';
import { useConfirm } from '@/ui/modals';
import { describePrices } from '../describePrices';
import { useCaughtUp } from '../useCaughtUp';
import { useOwnPackage } from '../useOwnPackage';
import { usePendingProposals } from '../usePendingProposals';
import { PackageForm } from './PackageForm';
import { usePackageForm } from './usePackageForm';

/** Puts a package together from tournaments, or changes one. */
export const CreatePackageScreen = ({ route: { params } }: ScreenProps<'CreatePackage'>) =>
  'pkgId' in params ? <StoredPackage pkgId={params.pkgId} /> : <NewPackage type={params.type} />;

function NewPackage({ type }: Pick<StakingPackage, 'type'>) {
  const dispatch = useAppDispatch();
  const openInTab = useOpenInTab();
  const { showConfirm } = useConfirm();
  const form = usePackageForm(type);

  const create = () => {
    const pkg = createPackageFromFormInput(form.values);
    dispatch(savePackage(pkg));
    hapticSuccess();
    openInTab('StakingPackage', { pkgId: pkg.id });
  };
  const askToCreate = () =>
    showConfirm({
      title: t('Staking.CreatePackageConfirm.title'),
      text: t('Staking.CreatePackageConfirm.text'),
      buttons: [
        { text: t('Common.cancel'), type: 'cancel' },
        { text: t('Staking.createPackage'), type: 'primary', onPress: create },
      ],
    });
  return (
    <PackageForm
      title={t('Staking.createPackageTitle')}
      form={form}
      saveText={t('Staking.createPackage')}
      onSave={askToCreate}
    />
  );
}

function StoredPackage({ pkgId }: { pkgId: string }) {
  const pkg = useOwnPackage(pkgId);
  return pkg && <EditPackage pkg={pkg} />;
}

function EditPackage({ pkg }: { pkg: StakingPackage }) {
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  const sessions = useAppSelector(getSessions);
  const isDeleted = useAppSelector((state) => !getPackageById(state, pkg.id));
  const proposals = usePendingProposals(pkg.id);
  const form = usePackageForm(pkg.type === 'ADVANCED' ? 'ADVANCED' : 'SIMPLE', pkg);
  const { maxPercentageSold, tournaments } = form.values;

  const losesSessions = sessions.some(
    ({ packageId, packageTournamentId }) =>
      packageId === pkg.id &&
      packageTournamentId &&
      !tournaments.some(({ id }) => id === packageTournamentId),
  );
  const saveOnce = useSaveOnce(() => {
    dispatch(changePackage(pkg.id, (now) => editPackage(now, form.values)));
    return undefined;
  });
  // The package may change elsewhere while a question stands.
  const save = useSteadyCallback(() => void saveOnce());
  const getWarning = useSteadyCallback(() =>
    [
      losesSessions &&
        'You have removed a tournament from the package that has sessions linked to it. If you save, the sessions will be unlinked from the package.',
      describePrices(pkg, form.values, proposals.data),
    ]
      .filter(truthy)
      .join('\n\n'),
  );
  const warn = (text: string, confirmText: string, onConfirm?: () => unknown) =>
    showConfirm({
      title: 'Warning',
      text,
      buttons: [
        { text: t('Common.cancel'), type: 'cancel' },
        { text: confirmText, type: 'primary', onPress: onConfirm },
      ],
    });
  const check: () => void = useSteadyCallback(() => {
    // With another phone: the form closes.
    if (isDeleted) return;
    if (form.isSimple && isOversold({ ...pkg, maxPercentageSold }))
      return warn(
        'You have already sold more than the new "percentage for sale". Adjust the percentage of your stakers before editing the package.',
        t('Common.gotIt'),
      );
    const warning = getWarning();
    if (warning) warn(warning, 'Save Package', () => (getWarning() === warning ? save() : check));
    else save();
  });
  const { start, isBusy } = useCaughtUp(check, () => [proposals.refetch()]);
  return (
    <PackageForm title="Edit Package" form={form} saveText="Save Package" isSaving={isBusy} onSave={start} />
  );
}
