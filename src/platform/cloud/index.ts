import { RequestError, type RequestOptions, request } from '../http';
import { auth } from '../identity';
import { serverUrl } from '../settings';
import type { Collection, StoredDocument, Upload } from './types';

export type { StoredDocument };

const getAddress = (...path: string[]) =>
  [serverUrl, ...path.join('/').split('/').map(encodeURIComponent)].join('/');

const ask = async (url: string, options?: RequestOptions) =>
  (await auth.inPlayersName((token) => request(url, { ...options, token }))).json();

/** Documents of the signed-in player. A date comes back as its ISO-8601 text. */
export const db = {
  getAll: (collection: Collection): Promise<StoredDocument[]> => ask(getAddress('documents', collection)),
  /** The one with the highest value in that field. */
  async getLast(collection: Collection, field: string): Promise<StoredDocument | undefined> {
    const question = new URLSearchParams({ orderBy: field, limit: '1' });
    return (await ask(`${getAddress('documents', collection)}?${question}`))[0];
  },
  get: async (collection: Collection, id: string): Promise<StoredDocument['data'] | undefined> =>
    (await ask(getAddress('documents', collection, id))) ?? undefined,
  set: async (collection: Collection, id: string, data: object): Promise<void> =>
    ask(getAddress('documents', collection, id), { method: 'PUT', json: data }),
  remove: async (collection: Collection, id: string): Promise<void> =>
    ask(getAddress('documents', collection, id), { method: 'DELETE' }),
};

/** Files of the signed-in player. Whoever has the address of one can load it. */
export const storage = {
  /** Answers the file's address. */
  async upload({ path, text, type, onProgress }: Upload): Promise<string> {
    const token = await auth.getIdToken();
    // Only this kind of request tells how far it is.
    const upload = new XMLHttpRequest();
    upload.open('PUT', getAddress('storage', path));
    upload.setRequestHeader('Authorization', `Bearer ${token}`);
    upload.setRequestHeader('Content-Type', type);
    upload.upload.onprogress = ({ loaded, total }) => onProgress?.(loaded / total);
    await new Promise((done) => {
      upload.onloadend = done;
      // As text, a phone would write it in the character set that the type names; a Blob is always UTF-8.
      upload.send(new Blob([text]));
    });
    if (upload.status === 200) return JSON.parse(upload.responseText).url;
    throw new RequestError(`status-${upload.status}`, 'The file could not be uploaded.');
  },
  async download(path: string): Promise<string> {
    const { url } = await ask(getAddress('storage', path, 'address'));
    return (await request(url)).text();
  },
  remove: async (path: string): Promise<void> => ask(getAddress('storage', path), { method: 'DELETE' }),
};
