import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { openOutside, openPage } from './index.ts';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => undefined) }));

test('the system, which would open the app anew, gets no address of the app', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openOutside('https://stackory.app/terms');
  openOutside('market://details?id=app.stackory');
  expect(openBrowserAsync).toHaveBeenCalledWith('https://stackory.app/terms', expect.anything());
  expect(openURL.mock.calls).toEqual([['market://details?id=app.stackory']]);
});

test('only web pages open over the app, and none of them can reach it', () => {
  jest.mocked(openBrowserAsync).mockClear();
  for (const url of ['javascript:alert(1)', 'intent://scan', 'file:///data', 'HTTPS://example.org/a'])
    openPage(url);
  expect(jest.mocked(openBrowserAsync).mock.calls).toEqual([
    ['HTTPS://example.org/a', { windowFeatures: 'noopener' }],
  ]);
});
