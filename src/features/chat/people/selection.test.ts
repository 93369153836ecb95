import {
  applyChanges,
  getLocked,
  MOST_MEMBERS,
  noChanges,
  type Person,
  toggleMember,
  togglePerson,
} from './selection';

const person = (id: string) => ({ id }) as Person;
const people = (ids: string) => [...ids].map(person);
const idsOf = (list: readonly Person[]) => list.map(({ id }) => id).join('');

test('a new group takes 32 contacts', () => {
  const full = Array.from({ length: MOST_MEMBERS }, (_, index) => person(`${index}`));
  expect(togglePerson(full, person('one more'))).toBe(full);
  expect(togglePerson(togglePerson(full, person('0')), person('one more'))).toHaveLength(MOST_MEMBERS);
});

test.each([
  ['ab', 'c', 'abc', 'abc'], // a group of two can only grow
  ['ab', 'cd', 'abcd', 'a'],
  ['ab', 'cdd', 'abc', 'abc'],
  ['abcd', 'b', 'acd', 'acd'],
  ['abcd', 'bc', 'acd', 'acd'], // three stay
  ['abcd', 'bb', 'abcd', 'a'],
])('the group %s, pressed %s, becomes %s with %s locked', (members, presses, expected, locked) => {
  const group = people(members);
  const changes = people(presses).reduce((now, each) => toggleMember(group, now, each), noChanges);
  const selected = applyChanges(group, changes);
  expect(idsOf(selected)).toBe(expected);
  expect(idsOf(getLocked(selected, ['a']))).toBe(locked);
});

test('who left or came meanwhile stays away or in', () => {
  const changes = people('be').reduce((now, each) => toggleMember(people('abcd'), now, each), noChanges);
  expect(idsOf(applyChanges(people('abdf'), changes))).toBe('adfe');
});
