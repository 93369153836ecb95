import { sources } from '@/domain/sources';
import { fileStore } from '@/platform/file-store';
import { log } from '@/platform/log';

/** Answers to keep: those that were read last. */
const KEPT = 10;
const PREFIX = 'exploit_analysis_';
const INDEX = `${PREFIX}cache_index`;

interface Use {
  key: string;
  /** Epoch milliseconds. */
  timestamp: number;
}

/** The name under which the analysis of a hand's text is kept. */
export function createHandHash(text: string): string {
  let hash = 0;
  for (let at = 0; at < text.length; at++) hash = (Math.imul(31, hash) + text.charCodeAt(at)) | 0;
  return PREFIX + Math.abs(hash).toString(36);
}

/** Which answers are kept, the one that was read last at the end. */
export async function getCacheIndex(): Promise<Use[]> {
  try {
    return JSON.parse((await fileStore.read(INDEX)) ?? '[]');
  } catch (error) {
    log.warn('Error reading cache index:', error);
    return [];
  }
}

/** This answer was just read. Those that fall behind are dropped. */
export async function updateCacheIndex(key: string): Promise<void> {
  try {
    const others = (await getCacheIndex()).filter((use) => use.key !== key);
    const uses = [...others, { key, timestamp: sources.now() }];
    if (uses.length > KEPT) uses.sort((one, other) => one.timestamp - other.timestamp);
    await Promise.all(uses.slice(0, -KEPT).map((use) => fileStore.remove(use.key)));
    await fileStore.write(INDEX, JSON.stringify(uses.slice(-KEPT)));
  } catch (error) {
    log.warn('Error updating cache index:', error);
  }
}
