// Builds the app for the browser and serves it with the local server, until it is stopped.
import { createServer } from 'node:net';
import { dirname, join } from 'node:path';
import { deliverMails } from '../server/mailbox.ts';
import { startServer } from '../server/server.ts';
import { buildWeb } from './web.ts';

const isFree = (port: number, host: string) =>
  new Promise<boolean>((answer) => {
    const probe = createServer()
      .once('error', () => answer(false))
      .once('listening', () => probe.close(() => answer(true)))
      .listen(port, host);
  });

const {
  HOST: host = '127.0.0.1',
  PORT = '4000',
  STORE: store = 'server.sqlite',
  SCENE: scene = 'fullHouse',
} = process.env;

console.info('Building the app (about half a minute the first time)…');
if (!buildWeb()) process.exit(1);

let port = Number(PORT);
while (!(await isFree(port, host))) port += 1;
const server = await startServer({ host, port, store, scene, web: 'dist/web' });
deliverMails(server.events, join(dirname(store), 'mails'));
console.info(`\nStackory runs at ${server.url}\nIts records are kept in ${store}. Stop it with Ctrl+C.`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await server.close();
    process.exit(0);
  });
}
