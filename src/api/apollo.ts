import { say } from '@/i18n/phrases';
import { auth } from '@/platform/identity';
import { log } from '@/platform/log';
import { appVersion, serverUrl } from '@/platform/settings';
import { getRemoteConfigApolloUrl } from '@/state/remote-config';
import { getApolloUrlOverride, getDeviceId } from '@/state/settings';
import { store } from '@/state/store';
import { changesOf } from './cacheChanges';
import { createApiClient } from './client';
import { purgeStoredCache, setupCache } from './persistedCache';

/** Where operations go: a developer's choice, else the maker's, else the build's own. */
export const getApolloEndpoint = (): string =>
  getApolloUrlOverride(store.getState()) ?? getRemoteConfigApolloUrl() ?? `${serverUrl}/graphql`;

/** What plain HTTP paths are appended to. */
export const getRestEndpoint = (): string => getApolloEndpoint().replace('/graphql', '');
export const getSubscriptionEndpoint = (): string => getApolloEndpoint().replace('http', 'ws');

/** The signed-in user's token, renewed first when it has expired; nothing when nobody is signed in. */
export const getUpToDateAccessToken = (): Promise<string | undefined> => auth.getIdToken();

const getBffBaseHeaders = () => ({
  appversion: appVersion,
  os: 'android',
  deviceId: getDeviceId(store.getState()),
});

const client = createApiClient({
  version: appVersion,
  getEndpoint: getApolloEndpoint,
  getSubscriptionEndpoint,
  getHeaders: getBffBaseHeaders,
  getToken: getUpToDateAccessToken,
  onRefused: auth.renew,
  log: log.warn,
  getOfflineMessage: () => say('No connection. Check your network and try again.'),
});

/** The app's one connection to its server. */
export const getApolloClient = () => client;

/** The last known answers are at hand: whoever draws before this shows a player without a name. */
export const answersRestored = setupCache(client.cache);

/** What one user was answered is not for the next. Screens that are still open ask anew. */
async function forgetAnswers() {
  try {
    await purgeStoredCache();
    await client.resetStore();
  } catch (error) {
    log.warn('The answers of the last user were not all dropped', error);
  }
}

let lastUid: string | undefined;
auth.subscribe(() => {
  const uid = auth.getState().user?.uid;
  if (lastUid && lastUid !== uid) {
    changesOf(client.cache).forget();
    void forgetAnswers();
  }
  lastUid = uid;
});
