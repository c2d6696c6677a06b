import { t } from '#/i18n';
import type { LoDownloadStatus, LosStatus } from './downloadRecords';

const noAddress = () => t('mobile.The server could not provide the file download URL');

export const failedDownload = (message = noAddress()): LoDownloadStatus => ({
  error: true,
  preparing: false,
  progress: 0,
  message,
});

export const failedDownloads = (loIds: string[]): LosStatus =>
  Object.fromEntries(loIds.map(loId => [loId, failedDownload()]));
