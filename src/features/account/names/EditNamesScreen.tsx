/*
 * Lets a player add, rename and delete the names of games or venues, with one screen for both. The
 * Kind passed in brings the selectors, actions and texts, so the components never ask which sort
 * they have. The screen's mode chooses between the list, the form for adding and the form for
 * renaming, and the screen holds the text that both forms edit. Names and session counts are read
 * from the store, and changes go back to it as dispatched actions.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { countEach } from '@/domain/lists';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { getSessions } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, hapticSuccess } from '@/ui/buttons';
import { ArrowRightIcon, PencilSimpleIcon, TrashIcon } from '@/ui/icons';
import { deleteOrCancel, useActionSheet, useConfirm } from '@/ui/modals';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { Rows, SettingsPage } from '@/ui/settings';
import { ErrorText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { games, type Kind, venues } from './kinds';

export const EditGamesScreen = () => <EditNamesScreen kind={games} />;
export const EditLocationsScreen = () => <EditNamesScreen kind={venues} />;

/** Tidies the names that the session forms offer. */
function EditNamesScreen({ kind }: { kind: Kind }) {
  const navigation = useHomeNavigation();
  // The name being renamed is part of the mode, so the form for renaming can't be open without
  // one. Once both plain words are ruled out in the render below, the type checker knows that
  // mode.renames exists.
  const [mode, setMode] = useState<'normal' | 'adding' | { renames: string }>('normal');
  // Going back keeps the text for the next field.
  const [text, setText] = useState('');
  // Serves the page's close control in both forms and Cancel while renaming. A text typed under
  // adding and left this way is there again when a rename is opened next.
  const leaveField = () => setMode('normal');
  // Serves a completed add or rename, and Cancel while adding. The next form then starts empty.
  const finish = () => {
    setMode('normal');
    setText('');
  };
  // What both forms have in common. onCancel is left out because the two forms cancel differently.
  const field = { kind, text, onChange: setText, onDone: finish };
  // Closing leaves the screen from the list alone; from a form it leads back to the list.
  return (
    <SettingsPage
      title={kind.getTexts().title}
      onClose={mode === 'normal' ? navigation.goBack : leaveField}
      testID={kind.testID}
    >
      {mode === 'normal' ? (
        <Names kind={kind} onAdd={() => setMode('adding')} onRename={(renames) => setMode({ renames })} />
      ) : mode === 'adding' ? (
        <Adding {...field} onCancel={finish} />
      ) : (
        <Renaming {...field} current={mode.renames} onCancel={leaveField} />
      )}
    </SettingsPage>
  );
}

/** The names in use and those stored, and how many sessions carry one. */
function useNames({ getNames, nameOf }: Kind) {
  // Drops empty names, which would make blank rows. It also means that an empty text is never
  // found among the names.
  const names = useAppSelector(getNames).filter(Boolean);
  // Sessions that carry NLHE, NLHE and PLO give 2 for NLHE and 1 for PLO. A stored name that no
  // session carries isn't in the counts and falls back to 0 below.
  const counts = countEach(useAppSelector(getSessions).map(nameOf));
  return { names, count: (name: string) => counts.get(name) ?? 0 };
}

/**
 * None and one have texts of their own; from two on, the number goes into the translation as x.
 */
const countText = (count: number) =>
  count === 0
    ? t('Settings.noSessions')
    : count === 1
      ? t('Settings.oneSession')
      : t('Settings.xSessions', { x: count });

interface NamesProps {
  kind: Kind;
  onAdd: () => void;
  onRename: (name: string) => void;
}

function Names({ kind, onAdd, onRename }: NamesProps) {
  const styles = useStyles();
  const { names, count } = useNames(kind);
  const openMenu = useNameMenu(kind, onRename);
  // none holds the title and details of a single disabled row, which stands in for the list when
  // there are no names.
  const { important, none } = kind.getTexts();
  const rows = names.map((name) => ({
    label: name,
    details: countText(count(name)),
    // Passes on the count that the row shows, so the menu's text and its rule for deleting agree
    // with what the player pressed.
    onPress: () => openMenu(name, count(name)),
  }));
  return (
    <>
      <Text small style={styles.banner}>
        <Text small bold>
          {important}
        </Text>
        : These actions are irreversible.
      </Text>
      <Rows rows={rows.length ? rows : [{ label: none[0], details: none[1], disabled: true }]} />
      <Button type="secondary" text={t('Settings.addNew')} onPress={onAdd} />
    </>
  );
}

/**
 * Calls the hooks while rendering and returns a plain function, since a press handler can't call
 * hooks itself.
 */
