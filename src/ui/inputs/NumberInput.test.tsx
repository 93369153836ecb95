import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { UnstyledNumberInput, type UnstyledNumberInputProps } from './NumberInput';

function Form(props: Partial<UnstyledNumberInputProps>) {
  const [value, setValue] = useState(props.value);
  return (
    <>
      <UnstyledNumberInput
        {...props}
        value={value}
        onChangeValue={setValue}
        onClear={() => setValue(undefined)}
      />
      <button type="button" onClick={() => setValue(200)}>
        {String(value)}
      </button>
    </>
  );
}
const field = () => screen.getByRole<HTMLInputElement>('textbox');
const value = () => screen.getByRole('button').textContent;

test('the typed text stays while it stands for the value, and gives way to a new value', async () => {
  render(<Form value={0} />);
  expect(field().value).toBe('');
  await userEvent.type(field(), '1.50');
  expect([field().value, value()]).toEqual(['1.50', '1.5']);
  await userEvent.click(screen.getByRole('button'));
  expect(field().value).toBe('200');
});

test('an emptied field takes the next digits alone, also where emptiness counts as 0', async () => {
  const onChangeValue = jest.fn();
  const props = { onChangeValue, onClear: () => onChangeValue(0) };
  const { rerender } = render(<UnstyledNumberInput {...props} value={800} />);
  await userEvent.clear(field());
  rerender(<UnstyledNumberInput {...props} value={0} />);
  await userEvent.type(field(), '25');
  expect(field().value).toBe('25');
});

test('a field left empty becomes 0 unless it may stay empty', async () => {
  const { unmount } = render(<Form value={5} />);
  await userEvent.clear(field());
  await userEvent.tab();
  expect([field().value, value()]).toEqual(['0', '0']);
  await userEvent.click(field());
  await userEvent.tab();
  expect([field().value, value()]).toEqual(['0', '0']);
  await userEvent.click(field());
  await userEvent.keyboard('25');
  expect(value()).toBe('25');
  unmount();

  render(<Form value={5} allowUndefined />);
  await userEvent.clear(field());
  await userEvent.tab();
  expect([field().value, value()]).toEqual(['', 'undefined']);
});

test.each([
  [false, '1,000', 1000],
  [false, '12.345.678,5', 12_345_678.5],
  [false, '3,810.20', 3810.2],
  [false, '1,5', 1.5],
  [false, '0.125', 0.125],
  [true, '1.125', 1.125],
])('with a factor: %s, "%s" typed key by key is %d', async (isFactor, text, number) => {
  render(<Form isFactor={isFactor} />);
  await userEvent.type(field(), text);
  expect([field().value, value()]).toEqual([text, String(number)]);
});

test('an amount that the app fills in shows two decimals, and stays exact until it is touched', async () => {
  render(<Form value={1234.5678} />);
  await userEvent.click(field());
  await userEvent.tab();
  expect([field().value, value()]).toEqual(['1234.57', '1234.5678']);
  await userEvent.click(field());
  await userEvent.keyboard('{ArrowRight}{Backspace}');
  expect(value()).toBe('1234.5');
});
