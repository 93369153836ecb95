import { createMMKV } from 'react-native-mmkv';
import { request } from '../http';
import { serverUrl } from '../settings';

const MIN_INTERVAL = 5 * 60 * 1000;

// Apart from the fast store, which is emptied now and then.
const stored = createMMKV({ id: 'remote-config' });
let active: Record<string, string> = JSON.parse(stored.getString('values') ?? '{}');
let defaults: Record<string, boolean> = {};

export interface ConfigValue {
  value: string;
  source: 'remote' | 'default' | 'static';
}

/** Values that the maker sets without a release. The last ones fetched stay in force, also after a restart. */
export const remoteConfig = {
  setDefaults(values: Record<string, boolean>): void {
    defaults = values;
  },

  /** Answers whether new values came into force. */
  async fetchAndActivate(): Promise<boolean> {
    const age = Date.now() - (stored.getNumber('fetchedAt') ?? 0);
    if (age >= 0 && age < MIN_INTERVAL) return false;
    const fetched = JSON.stringify(await (await request(`${serverUrl}/remote-configuration`)).json());
    stored.set('fetchedAt', Date.now());
    if (fetched === JSON.stringify(active)) return false;
    stored.set('values', fetched);
    active = JSON.parse(fetched);
    return true;
  },

  get(key: string): ConfigValue {
    if (key in active) return { value: active[key]!, source: 'remote' };
    return key in defaults
      ? { value: String(defaults[key]), source: 'default' }
      : { value: '', source: 'static' };
  },

  keys: (): string[] => [...new Set([...Object.keys(defaults), ...Object.keys(active)])],
};
