import { onMessage } from './index.web';

test('a device that is registered already is reached as soon as the page is there', () => {
  const streams: { url: string; onmessage?: (event: { data: string }) => void }[] = [];
  class Stream {
    constructor(readonly url: string) {
      streams.push(this);
    }
  }
  Object.assign(globalThis, { EventSource: Stream });
  localStorage.setItem('push-token', 'token-1');

  const listener = jest.fn();
  onMessage(listener);
  expect(streams[0]!.url).toMatch(/\/push\/token-1$/);
  streams[0]!.onmessage?.({ data: '{"data":{"packageId":"p1"}}' });
  expect(listener).toHaveBeenCalledWith({ data: { packageId: 'p1' } });
});
