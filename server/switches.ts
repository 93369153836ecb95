import { setTimeout } from 'node:timers/promises';
import type { Route } from './context.ts';

interface Disturbance {
  /** In milliseconds. */
  delay?: number;
  /** Both are given in place of the real answer, and nothing is done. */
  status?: number;
  answer?: unknown;
  /** The work is done, but the client never hears of it. */
  loseAnswer?: boolean;
}

/** How tests watch the requests and disturb the next one of a name: an operation or a route. */
export function createSwitches() {
  const requests: { name: string; variables?: unknown; headers: object }[] = [];
  const disturbances = new Map<string, Disturbance>();
  const disturbNext = (name: string, disturbance: Disturbance) => void disturbances.set(name, disturbance);

  const routes: Record<string, Route> = {
    'GET /test/requests': () => Response.json(requests),
    async 'POST /test/disturb-next'(request) {
      const { name, ...disturbance } = await request.json();
      disturbNext(name, disturbance);
      return Response.json(true);
    },
  };

  async function disturb(route: string, request: Request, work: () => Response | Promise<Response>) {
    const operation =
      route === 'POST /graphql'
        ? await request
            .clone()
            .json()
            .catch(() => undefined)
        : undefined;
    const name = operation?.operationName ?? route;
    requests.push({ name, variables: operation?.variables, headers: Object.fromEntries(request.headers) });
    const { delay, status, answer, loseAnswer } = disturbances.get(name) ?? {};
    disturbances.delete(name);
    await setTimeout(delay);
    if (status || answer) return Response.json(answer ?? null, { status });
    const response = await work();
    return loseAnswer ? new Response(null, { status: 504 }) : response;
  }

  return { requests, disturbNext, routes, disturb };
}
