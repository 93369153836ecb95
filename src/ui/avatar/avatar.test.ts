import { DEFAULT_AVATAR, getAvatarUrl } from '.';

test.each([[undefined], [''], ['null'], ['undefined'], [4], ['4'], ['not an address']])(
  'no picture stands at %p',
  (value) => expect(getAvatarUrl(value)).toBe(DEFAULT_AVATAR),
);

test('an address stays as it is', () => {
  expect(getAvatarUrl('https://files.test/avatar-1.jpeg')).toBe('https://files.test/avatar-1.jpeg');
});
