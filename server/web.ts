import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};

/**
 * A file of the web build, packed where the build has it so and the browser takes it. The app has addresses of its
 * own, so every other path gets its page.
 */
export async function serveWeb(folder: string, path: string, encodings = ''): Promise<Response> {
  const name = normalize(path);
  const read = (file: string) => readFile(join(folder, file)).catch(() => undefined);
  const packed = encodings.includes('gzip') ? await read(`${name}.gz`) : undefined;
  const file = packed ?? (extname(name) ? await read(name) : undefined);
  if (file) {
    const headers = {
      'content-type': types[extname(name)] ?? 'application/octet-stream',
      // Built files carry their content's hash in their name.
      'cache-control': name.startsWith('/_expo/') ? 'max-age=31536000, immutable' : 'no-cache',
      ...(packed && { 'content-encoding': 'gzip' }),
    };
    return new Response(file, { headers });
  }
  // A page from before an update would take another answer for the file, and not ask again.
  if (/^\/(_expo|assets)\//.test(name)) return new Response(null, { status: 404 });
  const page = await readFile(join(folder, 'index.html'));
  return new Response(page, {
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-cache' },
  });
}
