import { createContext, type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from './Layer';
import { PressShield } from './PressShield';

interface Sheet {
  id: string;
  /** The one that opened last lies on top. */
  openedAt: number;
  isOpen: boolean;
  content: ReactNode;
}

interface Host {
  draw(sheet: Sheet): void;
  erase(id: string): void;
}

export const SheetHostContext = createContext<Host | undefined>(undefined);
/** Whether a sheet lies over the caller. */
export const BelowSheetContext = createContext(false);

/**
 * Draws every sheet of what it holds, above it. The root has one, below the notices; a layer that lies over
 * the app with a navigation of its own has another.
 */
export function SheetHost({ children }: { children: ReactNode }) {
  const [sheets, setSheets] = useState<readonly Sheet[]>([]);
  const host = useMemo<Host>(() => {
    const without = (all: readonly Sheet[], id: string) => all.filter((sheet) => sheet.id !== id);
    return {
      draw: (sheet) =>
        setSheets((all) => [...without(all, sheet.id), sheet].sort((a, b) => a.openedAt - b.openedAt)),
      erase: (id) => setSheets((all) => without(all, id)),
    };
  }, []);
  const top = sheets.findLastIndex((sheet) => sheet.isOpen);
  return (
    <SheetHostContext value={host}>
      <View style={styles.fill}>
        <Layer style={styles.fill} isCovered={top >= 0}>
          <BelowSheetContext value={top >= 0}>{children}</BelowSheetContext>
        </Layer>
        {sheets.map(({ id, openedAt, isOpen, content }, place) => (
          <Layer
            key={id}
            style={StyleSheet.absoluteFill}
            isCovered={place < top}
            isLeaving={!isOpen}
            openedAt={openedAt}
          >
            {content}
          </Layer>
        ))}
        <PressShield depth={sheets.filter((sheet) => sheet.isOpen).length} />
      </View>
    </SheetHostContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
