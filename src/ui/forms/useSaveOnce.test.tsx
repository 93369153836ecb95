import { act } from '@testing-library/react';
import { callInApp, navigation } from '../../../test/render';
import { useSaveOnce } from './useSaveOnce';

test('a form that the server refused may be sent again, and closes once it is saved', async () => {
  const answers = [
    Promise.reject(new Error('offline')),
    Promise.resolve('Taken.'),
    Promise.resolve(undefined),
  ];
  const save = jest.fn(() => answers.shift());
  const showError = jest.fn();
  const press = callInApp(() => useSaveOnce(save, { showError }));

  await act(async () => {
    await expect(press()).rejects.toThrow('offline');
    await press();
    expect(showError).toHaveBeenCalledWith('Taken.');
    expect(navigation.goBack).not.toHaveBeenCalled();
    await Promise.all([press(), press()]);
    await press();
  });
  expect(save).toHaveBeenCalledTimes(3);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
