import { ownEntry } from '@/core/ownEntry';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import type { Translate } from '@/i18n/i18n';
import { config } from '@/platform/appConfig';

const PLACEHOLDER = /\$\{(.*?)\}/;

/** The service's sentence with its placeholders filled; one without a value shows its name. */
export function sentencePieces(
  t: Translate,
  { template = '', data = {} }: Pick<ActivityFeedItem, 'template' | 'data'>,
) {
  return template
    .split(PLACEHOLDER)
    .filter(Boolean)
    .map(piece => {
      const value = ownEntry(data, piece);
      if (!value || typeof value === 'object') return { text: piece, isBold: false };
      const text = String(value);
      // The album of e-mailed photos is named after the frame's address.
      const isEmailAlbum = piece === 'playlistName' && text.endsWith(`@${config.frameMailDomain}`);
      return { text: isEmailAlbum ? t('emailShield.emailedPhotos') : text, isBold: true };
    });
}
