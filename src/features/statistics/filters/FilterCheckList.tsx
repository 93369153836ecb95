import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { CaretDownIcon, CaretUpIcon } from '@/ui/icons';
import { Fold } from '@/ui/misc';
import { CheckBox } from '@/ui/rows';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface FilterCheckListProps {
  title: string;
  subtitle?: string;
  options: readonly { name: string; selected: boolean }[];
  /** Whether the list is unfolded at first. */
  expand?: boolean;
  onToggle: (name: string) => void;
  /** Writes an option, which is shown by its name otherwise. */
  formatter?: (name: string) => string;
}

export function FilterCheckList({
  title,
  subtitle,
  options,
  expand = false,
  ...props
}: FilterCheckListProps) {
  const styles = useStyles();
  const theme = useTheme();
  const [isOpen, setOpen] = useState(expand);
  const count = options.filter(({ selected }) => selected).length;
  const Caret = isOpen ? CaretUpIcon : CaretDownIcon;

  return (
    <View style={styles.list}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={isOpen}
        style={styles.header}
        onPress={() => setOpen(!isOpen)}
      >
        <Text medium style={styles.title}>
          {title}
        </Text>
        {count > 0 && (
          <View style={styles.badge}>
            <Text mini medium color="colors.white">
              {count}
            </Text>
          </View>
        )}
        <View style={styles.rule} />
        <Caret size={16} weight="bold" color={theme.general.iconColor} />
      </Touchable>
      <Fold isOpen={isOpen} style={styles.options}>
        {subtitle && (
          <Text small color="filterModal.subtitle">
            {subtitle}
          </Text>
        )}
        {options.map(({ name, selected }) => (
          <CheckBox key={name} checked={selected} onPress={() => props.onToggle(name)}>
            <Text style={styles.label}>{props.formatter?.(name) ?? name}</Text>
          </CheckBox>
        ))}
      </Fold>
    </View>
  );
}

const useStyles = makeStyles(({ filterModal, colors }) => ({
  list: { width: '100%' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  title: { flexShrink: 1 },
  badge: {
    minWidth: 20,
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: filterModal.checkbox.selected.background,
  },
  rule: { flex: 1, height: 1, backgroundColor: colors.gray400, opacity: 0.4 },
  options: { paddingBottom: 8 },
  label: { flex: 1 },
}));
