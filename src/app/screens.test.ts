import { getScreensIn, getStacksIn, routes, type StackName, stacks } from '@/navigation';
import { screens } from './screens';

test('every route has its screen, and every stack holds the one it begins with', () => {
  expect(Object.keys(screens).sort()).toEqual(Object.keys(routes).sort());
  for (const [name, { first }] of Object.entries(stacks)) {
    const held = [...getStacksIn(name as StackName), ...getScreensIn(name as StackName)];
    expect([name, held.map(([inner]) => inner)]).toEqual([name, expect.arrayContaining([first])]);
  }
});
