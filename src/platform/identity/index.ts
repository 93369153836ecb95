export type { AuthUser } from './types';

import { request } from '../http';
import { log } from '../log';
import { secrets } from '../secrets';
import { serverUrl } from '../settings';
import { createIdentity } from './service';

export const auth = createIdentity({
  ask: async (name, options) => (await request(`${serverUrl}/identity/${name}`, options)).json(),
  secrets,
  log,
});
