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
const soon = () => new Promise<void>((done) => setTimeout(done, PATIENCE));

/** A device that doesn't answer keeps nobody from their records: then the app starts without the last answers. */
export async function readStartInTime(): Promise<Start> {
  const start = readStart().catch(() => ({}));
  const patience = soon();
  await Promise.race([Promise.all([start, answersRestored]), patience]);
  return Promise.race([start, patience.then(() => ({}))]);
}

export const StartContext = createContext<Start>({});
