/** A phone has no key that leads through a screen. */
export const useTabOrder = (): void => undefined;
