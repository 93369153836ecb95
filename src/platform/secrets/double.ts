const kept = new Map<string, string>();

export const secrets = {
  get: async (key: string): Promise<string | null> => kept.get(key) ?? null,
  set: async (key: string, value: string): Promise<void> => void kept.set(key, value),
  remove: async (key: string): Promise<void> => void kept.delete(key),
};
