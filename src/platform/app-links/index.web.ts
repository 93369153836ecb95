// Navigation reads the page's own address, and a new one loads the page anew.
export const getInitialAddress = async (): Promise<string | undefined> => undefined;
export const onAddress =
  (_listener: (address: string) => void): (() => void) =>
  () =>
    undefined;
