import { runServer } from './run.ts';

const { WEB, TEST } = process.env;
const { url } = await runServer({ web: () => WEB, test: TEST === '1' });
console.info(`Listening on ${url}`);
