import {
  type ComponentType,
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useCallback,
  useMemo,
  useRef,
  useState,
} from 'react';
import { carryIntoSheets } from './contexts';

interface Showing<Options> {
  options: Options;
  /** Tells one showing from the next: what a host keeps for one, it keys by this. */
  showing: number;
  /** What is to run once this very showing has hidden. */
  later: RefObject<(() => void) | undefined>;
}

export interface HostProps<Options> extends Showing<Options> {
  visible: boolean;
  /** Answers no when it is hiding already, so that the second of two quick presses does nothing. */
  hide: () => boolean;
}

/**
 * An app-wide modal that any screen opens with one call: its provider, which draws the host, and its hook,
 * whose call does nothing outside the provider.
 */
export function createModalService<Call extends string, Options>(
  call: Call,
  Host: ComponentType<HostProps<Options>>,
) {
  type Service = { readonly [Name in Call]: (options: Options) => void };
  const offer = (show: (options: Options) => void) => ({ [call]: show }) as Service;
  const ServiceContext = carryIntoSheets(createContext(offer(() => undefined)));

  function Provider({ children }: { children: ReactNode }) {
    const [current, setCurrent] = useState<Showing<Options>>();
    const [visible, setVisible] = useState(false);
    const isOpen = useRef(false);
    const service = useMemo(
      () =>
        offer((options) => {
          isOpen.current = true;
          setCurrent((last) => ({
            options,
            showing: (last?.showing ?? 0) + 1,
            later: { current: undefined },
          }));
          setVisible(true);
        }),
      [],
    );
    const hide = useCallback(() => {
      const wasOpen = isOpen.current;
      isOpen.current = false;
      setVisible(false);
      return wasOpen;
    }, []);
    return (
      <ServiceContext value={service}>
        {children}
        {current && <Host {...current} visible={visible} hide={hide} />}
      </ServiceContext>
    );
  }
  return [Provider, () => use(ServiceContext)] as const;
}
