import { fireEvent, screen } from '@testing-library/react';
import { aHand } from '@/domain/hand/aHand';
import { getHandById, saveHand } from '@/state/hands';
import { store } from '@/state/store';
import { navigation, renderInApp } from '../../../../test/render';
import { HandEditorScreen } from './HandEditorScreen';

function editor(id: string, actions: string) {
  const route = { params: { type: 'CREATE', hand: aHand({ id, actions }) } };
  return <HandEditorScreen route={route as never} navigation={undefined as never} />;
}

test('another hand takes the place of an unfinished one only when the player agrees', () => {
  const { rerender } = renderInApp(editor('unfinished', 'SB BET 1, BB RAISE 2'));
  const edit = () => rerender(editor('stored', 'SB BET 100, BB RAISE 200'));

  edit();
  fireEvent.click(screen.getByRole('button', { name: 'Continue editing' }));
  expect(screen.getByText('Raise 2')).toBeTruthy();

  edit();
  fireEvent.click(screen.getByRole('button', { name: 'Discard' }));
  expect(screen.getByText('Raise 200')).toBeTruthy();
});

test('a saved hand keeps what another device changed of it meanwhile', () => {
  Object.assign(navigation, { dispatch: jest.fn(), getState: () => undefined });
  const actions = 'SB BET 1, BB RAISE 2, BTN FOLD';
  const hand = aHand({ id: 'shared', actions });
  store.dispatch(saveHand(hand));
  renderInApp(editor('shared', actions));
  store.dispatch(saveHand({ ...hand, note: 'unlucky' }));
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  fireEvent.click(screen.getByText('Save'));
  const { note, history } = getHandById(store.getState(), 'shared')!;
  expect([note, history.actions.length]).toEqual(['unlucky', 2]);
});
