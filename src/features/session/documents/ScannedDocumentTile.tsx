/*
 * Shows a scanned document as a small picture with its name and a menu. Pressing the picture opens
 * it in a viewer, and the menu leads to renaming or deleting. The tile keeps only whether the
 * viewer is open and the name being typed; the actual changes are left to the parent through
 * onRename and onDelete.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { DotsThreeIcon, Image } from '@/ui/icons';
import { PictureViewer } from '@/ui/media';
import { BlurrableTextInput } from '@/ui/misc';
import { useActionSheet } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface ScannedDocumentTileProps {
  name: string;
  /** Of its picture. */
  url?: string;
  onDelete: () => void;
  onRename: (name: string) => void;
}

export function ScannedDocumentTile({ name, url, onDelete, onRename }: ScannedDocumentTileProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { showActionSheet } = useActionSheet();
  const [isOpen, setIsOpen] = useState(false);
  // Undefined means that no renaming is going on. An empty string is still a renaming, so compare
  // with undefined rather than testing for truth.
  const [newName, setNewName] = useState<string>();

  // Both submitting and leaving the field lead here, so a call after newName has been cleared must
  // do nothing. An unchanged name ends the renaming without calling onRename.
  const endRenaming = () => {
    if (newName === undefined) return;
    if (newName !== name) onRename(newName);
    setNewName(undefined);
  };
  // Each onPress returns the function that does the work instead of doing it: "() => onDelete"
  // hands over onDelete without calling it. Keep both arrows when adding an option.
  const openMenu = () =>
    showActionSheet({
      title: name,
      options: [
        [
          { text: 'Change name', type: 'secondary', iconName: 'Edit', onPress: () => () => setNewName(name) },
          { text: 'Permanently delete', type: 'destructive', iconName: 'Trash', onPress: () => onDelete },
        ],
        { text: 'Cancel', type: 'secondary' },
      ],
    });
  // While renaming, the input takes the place of the name, and the picture gives up its flexible
  // width so that the input can fill the row. The viewer is mounted only with a url, as it needs
  // one to show.
  return (
    <View style={styles.tile}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={name}
        style={newName === undefined && styles.open}
        onPress={() => setIsOpen(true)}
      >
        <Image source={{ uri: url }} contentFit="cover" style={styles.picture} />
        {newName === undefined && (
          <Text medium numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        )}
      </Touchable>
      {newName !== undefined && (
        <BlurrableTextInput
          autoFocus
          accessibilityLabel={say('Change name')}
          value={newName}
          onChangeText={setNewName}
          onSubmitEditing={endRenaming}
          onBlur={endRenaming}
          style={styles.input}
        />
      )}
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('SessionScreen.options')}
        hitSlop={12}
        onPress={openMenu}
      >
        <DotsThreeIcon size={20} weight="bold" color={theme.general.textColorLight} />
      </Touchable>
      {url && <PictureViewer visible={isOpen} onClose={() => setIsOpen(false)} uris={[url]} />}
    </View>
  );
}

/**
 * "open" and "input" both grow to fill the tile, but never at the same time, which keeps the menu
 * button at the right edge.
 */
const useStyles = makeStyles((theme) => ({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 4,
    paddingRight: 14,
    borderRadius: 8,
    backgroundColor: theme.stats.card.background,
  },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40, margin: 4, borderRadius: 4 },
  name: { flexShrink: 1 },
  input: {
    flex: 1,
    fontFamily: theme.font.family.medium,
    fontSize: theme.font.size.regular.fontSize,
    color: theme.input.text,
    outlineWidth: 0,
  },
}));
