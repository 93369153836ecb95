// Navigation soon puts its own address in the place of this one. A new one loads the page anew.
const { pathname = '/', search = '' } = globalThis.location ?? {};
const atStart = pathname === '/' ? undefined : pathname + search;

export const getInitialAddress = async (): Promise<string | undefined> => atStart;
export const onAddress =
  (_listener: (address: string) => void): (() => void) =>
  () =>
    undefined;
