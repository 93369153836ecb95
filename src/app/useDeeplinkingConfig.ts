import type { LinkingOptions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import {
  getAddress,
  getDeeplinkForURL,
  linkPrefixes,
  type RootRoutes,
  readChatsLink,
  readPath,
  useOpenAppLink,
} from '@/navigation';
import { getInitialAddress, onAddress } from '@/platform/app-links';

const PATIENCE = 1000;

async function readStartLink(): Promise<string | undefined> {
  const address = await getInitialAddress();
  return address && getDeeplinkForURL(address);
}

/** The link that started the app. A system that doesn't answer keeps nobody from their records. */
let startLink: Promise<string | undefined> | undefined;
const getStartLink = () =>
  (startLink ??= Promise.race([
    readStartLink(),
    new Promise<undefined>((done) => setTimeout(done, PATIENCE)),
  ]));

const linking: LinkingOptions<RootRoutes> = {
  prefixes: linkPrefixes,
  getInitialURL: getStartLink,
  // Links that come later have a way of their own, which knows the chats too and works in browsers.
  subscribe: () => () => undefined,
  getStateFromPath: (path) => {
    const target = readPath(path);
    if (!target) return undefined;
    const { name, params } = target;
    return { routes: name === 'Main' ? [{ name, params }] : [{ name: 'Main' }, { name, params }] };
  },
  getPathFromState: getAddress,
};

/** What the navigation knows of links, and what it is to do when it stands. */
export function useDeeplinkingConfig() {
  const openAppLink = useOpenAppLink();
  const open = useEffectEvent(openAppLink);
  useEffect(() => onAddress((address) => open(address)), []);

  const onReady = async () => {
    const link = await getStartLink();
    if (link && readChatsLink(link.replace(/^stackory:\/\//, '')) !== undefined) openAppLink(link);
  };
  return { linking, onReady };
}
