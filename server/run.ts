import { dirname, join } from 'node:path';
import { deliverMails } from './mailbox.ts';
import { startServer } from './server.ts';

interface Defaults {
  scene?: string;
  test?: boolean;
  /** The folder of the web build for the server at this port. */
  web: (port: number) => string | undefined;
}

/** Starts the server that the environment asks for. If it can't be had, one sentence says why and the process ends. */
export async function runServer({ web, ...defaults }: Defaults) {
  const { HOST, PORT, STORE, SCENE } = process.env;
  // An empty host would be every address of this machine, an empty store one that nobody finds again.
  const host = HOST || '127.0.0.1';
  const store = STORE || 'server.sqlite';
  const noHost = `HOST is ${host}, which is no address of this machine.`;
  const reasons: Record<string, string> = {
    EADDRINUSE: `Port ${PORT} is taken. Stop what uses it, or name another in PORT.`,
    EADDRNOTAVAIL: noHost,
    EAI_AGAIN: noHost,
    ENOTFOUND: noHost,
    ERR_SOCKET_BAD_PORT: `PORT is ${PORT}, which is no port.`,
  };
  for (let port = Number(PORT || 4000); ; port += 1) {
    try {
      const scene = SCENE ?? defaults.scene;
      const server = await startServer({ ...defaults, host, port, store, scene, web: web(port) });
      deliverMails(server.events, join(dirname(store), 'mails'));
      return { ...server, port, store };
    } catch (thrown) {
      const error = thrown as NodeJS.ErrnoException;
      if (error.code === 'EADDRINUSE' && !PORT) {
        console.info(`Port ${port} is taken: trying the next one.`);
        continue;
      }
      const reason = reasons[error.code ?? ''];
      // Others than plain errors are faults of the code, whose stack tells more.
      console.error(reason ?? (error.name === 'Error' ? error.message : error));
      process.exit(1);
    }
  }
}
