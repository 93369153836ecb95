/** The addresses opened so far, over the app and outside it, for tests to read. */
export const openedPages: string[] = [];

export const openPage = (url: string): void => void openedPages.push(url);
export const openOutside = openPage;
export const openExternalMap = (lat: number, lon: number): void => openPage(`geo:${lat},${lon}`);

/** Whether the device has a mail app; for tests to set. */
export const device = { writesMail: true };
export const writeMail = async (address: string): Promise<boolean> => {
  if (device.writesMail) openPage(`mailto:${address}`);
  return device.writesMail;
};
