import { setTimeout } from 'node:timers/promises';
import type { Route } from './context.ts';

/** A delay in milliseconds, and an answer to give in place of the real one. */
interface Disturbance {
  delay?: number;
  status?: number;
  answer?: unknown;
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

  async function intercept(route: string, request: Request): Promise<Response | undefined> {
    const operation = route === 'POST /graphql' ? await request.clone().json() : undefined;
    const name = operation?.operationName ?? route;
    requests.push({ name, variables: operation?.variables, headers: Object.fromEntries(request.headers) });
    const { delay, status, answer } = disturbances.get(name) ?? {};
    disturbances.delete(name);
    await setTimeout(delay);
    return status || answer ? Response.json(answer ?? null, { status }) : undefined;
  }

  return { requests, disturbNext, routes, intercept };
}
