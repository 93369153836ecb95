import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppState } from '@/state/useAppState';

/**
 * A text that is being written. It is handed over without the white space around it each time the player
 * leaves the field, the screen or the app, as long as there is something new.
 */
export function useAutosavedText(initial: string, onChange: (text: string) => void) {
  const [text, setText] = useState(initial);
  const handedOver = useRef(initial.trim());
  const handOver = (next = text) => {
    const trimmed = next.trim();
    if (trimmed === handedOver.current) return;
    handedOver.current = trimmed;
    onChange(trimmed);
  };

  const isHere = useIsFocused();
  const isInApp = useAppState() === 'active';
  const onLeave = useEffectEvent(() => handOver());
  useEffect(() => {
    if (!isHere || !isInApp) onLeave();
  }, [isHere, isInApp]);
  useEffect(() => () => onLeave(), []);

  const clear = () => {
    setText('');
    handOver('');
  };
  return { text, setText, handOver: () => handOver(), clear };
}
