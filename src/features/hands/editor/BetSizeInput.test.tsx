import { act, fireEvent, screen } from '@testing-library/react';
import { createRef } from 'react';
import { renderInApp } from '../../../../test/render';
import { BetSizeInput, type BetSizeInputHandle } from './BetSizeInput';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test.each([
  ['2.5', 1, 2_500_000],
  ['5000', 4, 5e15], // the next one would be written "5e+21", and read as 5.21
])('%s grows by a million, pressed %d times', async (typed, times, amount) => {
  const sizing = createRef<BetSizeInputHandle>();
  renderInApp(<BetSizeInput ref={sizing} />);
  let answer: Promise<number | undefined> | undefined;
  act(() => {
    answer = sizing.current?.getSizing();
  });
  fireEvent.change(screen.getByRole('textbox', { name: 'Sizing' }), { target: { value: typed } });
  for (let time = 0; time < times; time++) press('x1,000,000');
  press('Confirm');
  expect(await answer).toBe(amount);
});
