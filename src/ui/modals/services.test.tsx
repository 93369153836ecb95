import { act, fireEvent, screen } from '@testing-library/react';
import { pressBack } from '@/platform/back-press/double';
import { callInApp } from '../../../test/render';
import { type ActionSheetOptions, useActionSheet } from './ActionSheet';
import { type ConfirmOptions, useConfirm } from './Confirm';
import { type StringPickerOptions, usePicker } from './Picker';

const calls: string[] = [];
const note = (call: string) => () => void calls.push(call);
beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));
const isOpen = () => screen.queryByRole('dialog') !== null;

describe('a confirm', () => {
  const ask = (options: Partial<ConfirmOptions> = {}): ConfirmOptions => ({
    title: 'Delete?',
    buttons: [
      { text: 'Keep', type: 'cancel', onPress: note('kept') },
      {
        text: 'Delete',
        onPress: () => {
          calls.push('deleted');
          return note('after hiding');
        },
      },
    ],
    ...options,
  });

  test('runs what a handler hands back once, 100 ms after it has hidden', async () => {
    const { showConfirm } = callInApp(useConfirm);
    act(() => showConfirm(ask()));
    await press('Delete');
    await wait(200);
    expect([calls, isOpen()]).toEqual([['deleted'], false]);
    await wait(99);
    expect(calls).toEqual(['deleted']);
    await wait(1);
    expect(calls).toEqual(['deleted', 'after hiding']);
    act(() => showConfirm(ask()));
    await press('Keep');
    await wait(1000);
    expect(calls).toEqual(['deleted', 'after hiding', 'kept']);
  });

  test('forgets what a dialog handed back that another replaced before it had hidden', async () => {
    const { showConfirm } = callInApp(useConfirm);
    act(() => showConfirm(ask()));
    await press('Delete');
    act(() => showConfirm(ask()));
    await press('Keep');
    await wait(1000);
    expect(calls).toEqual(['deleted', 'kept']);
  });

  test('takes the first of two quick presses', async () => {
    const { showConfirm } = callInApp(useConfirm);
    act(() => showConfirm(ask()));
    const button = screen.getByRole('button', { name: 'Delete' });
    act(() => {
      fireEvent.click(button);
      fireEvent.click(button);
    });
    expect(calls).toEqual(['deleted']);
  });

  test('answers the back action as its cancel button does, if it has one', async () => {
    const { showConfirm } = callInApp(useConfirm);
    act(() => showConfirm(ask()));
    act(() => void pressBack());
    await wait(200);
    expect([calls, isOpen(), pressBack()]).toEqual([['kept'], false, false]);
    act(() => showConfirm({ buttons: [{ text: 'Fine', onPress: note('fine') }] }));
    act(() => void pressBack());
    await wait(200);
    expect([calls, isOpen()]).toEqual([['kept'], false]);
  });
});

describe('an action sheet', () => {
  const open = async (options: ActionSheetOptions['options']) => {
    const { showActionSheet } = callInApp(useActionSheet);
    act(() => showActionSheet({ title: 'Session', options }));
  };

  test('waits for what a handler promises, but only while it hides', async () => {
    const after = (ms: number, call: string) => async () => {
      await new Promise((done) => setTimeout(done, ms));
      return note(call);
    };
    await open([{ text: 'Quick', onPress: after(199, 'quick') }]);
    await press('Quick');
    await wait(199);
    await wait(1);
    expect(calls).toEqual(['quick']);
  });

  test('drops what comes after it has hidden', async () => {
    await open([
      { text: 'Slow', onPress: async () => new Promise((done) => setTimeout(() => done(note('slow')), 300)) },
    ]);
    await press('Slow');
    await wait(1000);
    expect([calls, isOpen()]).toEqual([[], false]);
  });

  test('leaves out empty entries and ignores disabled ones', async () => {
    await open([false, null, [undefined, { text: 'Share', disabled: true, onPress: note('shared') }]]);
    expect(screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'))).toEqual([
      'Close',
      'Share',
    ]);
    await press('Share');
    expect([calls, isOpen()]).toEqual([[], true]);
  });
});

describe('a value picker', () => {
  const venues = (options: Partial<StringPickerOptions> = {}): StringPickerOptions => ({
    values: ['Rio', 'Aria', 'Rio'],
    onSelect: (value) => calls.push(`chose ${value}`),
    onNewValue: (value) => calls.push(`added ${value}`),
    getNewValueError: (value) => (value ? undefined : 'A venue needs a name.'),
    onDeleteValue: (value) => calls.push(`removed ${value}`),
    getDeleteValueError: (value) => (value === 'Rio' ? 'Sessions use it.' : undefined),
    ...options,
  });

  test('adds a value and chooses it, unless it is refused', async () => {
    const { showStringPicker } = callInApp(usePicker);
    act(() => showStringPicker(venues()));
    expect(screen.getAllByText('Rio')).toHaveLength(1);
    await press('Add a value');
    await press('Add & select');
    expect(screen.getByText('A venue needs a name.')).toBeTruthy();
    fireEvent.change(screen.getByPlaceholderText('enter a new value'), { target: { value: 'Wynn' } });
    expect(screen.queryByText('A venue needs a name.')).toBeNull();
    await press('Add & select');
    expect(calls).toEqual(['added Wynn', 'chose Wynn']);
  });

  test('opens anew with its list, however soon after the last', async () => {
    const { showStringPicker } = callInApp(usePicker);
    act(() => showStringPicker(venues()));
    await press('Add a value');
    act(() => void pressBack());
    await wait(100);
    act(() => showStringPicker(venues()));
    await press('Add a value');
    fireEvent.change(screen.getByPlaceholderText('enter a new value'), { target: { value: 'Wynn' } });
    await wait(1000);
    expect(screen.getByDisplayValue('Wynn')).toBeTruthy();
  });

  test('may open the next picker from its choice', async () => {
    const { showStringPicker } = callInApp(usePicker);
    act(() =>
      showStringPicker(
        venues({ onSelect: () => showStringPicker({ title: 'Which table?', values: ['6'] }) }),
      ),
    );
    fireEvent.click(screen.getByText('Aria'));
    await wait(1000);
    expect(screen.getByText('Which table?')).toBeTruthy();
  });
});
