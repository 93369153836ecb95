import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { say } from '@/i18n/phrases';
import { Slider } from '.';

function Share({ start }: { start: number }) {
  const [value, setValue] = useState(start);
  return <Slider accessibilityLabel={say('Sizing')} maximum={100} value={value} onValueChange={setValue} />;
}

test.each([
  [50, 'ArrowRight', '51'],
  [50, 'ArrowDown', '49'],
  [0, 'ArrowLeft', '0'],
  [95, 'PageUp', '100'],
  [50, 'Home', '0'],
])('from %i on, %s leads to %s', (start, key, value) => {
  render(<Share start={start} />);
  const slider = screen.getByRole('slider', { name: 'Sizing' });
  fireEvent.keyDown(slider, { key });
  expect(slider.getAttribute('aria-valuenow')).toBe(value);
});
