/** Browsers have no keystore: there a secret is as safe as the player's profile folder. */
export const secrets = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(`secret.${key}`),
  set: async (key: string, value: string): Promise<void> => localStorage.setItem(`secret.${key}`, value),
  remove: async (key: string): Promise<void> => localStorage.removeItem(`secret.${key}`),
};
