import { getRestEndpoint } from '@/api/apollo';
import { changes } from '@/api/sendFirst';
import { aSession } from '@/domain/session/aSession';
import { signals } from '@/platform/haptics/double';
import { answers, RequestError, requests } from '@/platform/http/double';
import { auth } from '@/platform/identity/double';
import { handedOver } from '@/platform/sharing/double';
import { exportSessionsToPDF, exportSessionToPDF } from './exports';

const session = aSession({ id: '../account' });
beforeEach(() => {
  changes.send = async () => {};
});
const address = `${getRestEndpoint()}/exports/s/..%2Faccount`;

test('only a signed-in player gets a PDF, and only what the server answers well is opened as one', async () => {
  await expect(exportSessionToPDF(session)).rejects.toThrow();
  expect(requests).toEqual([]);

  await auth.signUp('anna@example.org', 'secret');
  answers.set(address, new RequestError('status-404', 'This session has not reached the server yet.'));
  await expect(exportSessionToPDF(session)).rejects.toThrow('not reached');
  expect([handedOver.files, signals]).toEqual([[], []]);

  answers.set(address, new Uint8Array([37, 80, 68, 70]).buffer);
  await exportSessionToPDF(session);
  expect(handedOver.files).toMatchObject([{ name: 'account.pdf', bytes: { length: 4 } }]);
  expect(signals).toEqual(['success']);
});

test('the server writes nothing from before the last change', async () => {
  await auth.signUp('bob@example.org', 'secret');
  const before = requests.length;
  changes.send = () => Promise.reject(new Error('No network'));
  for (const write of [exportSessionToPDF(session), exportSessionsToPDF([session])])
    await expect(write).rejects.toThrow('Your last changes could not be sent');
  expect(requests).toHaveLength(before);
});
