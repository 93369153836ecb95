import { remoteConfig } from './index';

test('fetched values stay in force, and are not asked for again within five minutes', async () => {
  remoteConfig.setDefaults({ flag: true });
  const answer = { faq_url: 'https://faq.test' };
  const fetched = jest.fn(async () => ({ ok: true, json: async () => answer }));
  globalThis.fetch = fetched as never;
  const start = Date.now();
  const now = jest.spyOn(Date, 'now').mockReturnValue(start);

  expect(remoteConfig.get('faq_url')).toEqual({ value: '', source: 'static' });
  expect(await remoteConfig.fetchAndActivate()).toBe(true);
  expect(remoteConfig.get('faq_url')).toEqual({ value: 'https://faq.test', source: 'remote' });
  expect(remoteConfig.get('flag')).toEqual({ value: 'true', source: 'default' });

  now.mockReturnValue(start + 299_999);
  expect([await remoteConfig.fetchAndActivate(), fetched.mock.calls.length]).toEqual([false, 1]);
  now.mockReturnValue(start + 300_000);
  expect([await remoteConfig.fetchAndActivate(), fetched.mock.calls.length]).toEqual([false, 2]);
});
