import { View } from 'react-native';
import { formatMoney, writeTypedAmount } from '@/domain/money';
import { getBuyinError, getIntegerError, getOptionalIntegerError, strToNum } from '@/domain/session';
import { sources } from '@/domain/sources';
import { createPackageTournamentFromFormInput } from '@/domain/staking';
import { t } from '@/i18n';
import { type ParamsOf, type ScreenProps, usePick, useStakingPackageStackNavigation } from '@/navigation';
import { getCreateTournamentForm } from '@/state/forms';
import { useAppSelector } from '@/state/store';
import { Button, ShortcutButton } from '@/ui/buttons';
import { AmountRow, DateRow, FieldRow, FormScreen, NumberRow, useFields, useSaveOnce } from '@/ui/forms';
import { Image } from '@/ui/icons';
import { showAmount } from '@/ui/inputs';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { CurrencyItem, useGamePicker, VenueItem } from '@/views/pickers';
import { BulletsRow, MarkupRow } from '../rows';

type PickedDay = Parameters<ParamsOf<'PickFestival'>['onSelect']>[0];

/** One tournament for a package that is put together: picked from the calendar, or told by hand. */
export function CreatePackageTournamentScreen({ route }: ScreenProps<'CreatePackageTournament'>) {
  const { onCreate, packageType, previousStopId, previousTournamentEpoch, ...last } = route.params;
  const styles = useStyles();
  const navigation = useStakingPackageStackNavigation();
  const pick = usePick();
  const gamePicker = useGamePicker();
  const saved = useAppSelector(getCreateTournamentForm);
  const { fields, change, bind } = useFields(() => ({
    day: undefined as PickedDay | undefined,
    name: '',
    buyin: writeTypedAmount(saved.buyin ?? 0),
    game: saved.game,
    currency: last.currency ?? saved.currency,
    location: undefined as string | undefined,
    start: new Date(sources.now()),
    bullets: 1,
    markup: last.markup === undefined ? '' : String(last.markup),
    percentage: showAmount((last.percentage ?? 0.5) * 100),
  }));
  const { day, currency, markup, percentage } = fields;

  const isAdvanced = packageType === 'ADVANCED';
  // The calendar doesn't know every price.
  const hasPrice = Boolean(day?.buyin);
  const buyinError = hasPrice ? undefined : getBuyinError(currency, fields.buyin);
  const percentageError = isAdvanced ? getIntegerError(percentage) : undefined;
  const isInvalid = Boolean(buyinError || percentageError || getOptionalIntegerError(markup));

  const findTournament = () =>
    navigation.navigate('PickFestival', {
      previousStopId,
      previousTournamentEpoch,
      addedTournamentReferences: last.addedTournamentReferences,
      onSelect: pick((picked: PickedDay) => change({ day: picked })),
    });
  const describeByHand = ({ name, buyin, game, location, ...picked }: PickedDay) =>
    change({
      day: undefined,
      name: name ?? '',
      buyin: writeTypedAmount(buyin ?? 0),
      game: game ?? fields.game,
      currency: picked.currency ?? currency,
      location: location ?? undefined,
    });
  const add = useSaveOnce(() => {
    const tournament = createPackageTournamentFromFormInput({
      tournament: day,
      name: fields.name,
      buyinInCents: (strToNum(fields.buyin, currency) ?? 0) * 100,
      nbOfBullets: fields.bullets,
      game: fields.game,
      location: fields.location,
      currency,
      start: day ? undefined : fields.start.getTime(),
      markup: markup ? Number(markup) : undefined,
      maxPercentageSold: isAdvanced ? Number(percentage) / 100 : 1,
    });
    onCreate(tournament, day?.stop.id);
    return undefined;
  });

  const buyinRow = (
    <AmountRow caption={t('HomeScreen.buyIn')} {...bind('buyin')} currency={day?.currency ?? currency} />
  );
  const shareRows = (
    <>
      <BulletsRow caption={t('Staking.maxBulletsInTournament')} {...bind('bullets')} />
      <MarkupRow
        caption={t('Staking.markupDescriptionForTournament')}
        {...bind('markup')}
        isLast={!isAdvanced}
      />
      {isAdvanced && (
        <NumberRow
          caption="Percentage selling"
          placeholder="e.g. 50%"
          {...bind('percentage')}
          errorMessage={percentageError}
          isLast
        />
      )}
    </>
  );
  return (
    <FormScreen name="CreatePackageTournamentScreen" title={t('Staking.addTournament')}>
      {day ? (
        <>
          <TournamentPreview day={day} />
          <ShortcutButton withoutFlex style={styles.shortcut} onPress={() => describeByHand(day)}>
            Change tournament
          </ShortcutButton>
          <SettingsSection title="Tournament Info" error={buyinError}>
            {!hasPrice && buyinRow}
            {shareRows}
          </SettingsSection>
          <Button text={t('Staking.addTournament')} disabled={isInvalid} onPress={add} />
        </>
      ) : (
        <>
          <Button text="Find Tournament in Calendar" onPress={findTournament} />
          <Text small color="general.textColorLight" style={styles.or}>
            - OR -
          </Text>
          <SettingsSection title={t('Staking.customTournamentInfo')} error={buyinError}>
            <FieldRow
              caption={t('Staking.tournamentName')}
              placeholder="e.g. WSOP Main Event"
              {...bind('name')}
            />
            {buyinRow}
            <SettingsItem
              label={fields.game}
              details="Game"
              onPress={() =>
                gamePicker.show({ title: 'Select a game', onSelect: (game) => change({ game }) })
              }
            />
            <VenueItem {...bind('location')} />
            <DateRow
              caption="Starting time"
              title="Set tournament starting time"
              value={fields.start}
              onChange={(start) => change({ start })}
            />
            <CurrencyItem {...bind('currency')} disabled={last.currency !== undefined} />
            {shareRows}
          </SettingsSection>
          <Button type="secondary" text="Add Custom Tournament" disabled={isInvalid} onPress={add} />
        </>
      )}
    </FormScreen>
  );
}

function TournamentPreview({ day }: { day: PickedDay }) {
  const styles = useStyles();
  const price = formatMoney({ currency: day.currency, amount: day.buyin ?? 0 });
  return (
    <View style={styles.preview}>
      {day.stop.bannerUrl && (
        <Image source={{ uri: day.stop.bannerUrl }} contentFit="cover" style={styles.banner} />
      )}
      <View style={styles.texts}>
        <Text medium>{day.name}</Text>
        <Text small>
          {price} {day.game}
        </Text>
        <Text small color="general.textColorLight">
          {day.location}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  or: { marginVertical: 16 },
  preview: {
    width: '100%',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: theme.settings.sectionBackgroundColor,
  },
  banner: { width: '100%', height: 100 },
  texts: { gap: 4, padding: 14 },
  shortcut: {
    marginTop: 12,
    marginBottom: 24,
    backgroundColor: theme.settings.sectionBackgroundColor,
  },
}));
