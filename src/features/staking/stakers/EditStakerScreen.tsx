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
import { describePriceChange } from '../describePrices';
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
  const { bind, payment, save, isSaving, errors, others, isLinked } = useStakerForm(pkg, staker);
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
        <SwitchRow label={t('Staking.hasPaid')} {...payment} />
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
  const form = useFields(stored);
  const { fields, bind } = form;
  const [isChecked, setIsChecked] = useState(false);

  const isLinked = Boolean(staker?.userId);
  const others = staker ? removeStakerFromPkg(pkg, staker.id) : pkg;
  // A third of a package stays one until another share is typed.
  const isShareKept = staker !== undefined && fields.percentage === stored.percentage;
  const share = isShareKept ? staker.percentageBought : Number.parseFloat(fields.percentage) / 100;
  const markup = fields.markup ? Number.parseFloat(fields.markup) : undefined;

  const nameError = isLinked || fields.name.trim() ? undefined : 'Please enter a name.';
  const percentageError = getIntegerError(fields.percentage);
  const markupError =
    getOptionalIntegerError(fields.markup) ?? (markup && markup < 0 ? getIntegerError('') : undefined);
  // Where too much was sold, any share may become smaller.
  const isLowered = staker !== undefined && share > 0 && share < staker.percentageBought;
  const isShareTooLarge =
    fields.percentage !== '' && !isShareKept && !isLowered && !isShareAvailable(others, share);

  const areNumbers = !percentageError && !markupError;
  const payment = usePayment(form, pkg, staker, areNumbers ? { percentageBought: share, markup } : undefined);

  const error = nameError ?? percentageError ?? markupError ?? (isShareTooLarge ? '' : undefined);
  const save = useSaveOnce(
    () => {
      if (error !== undefined) return error;
      const time = sources.now();
      const changes = {
        name: fields.name,
        percentageBought: share,
        markup,
        hasPaid: payment.value ? time : undefined,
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
    payment,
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

interface Payment {
  hasPaid: boolean;
  percentage: string;
  markup: string;
}

/**
 * The mark for a payment. It goes off where the share becomes dearer than what was paid, until the player says again
 * that it was: that holds for what they type, but not for what another phone changes meanwhile.
 */
function usePayment(
  { fields, changed, bind }: ReturnType<typeof useFields<Payment>>,
  pkg: StakingPackage,
  staker: Staker | undefined,
  share: Pick<Staker, 'percentageBought' | 'markup'> | undefined,
) {
  /** With the prices that the player was told last. */
  const [known, setKnown] = useState(pkg);
  const getChange = () => {
    if (!share || !fields.hasPaid) return undefined;
    if (changed.hasPaid === undefined)
      return getPriceChange({ pkg, edited: pkg, share, shareBefore: staker });
    const { percentageBought, markup } = known.stakers.find(({ id }) => id === staker?.id) ?? share;
    const shareBefore = {
      percentageBought: changed.percentage === undefined ? percentageBought : share.percentageBought,
      markup: changed.markup === undefined ? markup : share.markup,
    };
    return getPriceChange({ pkg: known, edited: pkg, share, shareBefore });
  };
  const change = getChange();
  return {
    value: fields.hasPaid && !change?.missing,
    onChange: (hasPaid: boolean) => {
      // What has become dearer is told by then.
      if (fields.hasPaid) setKnown(pkg);
      bind('hasPaid').onChange(hasPaid);
    },
    details: change ? describePriceChange(change, true, pkg.currency) : t('Staking.hasPaidDescription'),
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
