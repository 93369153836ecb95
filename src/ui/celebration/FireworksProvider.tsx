import { createContext, type ReactNode, use, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fireworks } from './Fireworks';

interface Celebration {
  showFireworks: (options?: { delayInMs?: number }) => void;
}

const FireworksContext = createContext<Celebration>({ showFireworks: () => undefined });
export const useFireworks = () => use(FireworksContext);

/** Lets fireworks burst over whatever it holds. */
export function FireworksProvider({ children }: { children: ReactNode }) {
  const [isShowing, setIsShowing] = useState(false);
  const isBusy = useRef(false);
  const value = useMemo(() => {
    const show = () => {
      if (isBusy.current) return;
      isBusy.current = true;
      setIsShowing(true);
      setTimeout(() => {
        isBusy.current = false;
        setIsShowing(false);
      }, 2500);
    };
    return {
      showFireworks: ({ delayInMs = 300 } = {}) => {
        if (!isBusy.current) setTimeout(show, delayInMs);
      },
    };
  }, []);
  return (
    <FireworksContext value={value}>
      <View style={styles.whole}>
        {children}
        {isShowing && <Fireworks />}
      </View>
    </FireworksContext>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
