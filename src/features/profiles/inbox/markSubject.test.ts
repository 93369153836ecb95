import { markSubject } from './markSubject';

test.each([
  ['Ann Archer likes Ann Archer', 'Ann Archer', 'ann', '**Ann Archer** likes Ann Archer'],
  ['ann bell (@ann) announced a session', 'ann bell', 'ann', '**ann bell** (@**ann**) announced a session'],
  ['annotations by ann', null, 'ann', 'annotations by **ann**'],
  ['@ann is Ann', 'Ann', 'ann', '@**ann** is **Ann**'],
  ['You are registered', 'Ann', '', 'You are registered'],
])('%s', (text, name, handle, marked) => {
  expect(markSubject(text, { name, handle })).toBe(marked);
});
