import { track } from './index';

test.each([
  ['OPEN_PUSH_NOTIFICATION', 'SY_OPEN_PUSH_NOTIFICATION'],
  ['a b-c', 'SY_abc'],
  ['?!', 'SY_'],
  ['x'.repeat(50), `SY_${'x'.repeat(37)}`],
])('%s is sent as %s', (name, event) => {
  const info = jest.spyOn(console, 'info').mockImplementation();
  track(name);
  expect(info).toHaveBeenCalledWith(`Track ${event}`);
});
