import { RequestError } from '../http/types';
import type { Collection, StoredDocument, Upload } from './types';

export type { Collection, StoredDocument, Upload };

/** What lies in the cloud, by path; tests read and fill it. */
export const documents = new Map<string, StoredDocument['data']>();
export const files = new Map<string, string>();

const getAll = async (collection: Collection): Promise<StoredDocument[]> =>
  [...documents]
    .filter(([path]) => path.startsWith(`${collection}/`))
    .map(([path, data]) => ({ id: path.slice(collection.length + 1), data }));

export const db = {
  getAll,
  async getLast(collection: Collection, field: string): Promise<StoredDocument | undefined> {
    const value = ({ data }: StoredDocument) => data[field] as string;
    return (await getAll(collection)).sort((a, b) => (value(a) < value(b) ? 1 : -1))[0];
  },
  get: async (collection: Collection, id: string): Promise<StoredDocument['data'] | undefined> =>
    documents.get(`${collection}/${id}`),
  set: async (collection: Collection, id: string, data: object): Promise<void> =>
    void documents.set(`${collection}/${id}`, JSON.parse(JSON.stringify(data))),
  remove: async (collection: Collection, id: string): Promise<void> =>
    void documents.delete(`${collection}/${id}`),
};

export const storage = {
  async upload({ path, text, onProgress }: Upload): Promise<string> {
    onProgress?.(1);
    files.set(path, text);
    return `https://files.test/${path}`;
  },
  async download(path: string): Promise<string> {
    const text = files.get(path);
    if (text === undefined) throw new RequestError('object-not-found', 'This file does not exist.');
    return text;
  },
  remove: async (path: string): Promise<void> => void files.delete(path),
};
