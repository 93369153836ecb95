import type { SessionUpdateItemFragmentFragment as SessionUpdateItem } from '@/api/operations';
import { renderInApp } from '../../../test/render';
import { FeedItem } from './FeedItem';

const tip = { __typename: 'ExpenseEvent', category: 'tip', amount: 5 };
const night = { __typename: 'BreakEvent', visualisationMethod: 'night', minutes: 840 };
const ann = { playerName: 'Ann Ace', playerHandle: 'ann' };

const draw = (event: object, player: object, isAlone?: boolean) => {
  const nothing = { id: '1', timestamp: 0, comments: [], likes: [], suggestedLikes: [], imgUris: [] };
  const session = { playerId: 'p', currency: 'EUR', ...player, events: [{ ...nothing, ...event }] };
  const item = { __typename: 'SessionUpdateItem', session } as unknown as SessionUpdateItem;
  return renderInApp(<FeedItem item={item} disableProfileBadge={isAlone} />).container.textContent;
};

test.each([
  ['a cost', tip, ann, /^Tip.* - Ann Ace€5$/],
  ['a cost of who has only a handle', tip, { playerName: '', playerHandle: 'ann' }, /^Tip.* - ann€5$/],
  ['a cost of who has neither', tip, {}, /^Tip.* - Anonymous€5$/],
  ['a rest', night, ann, /^Play resumed at .* - Ann AceRest for 14h - Ann Ace$/],
  ['an update of who has neither', { __typename: 'PostEvent', text: 'Hi' }, {}, /Anonymous· /],
])('%s names its player, but not among the player’s own', (_, event, player, expected) => {
  expect(draw(event, player)).toMatch(expected);
  if (event === tip || event === night) expect(draw(event, player, true)).not.toMatch(/ - |Ann|Anonymous/);
});
