import { act, fireEvent, screen } from '@testing-library/react';
import { getRestEndpoint } from '@/api/apollo';
import { answers, requests } from '@/platform/http/double';
import { microphone } from '@/platform/recorder/double';
import { navigation, renderScreen } from '../../../../test/render';
import { registerVoiceDataCallback } from './callbacks';
import { VoiceRecordingScreen } from './VoiceRecordingScreen';

const address = `${getRestEndpoint()}/voice/create-session`;
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

async function open(callbackId?: string) {
  jest.useFakeTimers();
  renderScreen(VoiceRecordingScreen, { callbackId });
  await wait(300);
}

test('what was understood reaches the form that waits, once', async () => {
  const form = jest.fn();
  answers.set(address, { type: 'Cashgame', buyin: 200 });
  await open(registerVoiceDataCallback(form));
  expect(screen.getByText('Listening...')).toBeTruthy();
  const send = screen.getByRole('button', { name: 'Send' });
  fireEvent.click(send);
  fireEvent.click(send);
  await wait(0);
  expect(microphone.state).toBe('finished');
  expect(requests.map(({ url }) => url)).toEqual([address]);
  expect((requests[0]!.options!.body as FormData).get('audio')).toMatchObject({ name: 'recording.m4a' });
  expect(form.mock.calls).toEqual([[{ type: 'Cashgame', buyin: '200' }]]);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('without a microphone the screen says so, and offers nothing to send', async () => {
  microphone.isAllowed = false;
  await open();
  expect(screen.getByText('No microphone')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
});
