export const getNameForUser = (user: { name?: string | null; handle?: string | null }): string =>
  user.name ?? user.handle ?? '';
