import { openedPages } from '@/platform/browser/double';
import { getDeeplinkForURL } from './addresses';
import { getDeeplinkForMessage } from './messages';
import { getAddress, readPath } from './paths';
import { readChatsLink } from './useOpenAppLink';

const web = 'https://stackory.app';

test.each([
  [`${web}/@anna/posts`, 'stackory://publicprofile/anna'],
  [`${web}/u/anna?from=mail`, 'stackory://publicprofile/anna'],
  ['https://stackory.link/anna', 'stackory://publicprofile/anna'],
  [`${web}/home/table-draw/7`, 'stackory://tabledraw/7'],
  [`${web}/package/p1`, 'stackory://publicpackage/p1'],
  [`${web}/s/s1`, 'stackory://publicsession/s1'],
  [`${web}/google#id_token=secret`, 'stackory://google'],
  ['stackory://hand/h1', 'stackory://hand/h1'],
  ['/s/s1', 'stackory://publicsession/s1'],
  ['/@anna', 'stackory://publicprofile/anna'],
  ['/package/p1', 'stackory://publicpackage/p1'],
  ['/table-draw/7', 'stackory://tabledraw/7'],
  ['/home/table-draw/7', 'stackory://tabledraw/7'],
  ['/chip-count/7', 'stackory://chipcounttable/7'],
  ['/feed', '/feed'],
  ['', ''],
])('%s stands for %s', (address, link) => {
  expect(getDeeplinkForURL(address)).toBe(link);
  expect(openedPages).toEqual([]);
});

test('a page of the web that the app lacks opens in the browser over the home screen', () => {
  expect(getDeeplinkForURL(`${web}/terms`)).toBe('stackory://home');
  expect(getDeeplinkForURL('https://elsewhere.com/terms')).toBe('stackory://home');
  expect(openedPages).toEqual([`${web}/terms`]);
});

test.each([
  [{ type: 'NEW_COMMENT', sessionId: 's1', targetId: 't/1' }, 'publicsession/s1/comments/t%2F1'],
  [{ type: 'NEW_STAKING_REPORT', packageId: 'p1', sessionId: 's1' }, 'purchasedpackage/p1/report'],
  [{ type: 'PURCHASE_REQUEST_RESPONSE', packageId: 'p1', message: 'Anna accepted' }, 'purchasedpackage/p1'],
  [{ type: 'NEW_INDEPENDENT_POST_LIKE', postId: '50%?' }, 'feed/{"postId":"50%25%3F"}'],
  [{ type: 'NEW_INDEPENDENT_POST', followerHandle: 'anna', sessionId: 's1' }, 'publicprofile/anna'],
  [{ chatId: 'c1' }, 'chats/c1'],
])('the message %j leads to %s', (message, path) => {
  expect(getDeeplinkForMessage(message)).toBe(`stackory://${path}`);
});

test.each([
  { type: 'PURCHASE_REQUEST_RESPONSE', sessionId: 's1', message: 'declined' },
  { type: 'toString' },
  {},
])('the message %j leads nowhere', (message) => expect(getDeeplinkForMessage(message)).toBeUndefined());

/** The page at the end of the way and what it is given. */
function pageOf(path: string) {
  type Step = { name?: string; screen?: string; params?: Step };
  let page = readPath(path) as Step | undefined;
  while (page?.params?.screen) page = page.params;
  return page && [page.screen ?? page.name, page.params];
}

test.each([
  ['/home', ['Home', {}]],
  ['google', undefined],
  ['feed/{"postId":"50%25%3F"}', ['Feed', { deeplinkInput: '{"postId":"50%?"}' }]],
  ['/package/p1/stakers', ['StakingPackage', { pkgId: 'p1', tab: 'stakers' }]],
  ['publicprofile/mychats?x=1', ['PublicProfileScreen', { handle: 'mychats' }]],
  ['/hand/h%2F1/', ['PublicHand', { handRef: 'h/1' }]],
  ['/hand', undefined],
  ['/home/of/nobody', undefined],
  ['/publicprofile/50%', undefined],
  ['/constructor', undefined],
  ['/', undefined],
])('%s opens %j', (path, page) => expect(pageOf(path)).toEqual(page));

test.each([
  ['chats', ''],
  ['/chats/c%2F1', 'c/1'],
  ['/publicprofile/chats', undefined],
  ['/chats/%', undefined],
])('%s is about the chat %j', (path, chat) => expect(readChatsLink(path)).toBe(chat));

test('the address names the page in front or the nearest one below that a link could open, and no record', () => {
  const hand = { name: 'ExploitAnalysis', params: { hand: { id: 'h1' } } };
  const tabs = (name: string, ...routes: { name: string; params?: object }[]) => ({
    name: 'Main',
    state: {
      index: 1,
      routes: [{ name: 'StatsStack' }, { name, state: { routes } }, { name: 'ToolsStack' }],
    },
  });
  const pkg = { name: 'StakingPackage', params: { pkgId: 'p1' } };
  expect(getAddress({ routes: [tabs('HomeStack', { name: 'Home' }, pkg)] })).toBe('/own-package/p1');
  const profile = { name: 'PublicProfileScreen', params: { handle: 'a/b', onDone: () => undefined } };
  expect(getAddress({ routes: [tabs('HomeStack', { name: 'Home' })] })).toBe('/home');
  expect(getAddress({ routes: [tabs('SocialStack', { name: 'Feed' }, profile)] })).toBe(
    '/publicprofile/a%2Fb',
  );
  expect(getAddress({ routes: [tabs('SocialStack', { name: 'Feed' }, profile), hand, hand] })).toBe(
    '/publicprofile/a%2Fb?above=2',
  );
});
