import { type Context, type Feature, signedIn } from '../context.ts';

/** `data` tells the app what the message opens. */
export interface PushMessage {
  title?: string;
  body?: string;
  data: Record<string, string>;
}

/** Reaches every device that the user registered and that listens at the moment. */
export function push({ sql, events }: Context, userId: string, message: PushMessage) {
  for (const { token } of sql.all`SELECT token FROM push_tokens WHERE user_id = ${userId}`) {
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
      let send: (message: PushMessage) => void;
      const stream = new ReadableStream<string>({
        start(controller) {
          controller.enqueue(':\n\n');
          send = (message) => controller.enqueue(`data: ${JSON.stringify(message)}\n\n`);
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
