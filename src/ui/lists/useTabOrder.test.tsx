/*
 * Renders absolutely placed rows in a mixed order and expects a Tab key press to put their
 * elements in order from top to bottom, with the focus kept.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useTabOrder } from './useTabOrder';

function Rows({ places }: { places: number[] }) {
  useTabOrder();
  return (
    <ul>
      {places.map((place) => (
        <li
          key={place}
          style={{ flexDirection: 'column', position: 'absolute', left: 0, top: place, opacity: 1 }}
        >
          <button type="button">{place}</button>
        </li>
      ))}
    </ul>
  );
}

test('the focus goes through the rows as they are seen, also once they have changed', () => {
  const { rerender } = render(<Rows places={[80, 120, 0, 40]} />);
  const read = () => screen.getAllByRole('button').map(({ textContent }) => Number(textContent));
  const focused = screen.getByRole('button', { name: '40' });
  focused.focus();
  fireEvent.keyDown(focused, { key: 'Tab' });
  expect(read()).toEqual([0, 40, 80, 120]);
  expect(document.activeElement).toBe(focused);

  // The places are the keys: the row at 80 gives way to a new one at 160, while the others, the
  // focused one among them, keep their elements.
  rerender(<Rows places={[160, 120, 0, 40]} />);
  fireEvent.keyDown(focused, { key: 'Tab' });
  expect(read()).toEqual([0, 40, 120, 160]);
});
