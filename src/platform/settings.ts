import { webAddress } from '@/i18n/addresses';
import { expo } from '../../app.json';

export const appVersion = expo.version;
export const appId = expo.android.package;

/** A browser has the app from the server that it talks to. Phones know a location too, but that of the bundler. */
const page = process.env.EXPO_OS === 'web' ? globalThis.location : undefined;

const ownServer = page?.origin ?? process.env.EXPO_PUBLIC_API_URL;

/** Where the server and the cloud services answer. */
export const serverUrl = ownServer ?? 'https://api.stackory.app';

/** Where the web app and its files stand. */
export const webHost = page?.origin ?? webAddress;

/** Of players without one. A local server has it, too. */
export const defaultAvatar = `${ownServer ?? webHost}/default-avatar.jpg`;

/** What other pages put before a path to lead back into the app. */
export const appUrl = page ? `${page.origin}/` : 'stackory://';

/** Its path is a player's handle. */
export const shortLinkAddress = process.env.EXPO_PUBLIC_SHORT_LINK_ADDRESS ?? 'https://stackory.link';

/** Where players help each other. */
export const communityInvitation = process.env.EXPO_PUBLIC_COMMUNITY_INVITATION ?? `${webAddress}/community`;

/**
 * Users whom the app offers what administrators may do; the server checks it by itself. Unless the build names some, it
 * is the local server's.
 */
export const ADMIN_IDS = (process.env.EXPO_PUBLIC_ADMIN_IDS ?? 'e00000000000000000000005').split(',');

/** By which the story apps know who shares with them. Without one, pictures go to the system's sheet. */
export const socialAppId = process.env.EXPO_PUBLIC_SOCIAL_APP_ID;

/** The Hendon Mob, where players look up each other's results. */
export const resultsSite = process.env.EXPO_PUBLIC_RESULTS_SITE ?? 'https://www.thehendonmob.com';

/** Where players show themselves elsewhere: the handle comes behind it. */
export const profileSites = {
  x: process.env.EXPO_PUBLIC_X_SITE ?? 'https://x.com/',
  instagram: process.env.EXPO_PUBLIC_INSTAGRAM_SITE ?? 'https://www.instagram.com/',
  twitch: process.env.EXPO_PUBLIC_TWITCH_SITE ?? 'https://www.twitch.tv/',
  youtube: process.env.EXPO_PUBLIC_YOUTUBE_SITE ?? 'https://www.youtube.com/@',
};

/** Reads the files of an app whose format isn't ours to know, sent by mail or uploaded. */
export const importService = {
  url: process.env.EXPO_PUBLIC_IMPORT_SERVICE ?? `${serverUrl}/imports`,
  mailDomain: process.env.EXPO_PUBLIC_IMPORT_MAIL_DOMAIN ?? 'import.stackory.app',
};

/** Where festivals publish how their tournaments are structured. */
export const structureSites = {
  series: process.env.EXPO_PUBLIC_SERIES_SITE ?? 'https://www.wsop.com',
  casino: process.env.EXPO_PUBLIC_CASINO_SITE ?? 'https://www.wynnlasvegas.com',
};

/** The app's web client at Google. Without one, a page of the local server stands in for Google. */
export const googleClientId = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID;

/** What developer mode leads to. */
export const developer = {
  serverUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_API_URL ?? 'https://api.dev.stackory.app',
  profileHandle: process.env.EXPO_PUBLIC_SAMPLE_PROFILE ?? 'ann',
  /** The accounts that write to players by themselves; by default that of the local server. */
  coachIds: {
    development: process.env.EXPO_PUBLIC_DEVELOPMENT_COACH_ID ?? 'f00000000000000000000007',
    production: process.env.EXPO_PUBLIC_COACH_ID ?? 'f00000000000000000000007',
  },
};
