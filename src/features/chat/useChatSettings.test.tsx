import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { aChat } from '@/api/chat/aMessage';
import type { BasicChatFragmentFragment as BasicChat, ChatFragmentFragment as Chat } from '@/api/operations';
import { Notifier } from '@/ui/toast';
import { renderInApp } from '../../../test/render';
import { useChatSettings } from './useChatSettings';

let isDown = false;
const sent: object[] = [];
const asked: (string | undefined)[] = [];
const server = new ApolloLink(
  ({ variables, operationName }) =>
    new Observable((answer) => {
      asked.push(operationName);
      if (variables.input) sent.push(variables.input);
      if (isDown) return answer.error(new Error('down'));
      answer.next({ data: { muteChat: row, archiveChat: row, leaveChat: true } });
      answer.complete();
    }),
);
const client = new ApolloClient({ cache: new InMemoryCache(), link: server });
client.readQuery = () => ({ profile: { id: 'ann' } }) as never;

const row = aChat({ isGroup: true, adminIds: ['bob', 'cleo'] });
const participants = ['ann', 'bob', 'cleo'].map((name) => ({ id: name, name })) as Chat['participants'];
const whole: Chat = { ...row, __typename: 'Chat', participants };

const onLeaveChat = jest.fn();
function Options({ chat }: { chat: BasicChat | Chat }) {
  const { show } = useChatSettings(chat, { onLeaveChat });
  return (
    <button type="button" onClick={() => show()}>
      open
    </button>
  );
}
function open(chat: BasicChat | Chat) {
  renderInApp(
    <ApolloProvider client={client}>
      <Options chat={chat} />
      <Notifier />
    </ApolloProvider>,
  );
  fireEvent.click(screen.getByText('open'));
}
const offered = () =>
  screen
    .getAllByRole('button')
    .map((button) => button.getAttribute('aria-label'))
    .filter((name) => name && name !== 'Close');

test.each<[string, BasicChat | Chat, string[]]>([
  ['a group', whole, ['Mute Chat', 'Archive Chat', 'View Members', 'Leave Chat']],
  [
    'the own group',
    { ...whole, adminIds: ['ann'], isMuted: true },
    ['Unmute Chat', 'Archive Chat', 'View Members', 'Edit Group Name', 'Edit Members'],
  ],
  ['a group in a list', row, ['Mute Chat', 'Archive Chat', 'Leave Chat']],
  ['two people', { ...whole, isGroup: false, isArchived: true }, ['Mute Chat', 'Unarchive Chat']],
])('the settings of %s', (_which, chat, options) => {
  open(chat);
  expect(offered()).toEqual(options);
  const admins = 'Admins: bob, cleo. Contact them to manage members.';
  expect(screen.queryByText(admins) !== null).toBe(chat === whole);
});

test.each([
  ['Mute Chat', false, { muted: true }],
  ['Unmute Chat', true, { muted: false }],
  ['Archive Chat', false, { archived: true }],
  ['Unarchive Chat', true, { archived: false }],
])('the server hears of "%s"', async (option, isSet, change) => {
  open({ ...row, isMuted: isSet, isArchived: isSet });
  fireEvent.click(screen.getByRole('button', { name: option }));
  await waitFor(() => expect(sent.at(-1)).toEqual({ chatId: row.id, ...change }));
});

test('a player who leaves goes once the server knows, and hears what else failed', async () => {
  const choose = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  isDown = true;
  open(row);
  choose('Mute Chat');
  expect(await screen.findByText('Failed to mute chat')).toBeTruthy();
  fireEvent.click(screen.getByText('open'));
  choose('Leave Chat');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(onLeaveChat).not.toHaveBeenCalled();

  isDown = false;
  fireEvent.click(screen.getByText('open'));
  choose('Leave Chat');
  await waitFor(() => expect(onLeaveChat).toHaveBeenCalled());
  expect(asked).toContain('LeaveChat');
});
