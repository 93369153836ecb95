/*
 * Shows the buttons of the kit by type, width, text length and state. One counter ties much of the
 * page together: many of the buttons raise it, and the text inside the SafeTouchable at the end
 * shows it. The haptic buttons call their effects directly and leave the number alone.
 */
import { useState } from 'react';
import {
  Button,
  ButtonRow,
  type ButtonType,
  FilterButton,
  hapticFail,
  hapticSoft,
  hapticSuccess,
  SafeTouchable,
  ShortcutButton,
} from '@/ui/buttons';
import { CameraIcon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/**
 * The annotation refuses a name that isn't a ButtonType, but it doesn't notice one that is
 * missing: a new type must be added here by hand to be shown. Each name is also the key and the
 * title of its specimen, so it may stand here only once.
 */
const types: ButtonType[] = ['primary', 'secondary', 'secondaryLight', 'cancel', 'danger', 'destructive'];

export function ButtonsPage() {
  const [presses, setPresses] = useState(0);
  // Adds to the latest number and not to the one of this render, so two presses before the next
  // render count as two.
  const count = () => setPresses((all) => all + 1);
  // The disabled and the loading buttons get the handler too: a press that came through would show
  // in the number. The buttons in the ButtonRow and those with flexText or a background of their
  // own have no handler, so pressing them changes nothing.
  return (
    <>
      {types.map((type) => (
        <Specimen key={type} title={type}>
          <Button type={type} text="Start session" onPress={count} />
          <Button type={type} text="Start session" iconName="Start" onPress={count} />
          <Button type={type} text="Start session" iconName="Start" iconRight disabled onPress={count} />
        </Specimen>
      ))}
      <Specimen title="loading, with the red dot">
        <Button text="Save" loading onPress={count} />
        <Button text="Inbox" type="secondary" showRedDot onPress={count} />
      </Specimen>
      <Specimen title="small, as wide as its content">
        <Row leftAlign style={{ gap: 8 }}>
          <Button small noFullWidth text="Follow" Icon={CameraIcon} onPress={count} />
          <Button small noFullWidth type="secondaryLight" text="Share" iconName="Share" onPress={count} />
        </Row>
      </Specimen>
      <Specimen title="label over the free width, left; own background">
        <Button type="secondary" text="All bankrolls" flexText textAlign="left" iconName="Sort" iconRight />
        <Button text="Discord" style={{ backgroundColor: '#5865F2' }} />
      </Specimen>
      <Specimen title="long texts">
        <Button text="Add this tournament to my schedule and to the package of March" onPress={count} />
        <ButtonRow>
          <Button type="cancel" text="Zurück zur laufenden Sitzung" />
          <Button type="destructive" text="Sitzung endgültig löschen" />
        </ButtonRow>
      </Specimen>
      <Specimen title="ShortcutButton">
        <Row leftAlign style={{ gap: 8 }}>
          <ShortcutButton withoutFlex onPress={count}>
            Undo
          </ShortcutButton>
          <ShortcutButton onPress={count}>Skip to Flop →</ShortcutButton>
          <ShortcutButton disabled onPress={count}>
            Add Note
          </ShortcutButton>
        </Row>
      </Specimen>
      <Specimen title="FilterButton">
        <Row leftAlign style={{ gap: 16 }}>
          <FilterButton isFiltering={false} onPress={count} />
          <FilterButton isFiltering onPress={count} />
        </Row>
      </Specimen>
      <Specimen title="SafeTouchable">
        <SafeTouchable onPress={count}>
          <Text accessibilityLiveRegion="polite">{`Presses: ${presses}`}</Text>
        </SafeTouchable>
      </Specimen>
      <Specimen title="haptics">
        <Row leftAlign style={{ gap: 8 }}>
          <Button small noFullWidth type="secondary" text="Soft" onPress={hapticSoft} />
          <Button small noFullWidth type="secondary" text="Success" onPress={hapticSuccess} />
          <Button small noFullWidth type="secondary" text="Fail" onPress={hapticFail} />
        </Row>
      </Specimen>
    </>
  );
}
