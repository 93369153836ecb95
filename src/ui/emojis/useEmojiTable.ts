import { useEffect, useState } from 'react';
import { getLanguage } from '@/i18n';
import { log } from '@/platform/log';
import type { EmojiEntry } from '@/state/types';
import { loadEmojiTable, stackoryEmojis } from './table';

/** So long the sheet slides in with its first emoji. */
const START_AFTER = 300;
const RETRY_AFTER = 1000;

let known: { language: string; emojis: EmojiEntry[] } | undefined;

/** The emoji to choose from: a few at first, all of them a moment later. */
export function useEmojiTable() {
  const language = getLanguage();
  const [table, setTable] = useState(known);
  const isLoaded = table?.language === language;
  useEffect(() => {
    if (isLoaded) return;
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout>;
    const load = async () => {
      try {
        known = { language, emojis: await loadEmojiTable(language) };
        if (isOpen) setTable(known);
      } catch (error) {
        // The network may be gone for a moment.
        log.warn('The emoji did not load', error);
        if (isOpen) timer = setTimeout(load, RETRY_AFTER);
      }
    };
    timer = setTimeout(load, START_AFTER);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [language, isLoaded]);
  return { emojis: isLoaded ? table.emojis : stackoryEmojis, loading: !isLoaded };
}
