import { Strings } from '@/api/account';
import { log } from '@/platform/log';

/** The identity service's own words, without the code that may stand before them. */
export function getFirbaseReadableErrorMessage({
  code,
  message,
}: {
  code?: string;
  message?: string;
}): string {
  log.warn('The identity service refused', code);
  if (!message) return Strings.General.GeneralErrorMessage;
  const prefix = `[${code}] `;
  return (message.startsWith(prefix) ? message.slice(prefix.length) : message).trim();
}
