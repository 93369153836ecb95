import type { Thumbnail } from './types';

export type { Thumbnail };

export const makeThumbnail = async (uri: string): Promise<Thumbnail | undefined> => `${uri}.jpeg`;
