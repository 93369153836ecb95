/*
 * Tests the check of the profile form, first the rules that need no server and then the lookup of
 * a changed username, with a double in place of HTTP.
 */
import { answers, requests } from '@/platform/http/double';
import { getValidationSchema, initialValues } from './values';

/**
 * Passes every rule as it stands, so a case that spoils one field may bring up that field's error
 * and no other.
 */
const ann = { ...initialValues, handle: 'ann', name: 'Ann Archer' };
/**
 * Shared by all the tests here, and with it the memory of usernames that were looked up.
 */
const check = getValidationSchema({ originalUsername: 'ann' });
const lookUp = (handle: string) => `${location.origin}/username/available?username=${handle}`;

test.each([
  ['handle', '', 'Username is required.'],
  ['handle', 'a'.repeat(21), 'Your username can be maximum 20 characters long.'],
  ['handle', 'Ann', 'Username can only contain lowercase characters and numbers.'],
  ['handle', 'ann archer', 'Username can only contain lowercase characters and numbers.'],
  ['name', 'An', 'Your name should be at least 3 characters.'],
  ['name', 'a'.repeat(80), undefined],
  ['name', 'a'.repeat(81), 'Your name can be maximum 80 characters.'],
  ['gpiUrl', 'www.example.org/ann', 'This should be a full web address, beginning with https://'],
  ['gpiUrl', 'https://www.example.org/ann', undefined],
] as const)('%s "%s": %s', async (field, text, error) => {
  const errors = await check({ ...ann, [field]: text });
  // Fields without an error are in the result too, as undefined, and have to be filtered out
  // first.
  expect(Object.entries(errors).filter(([, found]) => found)).toEqual(error ? [[field, error]] : []);
  // A malformed username fails before the lookup, and 'ann' is the saved one, so no case may reach
  // the server.
  expect(requests).toEqual([]);
});

test('only another username is looked up, and once; without an answer it passes', async () => {
  answers.set(lookUp('bob'), { available: false });
  const errorOf = async (handle: string) => (await check({ ...ann, handle })).handle;
  // Both checks of 'bob' start before an answer is there, so they have to share one request.
  expect(await Promise.all(['ann', 'bob', 'bob'].map(errorOf))).toEqual([
    undefined,
    'This username is already taken.',
    'This username is already taken.',
  ]);
  expect(requests).toHaveLength(1);
  // No answer is set for 'carl' yet, so the lookup fails and the name passes. The failure isn't
  // remembered, which is why the next check finds the answer set below.
  expect(await errorOf('carl')).toBeUndefined();
  answers.set(lookUp('carl'), { available: false });
  expect(await errorOf('carl')).toBe('This username is already taken.');
});
