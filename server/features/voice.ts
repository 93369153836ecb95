import type { VoiceSessionData } from '../../src/domain/session/voice.ts';
import { readForm } from '../body.ts';
import { type Feature, refuse } from '../context.ts';

export const voice: Feature = {
  routes: {
    /** Nothing understands speech here: whatever is said, the player sat down at their usual table an hour ago. */
    async 'POST /voice/create-session'(request, { sql, viewer, now }) {
      const { audio } = await readForm(request);
      if (!(audio instanceof File) || !audio.size) refuse('There is no recording.');
      const last = sql.get`SELECT data -> 'location' AS location, data -> 'game' AS game, data -> 'stake' AS stake,
          data -> 'currency' AS currency FROM records
        WHERE user_id = ${viewer ?? null} AND kind = 'sessions' AND deleted_at IS NULL AND data ->> 'type' = 'Cashgame'
        ORDER BY data ->> 'start' DESC LIMIT 1`;
      const usual = Object.entries(last ?? {}).flatMap(([key, value]) =>
        value === null ? [] : [[key, JSON.parse(String(value))]],
      );
      const draft: VoiceSessionData = {
        type: 'Cashgame',
        location: 'Riverside Card Room',
        game: "No Limit Hold'em",
        stake: '1/2',
        currency: 'USD',
        ...Object.fromEntries(usual),
        buyin: '200',
        start: new Date(now() - 60 * 60 * 1000).toISOString(),
        completed: false,
      };
      return Response.json(draft);
    },
  },
};
