import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { AuthContext } from '@/api/auth';
import { KeyboardUtility } from '.';

const onPress = jest.fn();
const ann = { uid: 'ann', email: null, emailVerified: true, metadata: {} };

function Form({ note, isSignedIn = false }: { note: string; isSignedIn?: boolean }) {
  const [text, setText] = useState(note);
  return (
    <NavigationContainer>
      <AuthContext value={{ user: isSignedIn ? ann : null, initializing: false }}>
        <KeyboardUtility
          options={[{ type: 'bb', onPress: () => onPress('bb') }, false, { type: 'photo', onPress }]}
          inputText={text}
          onCardsFormatted={setText}
          button={{ text: 'Save' }}
        />
        <output>{text}</output>
      </AuthContext>
    </NavigationContainer>
  );
}

test('a saved text shows its sure cards at once, and the others when asked', async () => {
  render(<Form note="AhKd won 345" />);
  expect(screen.getByRole('status').textContent).toBe('[Ah][Kd] won 345');
  await userEvent.click(screen.getByRole('button', { name: 'Format Cards' }));
  expect(screen.getByRole('status').textContent).toBe('[Ah][Kd] won [3x][4x][5x]');
  expect(screen.queryByRole('button', { name: 'Format Cards' })).toBeNull();
});

test('photos need an account, other options do not', async () => {
  const { unmount } = render(<Form note="" />);
  await userEvent.click(screen.getByRole('button', { name: 'Photo' }));
  await userEvent.click(screen.getByRole('button', { name: 'Big blind' }));
  expect(onPress.mock.calls).toEqual([['bb']]);
  unmount();
  render(<Form note="" isSignedIn />);
  await userEvent.click(screen.getByRole('button', { name: 'Photo' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});