function useNameMenu(kind: Kind, onRename: (name: string) => void) {
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  return (name: string, count: number) => {
    const { inUse, confirmDelete } = kind.getTexts();
    // Explains why the name stays and offers no way to go on with deleting.
    const refuse = () =>
      showConfirm({ title: inUse[0], text: inUse[1], buttons: [{ text: t('Common.ok'), type: 'cancel' }] });
    // Runs from the confirmation and dispatches nothing that concerns sessions, which is why names
    // in use are kept away from it.
    const remove = () => {
      dispatch(kind.remove(name));
      hapticSuccess();
    };
    const ask = () =>
      showConfirm({
        title: confirmDelete[0],
        text: confirmDelete[1],
        buttons: deleteOrCancel(remove),
      });
    // An option's onPress doesn't act by itself: it returns the next step as a function for the
    // sheet. Calling onRename or ask directly in it would change that contract.
    showActionSheet({
      title: name,
      text: countText(count),
      options: [
        { text: t('Common.rename'), IconComponent: PencilSimpleIcon, onPress: () => () => onRename(name) },
        {
          text: t('Common.delete'),
          type: 'destructive',
          IconComponent: TrashIcon,
          // With a count of 0 the player is asked to confirm; with 1 or more the deletion is
          // refused.
          onPress: () => (count > 0 ? refuse : ask),
        },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });
  };
}

/**
 * The text is controlled from above, so a form can unmount without losing it.
 */
interface FieldProps {
  kind: Kind;
  text: string;
  onChange: (text: string) => void;
  onDone: () => void;
  onCancel: () => void;
}

function Adding({ kind, text, onChange, onDone, onCancel }: FieldProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The match is exact, so capitals and spaces count: with "PLO" in the list, "PLO" is taken and
  // "plo" is not.
  const exists = useNames(kind).names.includes(text);
  const texts = kind.getTexts();
  // Makes no checks of its own, because the button is disabled while the text is empty or already
  // exists.
  const add = () => {
    dispatch(kind.add(text));
    onDone();
  };
  return (
    <View style={styles.form}>
      <SettingsSection compact>
        <SettingsItem
          type="input"
          label={`${texts.field}:`}
          placeholder={texts.placeholder}
          value={text}
          onValueChange={onChange}
          autoFocus
          borderSize={0}
        />
      </SettingsSection>
      <ErrorText small>
        {exists && (
          <>
            <Text small bold color="general.errorColor">
              {t('Common.error')}:
            </Text>{' '}
            {texts.exists}
          </>
        )}
      </ErrorText>
      <Button text={text ? `${texts.add} ${text}` : texts.add} disabled={!text || exists} onPress={add} />
      <Button type="secondary" text={t('Common.cancel')} onPress={onCancel} />
    </View>
  );
}

/**
 * Unlike adding, renaming accepts a name that already exists. The sessions then join those of that
 * name, and the player is warned of it but not stopped.
 */
function Renaming({ kind, current, text, onChange, onDone, onCancel }: FieldProps & { current: string }) {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { names, count: countOf } = useNames(kind);
  const count = countOf(current);
  const texts = kind.getTexts();
  // The list and the sessions are changed by separate actions, so a rename takes all three.
  // Removing must come before adding: if the new text equals the current name, the name is put
  // back, while the other order would end with it gone from the list.
  const rename = () => {
    dispatch(kind.remove(current));
    dispatch(kind.add(text));
    dispatch(kind.rename(current, text));
    onDone();
  };
  // Singular for exactly one session. It is shown only when the count isn't 0, as in "3 sessions"
  // at the end of the button's text.
  const word = (count === 1 ? t('SessionScreen.session') : t('Settings.sessions')).toLowerCase();
  // The warning about merging needs both a taken name and a session to move. With a count of 0
  // nothing merges, so it stays away and the button shows the plain rename text.
  return (
    <View style={styles.form}>
      <SettingsSection compact>
        <SettingsItem type="input" label={`${t('Settings.current')}:`} value={current} disabled />
        <SettingsItem
          type="input"
          label={`${t('Settings.renameTo')}:`}
          placeholder={texts.renamePlaceholder}
          value={text}
          onValueChange={onChange}
          autoFocus
          borderSize={0}
        />
      </SettingsSection>
      <Text small color="general.textColorLight">
        {texts.impact(count)}
      </Text>
      {text !== '' && (
        <View style={styles.change}>
          <Text medium style={styles.struck}>
            {current}
          </Text>
          <ArrowRightIcon size={16} color={theme.general.textColorLight} />
          <Text medium style={styles.shrink}>
            {text}
          </Text>
        </View>
      )}
      {names.includes(text) && count > 0 && (
        <Text small>
          <Text small bold color="general.errorColor">
            {texts.important}
          </Text>
          : {texts.merges}
        </Text>
      )}
      <Button
        text={count ? `${t('Settings.renameAndUpdate')} ${count} ${word}` : t('Common.rename')}
        disabled={!text}
        onPress={rename}
      />
      <Button type="secondary" text={t('Common.cancel')} onPress={onCancel} />
    </View>
  );
}

/**
 * struck and shrink both let their text shrink, so two long names share the row and leave room for
 * the arrow between them.
 */
const useStyles = makeStyles((theme) => ({
  banner: {
    width: '100%',
    marginBottom: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.settings.sectionBackgroundColor,
  },
  form: { width: '100%', gap: 12 },
  change: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  struck: { flexShrink: 1, textDecorationLine: 'line-through', opacity: 0.5 },
  shrink: { flexShrink: 1 },
}));
