import { type CsvColumn, type CsvTimespan, toSessionsCsv } from '@/domain/exports/sessionsCsv';
import { now, toISO } from '@/domain/time';
import { storage } from '@/platform/cloud';
import { getPackagesRaw } from '@/state/packages';
import { getSessions } from '@/state/sessions';
import { store } from '@/state/store';

/** The player's sessions as a spreadsheet reads them. */
export function exportStatetoCSV(columns: readonly CsvColumn[], timespan: CsvTimespan): string {
  const state = store.getState();
  return toSessionsCsv(getSessions(state), columns, timespan, now(), { packages: getPackagesRaw(state) });
}

interface Handlers {
  /** With the part that is done, from 0 to 1. */
  onProgressUpdate?: (done: number) => void;
  onError?: (error: Error) => void;
  /** With the address that the file can be loaded from. */
  onReady?: (url: string) => void;
}

/** Puts the text into the player's cloud, and returns before that is done. */
export function uploadCsvExport(userId: string, text: string, handlers: Handlers): void {
  storage
    .upload({
      path: `reports/${userId}${toISO(now())}.csv`,
      text,
      type: 'text/csv',
      onProgress: handlers.onProgressUpdate,
    })
    .then((url) => {
      if (!url) throw new Error('The file has no address.');
      handlers.onReady?.(url);
    })
    .catch((error) => handlers.onError?.(error));
}
