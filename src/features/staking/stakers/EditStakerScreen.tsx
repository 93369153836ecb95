import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPercentage } from '@/domain/money';
import { getIntegerError, getOptionalIntegerError } from '@/domain/session';
import { sources } from '@/domain/sources';
import {
  addStakerToPkg,
  createStaker,
  getPercentageSold,
  getPriceChange,
  isShareAvailable,
  removeStakerFromPkg,
  type Staker,
  type StakingPackage,
  updateStakerInPkg,
} from '@/domain/staking';
import { getNameForUser } from '@/domain/text';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { changePackage } from '@/state/packages';
import { useAppDispatch } from '@/state/store';
import { Button, hapticFail } from '@/ui/buttons';
import { SmallError } from '@/ui/cards';
import { FieldRow, FormBar, FormScreen, NumberRow, SwitchRow, useFields, useSaveOnce } from '@/ui/forms';
import { ChatCircleIcon, TrashIcon } from '@/ui/icons';
import { useLastKnown } from '@/ui/misc';
import { useActionSheet } from '@/ui/modals';
import { SettingsSection } from '@/ui/rows';
import { useOpenChatWith } from '@/views/user';
import { MarkupRow } from '../rows';
import { useCaughtUp } from '../useCaughtUp';
import { useCloseWhenGone } from '../useCloseWhenGone';
import { useOwnPackage } from '../useOwnPackage';
import { PersonRow } from './PersonRow';
import { useStakerProfile } from './useStakerProfile';

/** A staker of one of the player's packages, or a new one who doesn't use the app. */
export function EditStakerScreen({ route }: ScreenProps<'EditStaker'>) {
  const { pkgId, stakerId } = route.params;
  const pkg = useOwnPackage(pkgId);
  const found = pkg?.stakers.find(({ id }) => id === stakerId);
  useCloseWhenGone(pkg !== undefined && stakerId !== undefined && !found);
  const staker = useLastKnown(found);
  return pkg && (staker || !stakerId) ? <StakerForm pkg={pkg} staker={staker} /> : null;
}

function StakerForm({ pkg, staker }: { pkg: StakingPackage; staker?: Staker }) {
  const { bind, hasPaid, save, isSaving, errors, others, isLinked } = useStakerForm(pkg, staker);
  const showOptions = useOptions(pkg.id, staker?.id);
  return (
    <FormScreen
      name="EditStakerScreen"
      title={t(staker ? 'Staking.editStakerTitle' : 'Staking.newStakerTitle')}
      onMorePress={staker && showOptions}
      bar={
        <FormBar>
          <Button text={t('Common.save')} loading={isSaving} onPress={save} />
        </FormBar>
      }
    >
      {isLinked && staker && <LinkedUser staker={staker} />}
      <SettingsSection
        hint={
          isLinked
            ? undefined
            : 'This markup overrides your package markup, use it for discounts or adjustments.'
        }
      >
        {!isLinked && (
          <FieldRow
            caption={t('Staking.nameOfStaker')}
            placeholder={t('Staking.nameOfStakerPlaceholder')}
            errorMessage={errors.name}
            {...bind('name')}
          />
        )}
        <NumberRow
          caption={t('Staking.stakePercentage')}
          placeholder={t('Staking.stakePercentagePlaceholder')}
          errorMessage={errors.percentage}
          {...bind('percentage')}
        />
        <MarkupRow
          isLast
          caption={t('Staking.markupOverride')}
          placeholder={t('Staking.markupPlaceholder')}
          errorMessage={errors.markup}
          {...bind('markup')}
        />
      </SettingsSection>
      <SettingsSection hint={t('Staking.paidHint')}>
        <SwitchRow
          label={t('Staking.hasPaid')}
          details={t('Staking.hasPaidDescription')}
          {...bind('hasPaid')}
          value={hasPaid}
        />
        <SwitchRow
          isLast
          label={t('Staking.hasBeenPaid')}
          details={t('Staking.hasBeenPaidDescription')}
          {...bind('beenPaid')}
        />
      </SettingsSection>
      <SmallError
        largeIcon
        text={
          errors.isShareTooLarge &&
          `Percentage needs to be higher than 0.00% and when combined with existing stakers (${formatPercentage(others)}) must not exceed ${formatPercentage(pkg.maxPercentageSold)}`
        }
      />
    </FormScreen>
  );
}

function LinkedUser({ staker }: { staker: Staker }) {
  const profile = useStakerProfile(staker);
  return (
    profile && (
      <SettingsSection>
        <View style={styles.user}>
          <PersonRow person={profile} />
          <MessageButton user={profile} />
        </View>
      </SettingsSection>
    )
  );
}

