import { formatISO } from 'date-fns/formatISO';

/** How records keep a moment: whole seconds of the device's time, with its offset ("Z" when there is none). */
export const toISO = (moment: Date | string | number): string => formatISO(moment);
