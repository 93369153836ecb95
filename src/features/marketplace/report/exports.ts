import { getReportFileName, type PlayerReportPayload, type StakerReportPayload } from '@/domain/staking';
import { sharePdf } from '@/ui/share-pdf';

export const exportPlayerReportToPDF = (payload: PlayerReportPayload): Promise<void> =>
  sharePdf(
    getReportFileName(payload.packageName, payload.player.name),
    '/exports/staking/player-report',
    payload,
  );

export const exportStakerReportToPDF = (payload: StakerReportPayload): Promise<void> =>
  sharePdf(
    getReportFileName(payload.packageName, payload.staker.name),
    '/exports/staking/staker-report',
    payload,
  );
