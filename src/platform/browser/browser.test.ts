import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { openOutside } from './index.ts';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => undefined) }));

test('the system, which would open the app anew, gets no address of the app', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openOutside('https://stackory.app/terms');
  openOutside('market://details?id=app.stackory');
  expect(openBrowserAsync).toHaveBeenCalledWith('https://stackory.app/terms');
  expect(openURL.mock.calls).toEqual([['market://details?id=app.stackory']]);
});
