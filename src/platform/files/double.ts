import type { PickFile } from './types';

export type { PickedFile } from './types';

/** What the player will choose; nothing cancels the choice. An error is a file that can't be read. */
export const choice: { file?: { name: string; type: string; content: string | Error } } = {};

export const pickFile: PickFile = async (_types, use) => {
  if (!choice.file) return;
  const { name, type, content } = choice.file;
  return use({
    name,
    type,
    async text() {
      if (content instanceof Error) throw content;
      return content;
    },
    addTo: (form, field) => form.append(field, new File([String(content)], name, { type })),
  });
};
