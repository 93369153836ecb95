import { act } from '@testing-library/react';
import { aSession } from '@/domain/session/aSession';
import { damaged, scanner } from '@/platform/scanner/double';
import { addSession, getSessionById } from '@/state/sessions';
import { store } from '@/state/store';
import { callInApp } from '../../../test/render';
import { useDocumentScans } from './useDocumentScans';

const mockShowToast = jest.fn();
jest.mock('@/ui/toast', () => ({ showToast: (toast: object) => mockShowToast(toast) }));

test('a page that can’t be read takes no other page along', async () => {
  const { id } = store.dispatch(addSession(aSession({ id: 's1' }))).session;
  scanner.pages = ['one', 'two', 'three'];
  damaged.add('two');
  const { scan } = callInApp(() => useDocumentScans({ forSessionId: id }));
  await act(() => scan());
  const kept = getSessionById(store.getState(), id)?.documentScanUrls;
  expect(kept?.map(({ filePath }) => filePath)).toEqual(['one', 'three']);
  expect(mockShowToast.mock.calls).toEqual([[{ type: 'error', message: 'Pictures that can’t be read: 1.' }]]);
});
