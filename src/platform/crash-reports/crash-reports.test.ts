import './index';

test('an error in a press or a timer is reported, and a promise that fails with nobody waiting', () => {
  const send = jest.spyOn(console, 'error').mockImplementation();
  const [error, reason] = [new Error('in a press'), new Error('in a promise')];
  window.dispatchEvent(new ErrorEvent('error', { error }));
  window.dispatchEvent(new ErrorEvent('error', { message: 'ResizeObserver loop completed' }));
  window.dispatchEvent(Object.assign(new Event('unhandledrejection'), { reason }));
  expect(send.mock.calls.map(([, sent]) => sent)).toEqual([error, reason]);
});
