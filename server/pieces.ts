import type { Context } from './context.ts';

/** In bytes: so much of a film, and not all of it, is held for a connection that takes it slowly. */
const PIECE = 1024 * 1024;

/** In place of what the file held before. */
export function keepBytes({ sql }: Context, file: string, bytes: Uint8Array) {
  sql.run`DELETE FROM file_pieces WHERE file = ${file}`;
  for (let start = 0; start < bytes.length; start += PIECE)
    sql.run`INSERT INTO file_pieces VALUES (${file}, ${start}, ${bytes.subarray(start, start + PIECE)})`;
}

export const sizeOf = ({ sql }: Context, file: string): number =>
  Number(sql.get`SELECT max(start) + length(data) AS size FROM file_pieces WHERE file = ${file}`?.size);

/** From the first byte up to and without the last. */
export function readBytes({ sql }: Context, file: string, from: number, to: number) {
  let next = from;
  return new ReadableStream<Uint8Array<ArrayBuffer>>(
    {
      pull(controller) {
        if (next >= to) return controller.close();
        // Films from before an update have longer pieces.
        const piece = sql.get`SELECT substr(data, ${next} - start + 1, ${Math.min(PIECE, to - next)}) AS bytes
          FROM file_pieces WHERE file = ${file} AND start <= ${next} ORDER BY start DESC LIMIT 1`;
        const bytes = piece?.bytes as Uint8Array<ArrayBuffer> | undefined;
        if (!bytes?.length) return controller.error(new Error('The file was replaced or deleted meanwhile'));
        next += bytes.length;
        controller.enqueue(bytes);
      },
    },
    { highWaterMark: 0 },
  );
}
