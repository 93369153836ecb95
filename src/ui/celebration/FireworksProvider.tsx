import { createContext, type ReactNode, use, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Fireworks } from './Fireworks';

interface Celebration {
  showFireworks: (options?: { delayInMs?: number }) => void;
}

const FireworksContext = createContext<Celebration>({ showFireworks: () => undefined });
export const useFireworks = () => use(FireworksContext);

/** Lets fireworks burst over whatever it holds, unless the player asks for less motion. */
export function FireworksProvider({ children }: { children: ReactNode }) {
  const [isShowing, setIsShowing] = useState(false);
  const isStill = useReducedMotion();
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
        if (!isBusy.current && !isStill) setTimeout(show, delayInMs);
      },
    };
  }, [isStill]);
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
