/**
 * Runs the phone's `pickFile` with a mocked picker and a mocked file class, which share this map
 * as the cache folder. The picked copy must be readable inside `use` and gone from the map once
 * the promise has settled.
 */
const mockDisk = new Map([['file:///cache/DocumentPicker/1234.csv', 'a,b']]);

jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => ({
    assets: [{ uri: 'file:///cache/DocumentPicker/1234.csv', name: '../../records.csv' }],
  }),
}));
jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    text = async () => mockDisk.get(this.uri);
    delete = () => void mockDisk.delete(this.uri);
  },
}));

test('the copy that the phone made is gone afterwards, also when its reader fails', async () => {
  const { pickFile } = jest.requireActual<typeof import('./index.ts')>('./index.ts');
  const read = pickFile(['text/csv'], async (file) => {
    expect(await file.text()).toBe('a,b');
    // Leaves through the `finally` in `pickFile`, which must delete the copy and still let this
    // same error reach the caller.
    throw new Error('No sessions');
  });
  await expect(read).rejects.toThrow('No sessions');
  expect(mockDisk.size).toBe(0);
});
