/*
 * Hands the browser's own `File` to `use`, for reading and for forms, so there is no copy to
 * delete afterwards.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { readText } from './readText';
import type { PickFile } from './types';

export type { PickedFile } from './types';

export const pickFile: PickFile = async (types, use) => {
  const { assets } = await getDocumentAsync({ type: types, base64: false });
  const [asset] = assets ?? [];
  if (!asset?.file) return;
  const { file, uri } = asset;
  // Content is read from `file` itself, so the address made for it can be released.
  URL.revokeObjectURL(uri);
  return use({
    name: file.name,
    type: file.type,
    text: () => readText(file),
    addTo: (form, field) => form.append(field, file, file.name),
  });
};
