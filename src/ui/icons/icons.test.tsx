import { render } from '@testing-library/react';
import { Icon, PNG_ICONS } from '.';

test('every icon of the table draws, and a name that it lacks draws nothing', () => {
  expect(Object.keys(PNG_ICONS)).toHaveLength(104);
  for (const name of Object.keys(PNG_ICONS)) {
    const { container, unmount } = render(<Icon name={name} />);
    expect([name, container.querySelector('svg')?.getAttribute('width')]).toEqual([name, '12']);
    unmount();
  }
  expect(render(<Icon name="constructor" />).container.innerHTML).toBe('');
});
