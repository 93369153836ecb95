import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { fastStore } from '@/platform/fast-store';
import { Button, Touchable } from '@/ui/buttons';
import { CaretDownIcon, CaretUpIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface Step {
  title: string;
  completed: boolean;
  description: string;
  onSkip?: () => void;
  CTA: { text: string; onPress?: () => void; disabled?: boolean };
}

interface TodoGuideProps {
  /** Whether it is collapsed is remembered for each. */
  id: string;
  title: string;
  steps: readonly Step[];
}

/** What is to be done, one step after another. Once all is done it collapses. */
export function TodoGuide({ id, title, steps }: TodoGuideProps) {
  const styles = useStyles();
  const { chevronColor } = useTheme().stats;
  const [isCollapsed, setCollapsed] = useCollapsed(id);
  const done = steps.filter(({ completed }) => completed).length;
  const active = steps.findIndex(({ completed }) => !completed);
  const isDone = active < 0;
  useEffect(() => {
    if (isDone) setCollapsed(true);
  }, [isDone, setCollapsed]);

  // What the player opened gives way to the next step as soon as there is another.
  const [opened, setOpened] = useState({ place: active, whileActive: active });
  const expanded = opened.whileActive === active ? opened.place : active;
  const Chevron = isCollapsed ? CaretDownIcon : CaretUpIcon;
  return (
    <View style={styles.guide}>
      <Touchable
        accessibilityRole="button"
        aria-expanded={!isCollapsed}
        style={styles.header}
        onPress={() => setCollapsed(!isCollapsed)}
      >
        <Text medium style={styles.fill}>
          {title}
          <Text color="general.textColorLight">{` (${done}/${steps.length})`}</Text>
        </Text>
        <Chevron size={18} color={chevronColor} />
      </Touchable>
      {!isCollapsed &&
        steps.map((step, place) => (
          <Todo
            key={step.title}
            step={step}
            position={place}
            isActive={place === active}
            isExpanded={place === expanded}
            onPress={() => setOpened({ place, whileActive: active })}
          />
        ))}
    </View>
  );
}

function useCollapsed(id: string) {
  const key = `stakingPackageHideGuide-${id}`;
  const [isCollapsed, setCollapsed] = useState(() => fastStore.get(key) === 'true');
  const collapse = useCallback(
    (next: boolean) => {
      fastStore.set(key, String(next));
      setCollapsed(next);
    },
    [key],
  );
  return [isCollapsed, collapse] as const;
}

interface TodoProps {
  step: Step;
  position: number;
  isActive: boolean;
  isExpanded: boolean;
  onPress: () => void;
}

function Todo({ step, position, isActive, isExpanded, onPress }: TodoProps) {
  const styles = useStyles();
  const { title, completed, description, onSkip, CTA } = step;
  return (
    <View style={[styles.todo, isExpanded && styles.expanded]}>
      <Touchable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        disabled={completed}
        style={styles.row}
        onPress={onPress}
      >
        <View style={[styles.marker, isActive && styles.active, completed && styles.done]}>
          <Text small medium allowFontScaling={false} style={completed && styles.check}>
            {completed ? '✓' : position + 1}
          </Text>
        </View>
        <Text
          small
          medium
          strike={completed}
          color={completed ? 'general.textColorLight' : undefined}
          style={styles.fill}
        >
          {title}
        </Text>
      </Touchable>
      {isExpanded && (
        <>
          <Text small style={styles.description}>
            {description}
          </Text>
          <View style={styles.buttons}>
            {onSkip && <Button small noFullWidth type="secondaryLight" text="Skip" onPress={onSkip} />}
            <Button small noFullWidth {...CTA} />
          </View>
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ todoGuide }) => ({
  guide: { width: '100%', gap: 4, padding: 8, borderRadius: 8, backgroundColor: todoGuide.background },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  fill: { flex: 1 },
  todo: { borderRadius: 8 },
  expanded: { backgroundColor: todoGuide.todo.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8 },
  marker: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: todoGuide.borderColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: { borderColor: todoGuide.highlightColor },
  done: { borderColor: todoGuide.highlightColor, backgroundColor: todoGuide.highlightColor },
  check: { color: '#fff' },
  description: { marginLeft: 44, marginRight: 8 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, padding: 8 },
}));
