import type { BackupEntry } from '@/api/backups';
import { formatDate } from '@/domain/time';
import { t } from '@/i18n';

export const formatBackupDate = (date: Date | undefined): string =>
  date ? formatDate(date, "PPP 'at' HH:mm") : '';

/** What the backup holds. */
export const formatCounts = ({ data }: BackupEntry): string =>
  [
    `${t('Settings.sessions')}: ${data.sessions}`,
    `${t('Settings.hands')}: ${data.hands}`,
    `${t('Settings.players')}: ${data.players}`,
  ].join(' | ');
