import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { readText } from './readText';
import type { PickFile } from './types';

export type { PickedFile } from './types';

export const pickFile: PickFile = async (types, use) => {
  const { assets } = await getDocumentAsync({ type: types });
  const [asset] = assets ?? [];
  if (!asset) return;
  const { name, mimeType: type = 'application/octet-stream' } = asset;
  // A copy of the app's own, under a name that the picker made up.
  const copy = new File(asset.uri);
  try {
    return await use({
      name,
      type,
      text: () => readText(copy),
      // A phone's form takes whatever can tell its bytes.
      addTo: (form, field) => form.append(field, { name, type, bytes: () => copy.bytes() } as never),
    });
  } finally {
    if (copy.exists) copy.delete();
  }
};
