/*
 * Draws the form in which a staking package is filled in. Texts, resulting values and errors live
 * in the form state that the caller passes in, and the fields write to it through bind.
 * Tournaments and the description are written on other screens: each gets a callback by navigation
 * that brings the result back into the same state, which then draws the form anew. Nothing is
 * stored here, as saving is left to onSave.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { PackageTournament } from '@/domain/staking';
import { t } from '@/i18n';
import { usePick, useStakingPackageStackNavigation } from '@/navigation';
import { Button, Touchable } from '@/ui/buttons';
import { FieldRow, FormScreen, NumberRow, SwitchRow } from '@/ui/forms';
import { CardColumn } from '@/ui/misc';
import { SettingsGroupTitle, SettingsSection } from '@/ui/rows';
import { ErrorText, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { TournamentCard } from '@/views/package';
import type { PackageFormState } from './usePackageForm';

interface PackageFormProps {
  title: string;
  /**
   * Owned by the caller, who needs its values when onSave comes without arguments.
   */
  form: PackageFormState;
  saveText: string;
  isSaving?: boolean;
  onSave: () => void;
}

export function PackageForm({ title, form, saveText, isSaving, onSave }: PackageFormProps) {
  const styles = useStyles();
  const { bind, isSimple, percentageError, currencyError } = form;
  const { tournaments } = form.values;
  // Blocks adding as well as saving, but not removing. That is the way out of mixed currencies:
  // once the only USD tournament among those in EUR is deleted, the error goes and both buttons
  // work again.
  const isInvalid = Boolean(percentageError || currencyError);
  const openTournamentForm = useTournamentForm(form);
  return (
    <FormScreen name="CreatePackageScreen" title={title}>
      <SettingsSection title={t('Staking.packageInfo')}>
        <FieldRow
          autoFocus
          caption={t('Staking.packageName')}
          placeholder="e.g. Vegas Summer 2025"
          {...bind('name')}
          value={form.fields.name ?? ''}
        />
        {isSimple && (
          <NumberRow
            caption="Percentage of action for sale"
            placeholder="e.g. 50%"
            {...bind('percentage')}
            errorMessage={percentageError}
          />
        )}
        <SwitchRow
          label="Show on profile"
          details="Results and stakers are never shown, but users can request a stake"
          {...bind('showOnProfile')}
          isLast
        />
      </SettingsSection>
      <Description {...bind('description')} />
      <Tournaments tournaments={tournaments} onRemove={form.removeTournament} />
      <View style={styles.buttons}>
        <Button
          type={tournaments.length ? 'secondary' : 'primary'}
          text={t('Staking.addTournament')}
          disabled={isInvalid}
          onPress={openTournamentForm}
        />
        <ErrorText small>{currencyError}</ErrorText>
        {tournaments.length > 0 && (
          <Button text={saveText} loading={isSaving} disabled={isInvalid} onPress={onSave} />
        )}
      </View>
    </FormScreen>
  );
}

interface TournamentsProps {
  tournaments: PackageTournament[];
  /**
   * The comparison below leaves this function out, though it is a new one on each render. The one
   * that is kept still knows the right removed ids, because a change to these makes usePackageForm
   * build a new tournaments array, and with it comes the new function.
   */
  onRemove: (tournament: PackageTournament) => void;
}

/** Is drawn anew with other tournaments only, not with each letter that is typed above. */
const Tournaments = memo(
  function Tournaments({ tournaments, onRemove }: TournamentsProps) {
    const styles = useStyles();
    // Hooks have to run on each render, so useStyles is called before this return.
    if (!tournaments.length) return null;
    return (
      <View style={styles.tournaments}>
        <SettingsGroupTitle>Tournaments</SettingsGroupTitle>
        <View style={styles.list}>
          <CardColumn>
            {tournaments.map((tournament) => (
              <TournamentCard
                key={tournament.id}
                whiteBackground
                tournament={tournament}
                onDelete={() => onRemove(tournament)}
              />
            ))}
          </CardColumn>
        </View>
      </View>
    );
  },
  (before, now) => before.tournaments === now.tournaments,
);

/** The way to one more tournament, which begins where the last one ended. */
function useTournamentForm({ values, fields, addTournament }: PackageFormState) {
  const { navigate } = useStakingPackageStackNavigation();
  const pick = usePick();
  const { tournaments, type, currency } = values;
  // Stored tournaments come before added ones, so this is the newest that has not been removed.
  // With an empty list it is undefined, and then currency, markup, percentage and day are passed
  // on as undefined too.
  const last = tournaments.at(-1);
  // The festival comes from the fields and not from the last tournament, as addTournament sets it
  // anew each time. Tournaments without a reference drop out of the list: "a", undefined and "b"
  // become ["a", "b"].
  return () =>
    navigate('CreatePackageTournament', {
      onCreate: pick(addTournament),
      packageType: type,
      currency: last && currency,
      markup: last?.markup,
      percentage: last?.maxPercentageSold,
      previousStopId: fields.stopId,
      previousTournamentEpoch: last?.start,
      addedTournamentReferences: tournaments.flatMap(({ tournamentReference }) => tournamentReference || []),
    });
}

const example =
  "e.g. I'm a professional poker player since 2018 and I'm looking for stakers for the upcoming summer.";

function Description({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const styles = useStyles();
  const { navigate } = useStakingPackageStackNavigation();
  const title = 'Extra information';
  // The note starts with the text as it is at the press. What comes back through onChange goes
  // into the form's state and is stored with the rest of the package.
  const write = () =>
    navigate('NoteScreen', {
      title,
      note: value,
      placeholder: `${example}\n\nYou can also add public contact/payment details here.`,
      hideMenu: true,
      hideClockButton: true,
      onChange,
    });
  // An empty description shows the example in the placeholder colour. The spoken label follows the
  // same choice, for instance "Extra information: Six events".
  return (
    <SettingsSection title={title}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`${title}: ${value || example}`}
        activeOpacity={0.7}
        onPress={write}
        style={styles.description}
      >
        <Text color={value ? undefined : 'general.placeholderColorLight'}>{value || example}</Text>
      </Touchable>
    </SettingsSection>
  );
}

const useStyles = makeStyles(() => ({
  tournaments: { width: '100%', marginBottom: 24 },
  list: { gap: 10 },
  buttons: { width: '100%', gap: 12 },
  description: { padding: 14 },
}));
