import { createContext } from 'react';
import { answersRestored } from '@/api/apollo';
import { getDeeplinkForMessage, getDeeplinkForURL } from '@/navigation';
import { getInitialAddress } from '@/platform/app-links';
import { getInitialMessage, type PushMessage } from '@/platform/push';

/** What the player started the app with. */
export interface Start {
  link?: string;
  message?: PushMessage;
}

async function readStart(): Promise<Start> {
  const address = await getInitialAddress();
  if (address) return { link: getDeeplinkForURL(address) };
  const message = await getInitialMessage();
  return message ? { message, link: getDeeplinkForMessage(message.data) } : {};
}

const PATIENCE = 1000;

/** A device that doesn't answer keeps nobody from their records. */
export const readStartInTime = (): Promise<Start> =>
  Promise.race([
    Promise.all([readStart().catch(() => ({})), answersRestored]).then(([known]) => known),
    new Promise<Start>((done) => setTimeout(() => done({}), PATIENCE)),
  ]);

export const StartContext = createContext<Start>({});
