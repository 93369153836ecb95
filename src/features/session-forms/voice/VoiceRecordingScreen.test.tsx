import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, use, useState } from 'react';
import { getRestEndpoint } from '@/api/apollo';
import { ChatsSheetContext } from '@/navigation';
import { answers, requests } from '@/platform/http/double';
import { microphone } from '@/platform/recorder/double';
import { navigation, renderScreen } from '../../../../test/render';
import { registerVoiceDataCallback } from './callbacks';
import { VoiceRecordingScreen } from './VoiceRecordingScreen';

const address = `${getRestEndpoint()}/voice/create-session`;
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

let showChats: (isOpen: boolean) => void;
function BehindChats(props: ComponentProps<typeof VoiceRecordingScreen>) {
  const chats = use(ChatsSheetContext);
  const [isOpen, setIsOpen] = useState(false);
  showChats = (open) => act(() => setIsOpen(open));
  return (
    <ChatsSheetContext value={{ ...chats, isOpen }}>
      <VoiceRecordingScreen {...props} />
    </ChatsSheetContext>
  );
}

async function open(callbackId?: string) {
  jest.useFakeTimers();
  navigation.goBack.mockClear();
  renderScreen(BehindChats, { callbackId });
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

test('nobody is recorded behind the chats, nor when they close, until a press', async () => {
  await open();
  showChats(true);
  expect(microphone.state).toBe('discarded');
  showChats(false);
  await wait(1000);
  expect(microphone.state).toBe('discarded');
  fireEvent.click(screen.getByRole('button', { name: 'Describe the session by voice' }));
  await wait(0);
  expect([microphone.state, screen.queryByText('Listening...')]).toEqual(['on', expect.anything()]);
});

test('what was understood waits for a player who has opened the chats', async () => {
  const form = jest.fn();
  answers.set(address, { type: 'Cashgame' });
  await open(registerVoiceDataCallback(form));
  fireEvent.click(screen.getByRole('button', { name: 'Send' }));
  showChats(true);
  await wait(1000);
  expect(navigation.goBack).not.toHaveBeenCalled();
  showChats(false);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(form).toHaveBeenCalledWith({ type: 'Cashgame' });
});

test('without a microphone the screen says so, and offers nothing to send', async () => {
  microphone.isAllowed = false;
  await open();
  expect(screen.getByText('No microphone')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
});
