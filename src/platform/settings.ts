import { webAddress } from '@/i18n/addresses';

/** Where the web app and its files stand. A browser has the app from there. */
export const webHost = globalThis.location?.origin ?? webAddress;

/** Its path is a player's handle. */
export const shortLinkAddress = process.env.EXPO_PUBLIC_SHORT_LINK_ADDRESS ?? 'https://stackory.link';

/** Where players help each other. */
export const communityInvitation = process.env.EXPO_PUBLIC_COMMUNITY_INVITATION ?? `${webAddress}/community`;
