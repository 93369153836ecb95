/**
 * Whether one of the texts holds what somebody looks for, whatever its case. Keyboards put a blank behind a word that
 * they complete.
 */
export function holdsText(texts: readonly (string | null | undefined)[], sought: string): boolean {
  const wanted = sought.trim().toLowerCase();
  return texts.some((text) => (text ?? '').toLowerCase().includes(wanted));
}