function MessageButton({ user }: { user: NonNullable<ReturnType<typeof useStakerProfile>> }) {
  const openChat = useOpenChatWith(user);
  return (
    <Button
      type="secondary"
      text={`Message ${getNameForUser(user) || user.handle}`}
      Icon={ChatCircleIcon}
      onPress={openChat}
    />
  );
}

function useStakerForm(pkg: StakingPackage, staker: Staker | undefined) {
  const dispatch = useAppDispatch();
  const stored = {
    name: staker?.name ?? '',
    percentage: staker ? (staker.percentageBought * 100).toFixed(2) : '',
    markup: staker?.markup === undefined ? '' : String(staker.markup),
    hasPaid: Boolean(staker?.hasPaid),
    beenPaid: Boolean(staker?.beenPaid),
  };
  const { fields, changed, bind } = useFields(stored);
  const [isChecked, setIsChecked] = useState(false);
  const [atOpening] = useState(pkg);

  const isLinked = Boolean(staker?.userId);
  const others = staker ? removeStakerFromPkg(pkg, staker.id) : pkg;
  // A third of a package stays one until another share is typed.
  const isShareKept = staker !== undefined && fields.percentage === stored.percentage;
  const share = isShareKept ? staker.percentageBought : Number.parseFloat(fields.percentage) / 100;
  const markup = fields.markup ? Number.parseFloat(fields.markup) : undefined;

  // Who has paid for a smaller share has not paid for this one, unless the player says so.
  const isRaised =
    staker?.hasPaid &&
    changed.hasPaid === undefined &&
    getPriceChange({ pkg, edited: pkg, share: { percentageBought: share, markup }, shareBefore: staker })
      ?.missing;
  const hasPaid = fields.hasPaid && !isRaised;

  const nameError = isLinked || fields.name.trim() ? undefined : 'Please enter a name.';
  const percentageError = getIntegerError(fields.percentage);
  const markupError =
    getOptionalIntegerError(fields.markup) ?? (markup && markup < 0 ? getIntegerError('') : undefined);
  // Where too much was sold, any share may become smaller.
  const isLowered = staker !== undefined && share > 0 && share < staker.percentageBought;
  const isShareTooLarge =
    fields.percentage !== '' && !isShareKept && !isLowered && !isShareAvailable(others, share);

  const error = nameError ?? percentageError ?? markupError ?? (isShareTooLarge ? '' : undefined);
  const save = useSaveOnce(
    () => {
      if (error !== undefined) return error;
      const time = sources.now();
      // Another phone may have made the package dearer meanwhile: nobody has paid that.
      const change = getPriceChange({
        pkg: atOpening,
        edited: pkg,
        share: { percentageBought: share, markup },
      });
      const isDearer = !stored.hasPaid && change?.missing;
      const changes = {
        name: fields.name,
        percentageBought: share,
        markup,
        hasPaid: hasPaid && !isDearer ? time : undefined,
        beenPaid: fields.beenPaid ? time : undefined,
      };
      dispatch(
        changePackage(pkg.id, (now) =>
          staker
            ? updateStakerInPkg(now, { id: staker.id, ...changes })
            : addStakerToPkg(now, createStaker(changes)),
        ),
      );
      return undefined;
    },
    {
      showError: () => {
        hapticFail();
        setIsChecked(true);
      },
    },
  );
  const saveNow = () => void save();
  const { start, isBusy } = useCaughtUp(saveNow);
  return {
    bind,
    hasPaid,
    save: error === undefined ? start : saveNow,
    isSaving: isBusy,
    isLinked,
    others: getPercentageSold(others),
    errors: {
      name: isChecked ? nameError : undefined,
      percentage: isChecked ? percentageError : undefined,
      markup: markupError,
      isShareTooLarge,
    },
  };
}

function useOptions(pkgId: string, stakerId: string | undefined) {
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const remove = () => {
    // The screen closes by itself.
    if (stakerId) dispatch(changePackage(pkgId, (now) => removeStakerFromPkg(now, stakerId)));
  };
  return () =>
    showActionSheet({
      title: t('SessionScreen.options'),
      options: [
        {
          text: t('Staking.removeFromPackage'),
          type: 'destructive',
          IconComponent: TrashIcon,
          onPress: () => remove,
        },
        { text: t('Common.cancel') },
      ],
    });
}

const styles = StyleSheet.create({ user: { gap: 12, padding: 14 } });
