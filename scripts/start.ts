// Builds the app for the browser and serves it with the local server, until it is stopped.
import { runServer } from '../server/run.ts';
import { buildWeb } from './web.ts';

// Servers side by side have a build each, so that none loses its page while another builds.
const folderAt = (port: number) => `dist/at-${port}`;

// It has its port and its store before the long wait. Who asks for a page meanwhile gets it after the build.
const server = await runServer({ scene: 'fullHouse', web: folderAt });
console.info('Building the app (about half a minute the first time)…');
if (!buildWeb(folderAt(server.port))) process.exit(1);
console.info(
  `\nStackory runs at ${server.url}\nIts records are kept in ${server.store}. Stop it with Ctrl+C.`,
);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await server.close();
    process.exit(0);
  });
}
