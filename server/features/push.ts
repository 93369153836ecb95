import { type Context, type Feature, signedIn } from '../context.ts';

/** `data` tells the app what the message opens. */
export interface PushMessage {
  title?: string;
  body?: string;
  data: Record<string, string>;
}

const MOST_DEVICES = 20;
/** Connections of one device. */
const MOST_STREAMS = 20;
const MOST_UNREAD = 100;

/** Reaches every device that the user registered and that listens at the moment. */
export function push({ sql, events }: Context, userId: string, message: PushMessage) {
  for (const { token } of sql.all`SELECT token FROM push_tokens
    WHERE user_id = ${userId} ORDER BY rowid DESC LIMIT ${MOST_DEVICES}`) {
    events.emit(`push ${token}`, message);
  }
}

export const pushMessages: Feature = {
  resolvers: {
    updateDeviceTokens({ input: { token, invalidatedToken } }, context) {
      context.sql.run`DELETE FROM push_tokens WHERE token = ${invalidatedToken ?? null}`;
      if (token) context.sql.run`INSERT OR REPLACE INTO push_tokens VALUES (${token}, ${signedIn(context)})`;
      return true;
    },
  },

  // The push service itself. Whoever holds a token may read its messages and give it up, without an account.
  routes: {
    'GET /push/:token'(_request, { events }, { token }) {
      // The oldest gives way: a network that went away may have left it behind.
      const streams = events.listeners(`push ${token}`) as (() => void)[];
      if (streams.length >= MOST_STREAMS) events.off(`push ${token}`, streams[0]!);
      let send: (message: PushMessage) => void;
      const stream = new ReadableStream<string>({
        start(controller) {
          controller.enqueue(':\n\n');
          // Who doesn't read them gets no more.
          send = (message) => {
            if (controller.desiredSize! > -MOST_UNREAD)
              controller.enqueue(`data: ${JSON.stringify(message)}\n\n`);
          };
          events.on(`push ${token}`, send);
        },
        cancel: () => void events.off(`push ${token}`, send),
      });
      const headers = { 'content-type': 'text/event-stream', 'cache-control': 'no-cache' };
      return new Response(stream.pipeThrough(new TextEncoderStream()), { headers });
    },

    'DELETE /push/:token'(_request, { sql }, { token = '' }) {
      sql.run`DELETE FROM push_tokens WHERE token = ${token}`;
      return Response.json(true);
    },
  },
};
