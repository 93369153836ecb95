/*
 * Shows the rows of a settings screen in their variants: plain rows, inputs, switches, choices, a
 * counter, buttons, compact and loading rows. The values live in local state and are lost when the
 * page unmounts. One flag is shared by controls in several sections, so a change in one shows in
 * the others, while name, stake, players and query belong to one control each. Rows that would
 * lead elsewhere get a handler without effect.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { playerAvatarImages } from '@/ui/avatar/playerAvatarImages';
import { PokerChipIcon } from '@/ui/icons';
import {
  CheckBox,
  SettingsItem,
  SettingsLoadingItem,
  SettingsSearchField,
  SettingsSection,
  Switch,
} from '@/ui/rows';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

export function SettingsPage() {
  const theme = useTheme();
  // Five controls show this flag: the two switches named Notifications, the two selectable rows
  // and the check box. 'The other one' gets the negation, so exactly one of the selectable rows is
  // on, as with radio buttons. The first switch hands over its new value, and anything but true
  // turns the flag off; the selectable rows and the check box flip it instead. The compact switch
  // has no handler, so it follows the flag without setting it.
  const [isOn, setIsOn] = useState(true);
  const [name, setName] = useState('Ann');
  // Kept as the text that was typed, not as a number. The row shows 'Needed' while this is falsy;
  // typed text, even '0', is truthy and takes the message away.
  const [stake, setStake] = useState('');
  // The row gets no value, since its label is built from this number: at 6 it reads '6 players',
  // and one press on plus makes it '7 players'.
  const [players, setPlayers] = useState(6);
  // The search field is controlled: what is typed goes out through setQuery and comes back in as
  // query. No row of the page is filtered by it.
  const [query, setQuery] = useState('');
  return (
    <View style={[styles.page, { backgroundColor: theme.settings.background }]}>
      <SettingsSection
        title="Regular rows"
        hint="A hint tells what the section is about, on two lines if it must."
      >
        <SettingsItem label="Currency" onPress={() => undefined} />
        <SettingsItem label="Venue" details="Casino am Park" iconName="Location" onPress={() => undefined} />
        <SettingsItem
          label="A label that is far too long for the width of one row of the screen"
          details="Its details may take as many lines as they need, since they explain what the row does."
          Icon={PokerChipIcon}
          iconColor={theme.colors.purple}
          onPress={() => undefined}
        />
        <SettingsItem label="Opponent" iconSrc={playerAvatarImages[9]} onPress={() => undefined} />
        <SettingsItem label="Without a chevron" disabled borderSize={0} />
      </SettingsSection>

      <SettingsSection title="Fields" error="The stake is missing">
        <SettingsItem type="input" label="Name" value={name} onValueChange={setName} />
        <SettingsItem
          type="input"
          label="Stake"
          prefix="$"
          keyboardType="decimal-pad"
          placeholder="0"
          value={stake}
          onValueChange={setStake}
          errorMessage={stake ? undefined : 'Needed'}
        />
        <SettingsItem type="input" label="Read only" value="Not to be changed" disabled />
        <SettingsItem
          type="input"
          labelInput
          prefix="@"
          placeholder="Handle"
          value=""
          details="Your public name"
        />
        <SettingsItem
          type="input"
          labelInput
          numberOfLines={3}
          placeholder="Notes"
          value={'Three lines\nfor what\nhappened'}
        />
        <SettingsItem type="password" label="Password" placeholder="Required" borderSize={0} />
      </SettingsSection>

      <SettingsSection title="Choices" backwardsCompatible>
        <SettingsItem
          type="switch"
          label="Notifications"
          value={isOn}
          onPress={(on) => setIsOn(on === true)}
        />
        <SettingsItem type="selectable" label="Checked" value={isOn} onPress={() => setIsOn(!isOn)} />
        <SettingsItem type="selectable" label="The other one" value={!isOn} onPress={() => setIsOn(!isOn)} />
        <SettingsItem
          type="counter"
          label={`${players} players`}
          onCountMin={() => setPlayers(players - 1)}
          onCountPlus={() => setPlayers(players + 1)}
        />
        <SettingsItem type="button" label="Export" onPress={() => undefined} />
        <SettingsItem
          type="button"
          subType="danger"
          label="Delete"
          borderSize={0}
          onPress={() => undefined}
        />
      </SettingsSection>

      <SettingsSection title="Compact" compact>
        <SettingsItem compact label="Currency" iconName="Cashes" onPress={() => undefined} />
        <SettingsItem compact type="switch" label="Notifications" value={isOn} borderSize={0} />
      </SettingsSection>

      <Specimen title="SettingsSearchField">
        <SettingsSearchField query={query} onQueryChange={setQuery} />
      </Specimen>
      <SettingsSection title="SettingsLoadingItem">
        <SettingsItem label="Ann" disabled />
        <SettingsLoadingItem />
      </SettingsSection>

      <Specimen title="Switch">
        <View style={styles.line}>
          <Switch value />
          <Switch value={false} />
          <Switch value disabled />
        </View>
      </Specimen>
      <Specimen title="CheckBox">
        <CheckBox checked={isOn} onPress={() => setIsOn(!isOn)}>
          <Text style={styles.text}>Austria</Text>
        </CheckBox>
      </Specimen>
    </View>
  );
}

/**
 * `page` pads and rounds the settings background, which this page paints itself, and `line` sets
 * the three switches side by side.
 */
const styles = StyleSheet.create({
  page: { width: '100%', padding: 12, borderRadius: 12 },
  text: { flex: 1 },
  line: { flexDirection: 'row', gap: 12 },
});
