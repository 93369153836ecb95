/** Whether it leads to a page of the web, and to nothing else that a device would open. */
export const isWebAddress = (address: string | null | undefined): address is string =>
  /^https?:\/\/[^/\s]/i.test(address ?? '');
