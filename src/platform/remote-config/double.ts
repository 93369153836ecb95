export interface ConfigValue {
  value: string;
  source: 'remote' | 'default' | 'static';
}

/** What the maker has set; for tests to fill. */
export const remoteValues: Record<string, string> = {};
let defaults: Record<string, boolean> = {};

export const remoteConfig = {
  setDefaults(values: Record<string, boolean>): void {
    defaults = values;
  },
  fetchAndActivate: async (): Promise<boolean> => false,
  get: (key: string): ConfigValue =>
    key in remoteValues
      ? { value: remoteValues[key]!, source: 'remote' }
      : { value: String(defaults[key] ?? ''), source: 'default' },
  keys: (): string[] => Object.keys({ ...defaults, ...remoteValues }),
};
