import { dirname, join } from 'node:path';
import { deliverMails } from './mailbox.ts';
import { startServer } from './server.ts';

const { HOST, PORT = '4000', STORE = 'server.sqlite', SCENE, WEB, TEST } = process.env;
const { url, events } = await startServer({
  host: HOST,
  port: Number(PORT),
  store: STORE,
  scene: SCENE,
  web: WEB,
  test: TEST === '1',
});
deliverMails(events, join(dirname(STORE), 'mails'));
console.info(`Listening on ${url}`);
