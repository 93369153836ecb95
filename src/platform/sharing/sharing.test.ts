import { sharePicture } from './index.ts';

const mockGoneTo: object[] = [];
const mockPhone = { isInstalled: true, fails: false };
jest.mock('../settings', () => ({ socialAppId: '42' }));
jest.mock('expo-file-system', () => ({
  File: class {
    base64 = async () => 'cGljdHVyZQ==';
  },
}));
jest.mock('expo-sharing', () => ({ shareAsync: async (uri: string) => mockGoneTo.push({ uri }) }));
jest.mock('react-native-share', () => ({
  __esModule: true,
  Social: { InstagramStories: 'instagramstories' },
  default: {
    isPackageInstalled: async () => ({ isInstalled: mockPhone.isInstalled }),
    async shareSingle(story: object) {
      if (mockPhone.fails) throw new Error('No activity');
      mockGoneTo.push(story);
    },
  },
}));

const story = { app: 'instagram', backgroundColor: '#111130', link: 'https://stackory.app/@ann' } as const;

test.each([
  [
    'into the story, with its colours and link',
    {},
    {
      social: 'instagramstories',
      appId: '42',
      stickerImage: 'data:image/png;base64,cGljdHVyZQ==',
      backgroundTopColor: '#111130',
      backgroundBottomColor: '#111130',
      attributionURL: 'https://stackory.app/@ann',
    },
  ],
  ["to the system's sheet where the app is missing", { isInstalled: false }, { uri: 'file:///a.png' }],
  ["to the system's sheet where the app takes nothing", { fails: true }, { uri: 'file:///a.png' }],
])('a picture goes %s', async (_, phone, gone) => {
  Object.assign(mockPhone, { isInstalled: true, fails: false }, phone);
  await sharePicture({ uri: 'file:///a.png', story });
  expect(mockGoneTo.splice(0)).toMatchObject([gone]);
});
