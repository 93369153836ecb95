/** Browsers have no keystore: there a secret is as safe as the player's profile folder. */
export const secrets = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(`secret.${key}`),
  set: async (key: string, value: string): Promise<void> => localStorage.setItem(`secret.${key}`, value),
  remove: async (key: string): Promise<void> => localStorage.removeItem(`secret.${key}`),
  /** Tells what another tab has set, or null where it removed it. */
  onChangedElsewhere: (key: string, listener: (value: string | null) => void): void =>
    addEventListener('storage', (event) => {
      if (event.key === `secret.${key}`) listener(event.newValue);
    }),
};
