import { rootRoutes } from './RootNavigator';
import { screens } from './screens';

test('every route has its entry, and every entry that is built names a screen that exists', () => {
  expect(Object.keys(rootRoutes)).toHaveLength(74);
  const withoutEntry = Object.entries(rootRoutes).filter(
    ([name, { navigator }]) => !navigator && !(name in screens),
  );
  expect(withoutEntry).toEqual([]);
  for (const [name, getScreen] of Object.entries(screens)) {
    // `later` answers nothing; a mistyped name of a screen would do so too.
    if (getScreen.name !== 'later') expect([name, typeof getScreen()]).toEqual([name, 'function']);
  }
});
