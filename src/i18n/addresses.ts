/** Texts name these; a build for another host sets its own. */
export const webAddress = process.env.EXPO_PUBLIC_WEB_ADDRESS ?? 'https://stackory.app';
export const businessEmail = process.env.EXPO_PUBLIC_BUSINESS_EMAIL ?? 'business@stackory.app';

// ---- Pages that the app leads to. The product's website stands beside the domain that opens the app.

export const STACKORY_WEBSITE = process.env.EXPO_PUBLIC_WEBSITE ?? 'https://www.stackory.app';
export const PRIVACY_STATEMENT = `${STACKORY_WEBSITE}/privacy`;
export const TERMS_AND_CONDITIONS = `${webAddress}/terms`;
export const CHANGELOG = `${webAddress}/changelog`;
export const VIDEO_TUTORIALS = `${webAddress}/tutorials`;
export const STAKING_INTRODUCTION = `${webAddress}/staking-introduction`;
export const INSTAGRAM_PAGE =
  process.env.EXPO_PUBLIC_INSTAGRAM_PAGE ?? 'https://www.instagram.com/stackory.app';

export const POKER_BANKROLL_TRACKER_IMPORT_LINK = `${webAddress}/poker-bankroll-tracker-import`;
export const POKER_ANALYTICS_6_IMPORT_LINK = `${webAddress}/poker-analytics-6-import`;

const notes = process.env.EXPO_PUBLIC_NOTES_ADDRESS ?? 'https://notes.stackory.app';
export const BINK_IMPORT_LINK = `${notes}/bink-import`;
export const POKER_MANAGER_IMPORT_LINK = `${notes}/poker-manager-import`;
export const CUSTOM_SHEET_IMPORT_LINK = `${notes}/custom-sheet-import`;
