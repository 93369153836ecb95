import { webAddress } from '@/i18n/addresses';
import { openPage } from '@/platform/browser';
import { log } from '@/platform/log';
import { shortLinkAddress } from '@/platform/settings';

const SCHEME = 'stackory://';
export const getLinkPath = (link: string): string => link.replace(SCHEME, '');
export const linkPrefixes = [SCHEME, webAddress, shortLinkAddress];

/** The pages of the web that the app has too. */
const pages = [
  ['/table-draw/', 'tabledraw/'],
  ['/home/table-draw/', 'tabledraw/'],
  ['/chip-count/', 'chipcounttable/'],
  ['/package/', 'publicpackage/'],
  ['/u/', 'publicprofile/'],
  ['/s/', 'publicsession/'],
  ['/hand/', 'hand/'],
  // Brings the key to an account for the screen that asked: no link, and nothing to show to a browser.
  ['/google', 'google'],
] as const;

function convert(url: string): string | undefined {
  if (url.startsWith(`${webAddress}/@`)) {
    const handle = /@([^/]+)/.exec(url)?.[1];
    return handle ? `publicprofile/${handle}` : undefined;
  }
  const { host, pathname } = new URL(url);
  if (host === new URL(shortLinkAddress).host) return `publicprofile/${pathname.slice(1)}`;
  const page = pages.find(([path]) => pathname.startsWith(path));
  return page && page[1] + pathname.slice(page[0].length);
}

/**
 * The app link that an address stands for. The app's own web pages that it has no screen for open in the
 * browser over the home screen. What is no address at all, as a link's path, stays as it is.
 */
export function getDeeplinkForURL(url: string): string {
  // A browser has only the path of a link that somebody shared. The app's own addresses begin otherwise.
  if (/^\/(@|[su]\/|package\/|(home\/)?table-draw\/|chip-count\/)/.test(url))
    return getDeeplinkForURL(webAddress + url);
  if (url.startsWith(SCHEME) || !URL.canParse(url)) return url;
  const link = convert(url);
  if (link) return SCHEME + link;
  if (url.startsWith(`${webAddress}/`)) {
    log.info('An address without a screen opens in the browser');
    openPage(url);
  }
  return `${SCHEME}home`;
}
