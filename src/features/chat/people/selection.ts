import type { UserSearchResultFragmentFragment } from '@/api/operations';

export type Person = UserSearchResultFragmentFragment;
type People = readonly Person[];

/** In a group, not counting whoever begins it. */
export const MOST_MEMBERS = 32;
/** In a group whose members are changed. */
export const FEWEST_MEMBERS = 3;

const has = (people: People, { id }: Person): boolean => people.some((person) => person.id === id);
const without = (people: People, { id }: Person): People => people.filter((person) => person.id !== id);

/** Takes a person out of the list, or puts them at its end while there is room. */
export function togglePerson(people: People, person: Person): People {
  if (has(people, person)) return without(people, person);
  return people.length < MOST_MEMBERS ? [...people, person] : people;
}

/** What an admin changes in a group, from which others go, and into which others come, meanwhile. */
export interface Changes {
  added: People;
  removed: People;
}
export const noChanges: Changes = { added: [], removed: [] };

export const applyChanges = (members: People, { added, removed }: Changes): People => [
  ...members.filter((person) => !has(removed, person)),
  ...added.filter((person) => !has(members, person)),
];

export function toggleMember(members: People, changes: Changes, person: Person): Changes {
  const { added, removed } = changes;
  const selected = applyChanges(members, changes);
  if (has(selected, person)) {
    if (selected.length <= FEWEST_MEMBERS) return changes;
    return { added: without(added, person), removed: [...removed, person] };
  }
  if (selected.length >= MOST_MEMBERS) return changes;
  return { added: [...added, person], removed: without(removed, person) };
}

export const getLocked = (selected: People, adminIds: readonly string[]): People =>
  selected.length <= FEWEST_MEMBERS ? selected : selected.filter(({ id }) => adminIds.includes(id));
