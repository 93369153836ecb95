import { fireEvent, screen } from '@testing-library/react';
import { aHand } from '@/domain/hand/aHand';
import { clipboard } from '@/platform/clipboard/double';
import { handedOver } from '@/platform/sharing/double';
import { saveHand } from '@/state/hands';
import { store } from '@/state/store';
import { Notifier } from '@/ui/toast';
import { renderInApp } from '../../../test/render';
import { ShareHandModal } from './ShareHandModal';

const hand = aHand({
  actions: 'SB BET 1, BB RAISE 2, BTN CALL 2',
  seatInfo: { BTN: { cards: 'AhKx' }, SB: { playerName: 'Ben' } },
});
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

function open() {
  renderInApp(
    <>
      <ShareHandModal visible hand={hand} onClose={() => undefined} />
      <Notifier />
    </>,
  );
}

test('names enter a text only when the player wants it', () => {
  open();
  press('Copy to text to clipboard');
  expect(clipboard.text).not.toContain('Ben');
  fireEvent.click(screen.getByRole('switch', { name: 'Include player names' }));
  press('Copy to text to clipboard');
  expect(clipboard.text).toContain('SB (Ben) starts with');
});

test('a suit that nobody knows is told, and the clipboard keeps what it held', () => {
  open();
  clipboard.text = 'mine';
  press('Copy GTOWizard format (beta)');
  expect(screen.getByText('Export failed')).toBeTruthy();
  expect(clipboard.text).toBe('mine');
});

test('a hand that never reaches the server has no link to share', async () => {
  store.dispatch(saveHand(hand));
  open();
  press('Share replayer');
  expect(await screen.findByText('Account needed')).toBeTruthy();
  expect(handedOver.texts).toEqual([]);
});
