/** Texts name these; a build for another host sets its own. */
export const webAddress = process.env.EXPO_PUBLIC_WEB_ADDRESS ?? 'https://stackory.app';
export const businessEmail = process.env.EXPO_PUBLIC_BUSINESS_EMAIL ?? 'business@stackory.app';
