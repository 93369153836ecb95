/** Fails to compile when a browser's half or a double no longer fits the phone's. */
type Fits<Phone, Web extends Phone, Double extends Phone> = [Phone, Web, Double];

/**
 * Each entry checks the values that a folder exports, since `typeof import` leaves out types such
 * as `GoogleAccount`. A half may export more than the phone's, as the double of `file-store` does
 * with `files`, but nothing less. Where the second argument repeats the first, the entry compares
 * the double alone. Constants need a wide type on the phone's side: `keepsTimeZone` is declared
 * `boolean` because a bare `true` would have the type `true`, which the browser's `false` does not
 * fit. A new folder is checked here once it has an entry of its own.
 */
export type Halves = [
  Fits<typeof import('./analytics'), typeof import('./analytics'), typeof import('./analytics/double')>,
  Fits<
    typeof import('./app-links'),
    typeof import('./app-links/index.web'),
    typeof import('./app-links/double')
  >,
  Fits<typeof import('./app-state'), typeof import('./app-state'), typeof import('./app-state/double')>,
  Fits<
    typeof import('./back-press'),
    typeof import('./back-press/index.web'),
    typeof import('./back-press/double')
  >,
  Fits<typeof import('./browser'), typeof import('./browser'), typeof import('./browser/double')>,
  Fits<
    typeof import('./calendar'),
    typeof import('./calendar/index.web'),
    typeof import('./calendar/double')
  >,
  Fits<typeof import('./cloud'), typeof import('./cloud'), typeof import('./cloud/double')>,
  Fits<
    typeof import('./crash-reports'),
    typeof import('./crash-reports'),
    typeof import('./crash-reports/double')
  >,
  Fits<typeof import('./fast-store'), typeof import('./fast-store'), typeof import('./fast-store/double')>,
  Fits<
    typeof import('./file-store'),
    typeof import('./file-store/index.web'),
    typeof import('./file-store/double')
  >,
  Fits<typeof import('./files'), typeof import('./files/index.web'), typeof import('./files/double')>,
  Fits<
    typeof import('./google-sign-in'),
    typeof import('./google-sign-in'),
    typeof import('./google-sign-in/double')
  >,
  Fits<typeof import('./haptics'), typeof import('./haptics/index.web'), typeof import('./haptics/double')>,
  Fits<typeof import('./location'), typeof import('./location'), typeof import('./location/double')>,
  Fits<typeof import('./http'), typeof import('./http'), typeof import('./http/double')>,
  Fits<typeof import('./identity'), typeof import('./identity'), typeof import('./identity/double')>,
  Fits<typeof import('./log'), typeof import('./log'), typeof import('./log/double')>,
  Fits<typeof import('./media'), typeof import('./media/index.web'), typeof import('./media/double')>,
  Fits<typeof import('./network'), typeof import('./network'), typeof import('./network/double')>,
  Fits<
    typeof import('./permissions'),
    typeof import('./permissions/index.web'),
    typeof import('./permissions/double')
  >,
  Fits<typeof import('./push'), typeof import('./push/index.web'), typeof import('./push/double')>,
  Fits<
    typeof import('./recorder'),
    typeof import('./recorder/index.web'),
    typeof import('./recorder/double')
  >,
  Fits<
    typeof import('./record-store'),
    typeof import('./record-store/index.web'),
    typeof import('./record-store/double')
  >,
  Fits<
    typeof import('./remote-config'),
    typeof import('./remote-config'),
    typeof import('./remote-config/double')
  >,
  Fits<typeof import('./secrets'), typeof import('./secrets/index.web'), typeof import('./secrets/double')>,
  Fits<typeof import('./host'), typeof import('./host/index.web'), typeof import('./host/double')>,
  Fits<typeof import('./capture'), typeof import('./capture/index.web'), typeof import('./capture/double')>,
  Fits<
    typeof import('./clipboard'),
    typeof import('./clipboard/index.web'),
    typeof import('./clipboard/double')
  >,
  Fits<typeof import('./scanner'), typeof import('./scanner/index.web'), typeof import('./scanner/double')>,
  Fits<typeof import('./sharing'), typeof import('./sharing/index.web'), typeof import('./sharing/double')>,
  Fits<typeof import('./video'), typeof import('./video/index.web'), typeof import('./video/double')>,
  Fits<
    typeof import('./store-review'),
    typeof import('./store-review'),
    typeof import('./store-review/double')
  >,
];
