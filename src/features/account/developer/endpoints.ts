/*
 * Offers a developer a choice of servers and stores the chosen address as an override. Pressing
 * the row reads the clipboard first, then opens a sheet with the fixed endpoints, the copied one
 * if it is usable, and a way to remove the override. The stored override comes back through the
 * selector as the details of the row.
 */
import { z } from 'zod';
import { getCopiedText } from '@/platform/clipboard';
import { log } from '@/platform/log';
import { developer, serverUrl } from '@/platform/settings';
import { getApolloUrlOverride, setApolloUrlOverride } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useActionSheet } from '@/ui/modals';

const toEndpoint = (host: string) => `http://${host}:8000/graphql`;

const ENDPOINTS = {
  PRODUCTION: `${serverUrl}/graphql`,
  DEVELOPMENT: `${developer.serverUrl}/graphql`,
  LOCAL: toEndpoint('localhost'),
};

/**
 * A host alone, since toEndpoint puts the scheme before it and the port and path after it. A
 * copied "x.com/path" is therefore refused.
 */
const bareHost = z.union([z.ipv4(), z.string().regex(z.regexes.domain)]);

/** The server on a machine whose name or number was copied. */
async function readCopiedEndpoint(): Promise<string | undefined> {
  try {
    const host = bareHost.safeParse((await getCopiedText()).trim());
    return host.success ? toEndpoint(host.data) : undefined;
  } catch (error) {
    // The function then returns undefined, so the sheet still opens, only without the CLIPBOARD
    // option.
    log.warn('The clipboard could not be read', error);
  }
}

/** Lets a developer choose which server answers from the next request on. */
export function useEndpointChooser() {
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const override = useAppSelector(getApolloUrlOverride);
  const details = `Currently: ${override ?? 'none'}`;

  const choose = async () => {
    // Read anew at each press, so the sheet offers what is on the clipboard now. Both optional
    // entries below are falsy when they do not apply.
    const copied = await readCopiedEndpoint();
    const option = (text: string, endpoint: string) => ({
      text,
      type: 'secondary',
      onPress: () => void dispatch(setApolloUrlOverride(endpoint)),
    });
    showActionSheet({
      title: 'Choose an API endpoint',
      text: details,
      options: [
        Object.entries(ENDPOINTS).map(([name, endpoint]) =>
          option(`${name} (${new URL(endpoint).host})`, endpoint),
        ),
        copied && option(`CLIPBOARD (${copied})`, copied),
        override && {
          text: 'Remove override',
          type: 'destructive',
          onPress: () => void dispatch(setApolloUrlOverride()),
        },
        { text: 'Cancel', type: 'secondary' },
      ],
    });
  };
  return { details, choose };
}
