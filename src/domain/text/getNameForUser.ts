export const getNameForUser = (user: { name?: string | null; handle?: string | null }): string =>
  user.name ?? user.handle ?? '';

/** The first of a player's names. Who skipped the profile has none, and can take part all the same. */
export const getShownName = (...names: (string | null | undefined)[]): string =>
  names.find(Boolean) ?? 'Anonymous';
