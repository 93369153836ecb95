// Navigation soon puts its own address in the place of this one. A new one loads the page anew.
const atStart = globalThis.location && location.pathname + location.search;

export const getInitialAddress = async (): Promise<string | undefined> => atStart;
export const onAddress =
  (_listener: (address: string) => void): (() => void) =>
  () =>
    undefined;
