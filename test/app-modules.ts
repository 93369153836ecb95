import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

const source = join(import.meta.dirname, '../src');

/** Lets Node load the app's own modules as Jest does, with the doubles for what a phone has. */
registerHooks({
  resolve(name, context, next) {
    const within = context.parentURL?.startsWith('file:')
      ? dirname(fileURLToPath(context.parentURL))
      : source;
    const path = name.startsWith('@/')
      ? join(source, name.slice(2))
      : name.startsWith('.') && join(within, name);
    if (!path || (existsSync(path) && /\.\w+$/.test(path))) return next(name, context);
    const file = [`/double.ts`, '.ts', '/index.ts']
      .filter((end) => end !== '/double.ts' || /^@\/platform\/[a-z-]+$/.test(name))
      .map((end) => path + end)
      .find(existsSync);
    return next(file ? pathToFileURL(file).href : name, context);
  },
});
