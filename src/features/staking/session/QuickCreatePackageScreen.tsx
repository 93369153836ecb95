import { StackActions } from '@react-navigation/native';
import { getInitialBuyin, getOptionalIntegerError, getTitleForSession, type Session } from '@/domain/session';
import { sources } from '@/domain/sources';
import { addStakerToPkg, createPackageFromQuickFormInput, createStaker } from '@/domain/staking';
import { toDate } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { savePackage } from '@/state/packages';
import { getSessionById } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { FormScreen, NumberRow, SwitchRow, useFields, useSaveOnce } from '@/ui/forms';
import { Spinner } from '@/ui/icons';
import { SettingsSection } from '@/ui/rows';
import { BulletsRow, MarkupRow } from '../rows';
import { linkToPackage } from './linkToPackage';

/** A package of the one tournament that was already played. */
export function QuickCreatePackageScreen({ route, navigation }: ScreenProps<'QuickCreatePackage'>) {
  const session = useAppSelector((state) => getSessionById(state, route.params.sessionId));
  const dispatch = useAppDispatch();
  const { fields, bind } = useFields({ bullets: 1, markup: '', percentage: '100', isSoldOut: false });

  const save = () => {
    if (!session) return '';
    const pkg = createPackage(session, fields);
    dispatch(savePackage(pkg));
    dispatch(linkToPackage(session.id, pkg.id, pkg.tournaments[0]!.id));
  };
  const create = useSaveOnce(save, { close: () => navigation.dispatch(StackActions.popToTop()) });

  return (
    <FormScreen name="QuickCreatePackageScreen" title={t('Staking.quickCreatePackage')}>
      {session ? (
        <>
          <SettingsSection title={t('Staking.packageInfo')}>
            <BulletsRow caption={t('Staking.maxBulletsYouAreSelling')} {...bind('bullets')} />
            <MarkupRow caption={t('Staking.overallMarkup')} {...bind('markup')} />
            <NumberRow
              caption={t('Staking.percentageYouAreSelling')}
              placeholder="e.g. 50 (for 50%, default 100%)"
              {...bind('percentage')}
              isLast
            />
          </SettingsSection>
          <SettingsSection hint={t('Staking.soldOutHint')}>
            <SwitchRow
              label={t('Staking.soldOut')}
              details={t('Staking.soldOutDescription')}
              {...bind('isSoldOut')}
              isLast
            />
          </SettingsSection>
          <Button
            text={t('Staking.createPackage')}
            disabled={Boolean(getOptionalIntegerError(fields.markup))}
            onPress={create}
          />
        </>
      ) : (
        <Spinner />
      )}
    </FormScreen>
  );
}

interface Terms {
  bullets: number;
  markup: string;
  percentage: string;
  isSoldOut: boolean;
}

function createPackage(session: Session, { bullets, percentage, isSoldOut, ...terms }: Terms) {
  const share = percentage ? Number(percentage) / 100 : 1;
  const markup = terms.markup ? Number(terms.markup) : undefined;
  const pkg = createPackageFromQuickFormInput({
    name: session.mttName || getTitleForSession(session),
    buyinInCents: getInitialBuyin(session) * 100,
    nbOfBullets: bullets,
    game: session.game,
    location: session.location,
    currency: session.currency,
    markup,
    start: toDate(session.start).getTime(),
    tournamentReference: session.tournamentReference,
    tournamentStopReference: session.tournamentStopReference,
    bannerUrl: session.bannerUrl,
    isMultiDay: session.isMultiDay,
    isBounty: session.isBounty,
    tableSize: session.tableSize,
    maxPercentageSold: share,
  });
  if (!isSoldOut) return pkg;
  const hasPaid = sources.now();
  return addStakerToPkg(
    pkg,
    createStaker({ name: 'My Staker(s)', percentageBought: share, markup, hasPaid }),
  );
}
