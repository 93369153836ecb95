import { getCountryOfLocale } from './money/countries.ts';
import { sources } from './sources.ts';

test.each([
  ['en-BE', 'BE'],
  ['en-BE-u-fw-mon', 'BE'],
  ['zh-Hans-CN', 'CN'],
])('a phone with the locale %s is in %s', (locale, country) => {
  const asked = jest.spyOn(Intl, 'DateTimeFormat');
  asked.mockReturnValue({ resolvedOptions: () => ({ locale }) } as Intl.DateTimeFormat);
  expect(getCountryOfLocale(sources.locale())).toBe(country);
  asked.mockRestore();
});
