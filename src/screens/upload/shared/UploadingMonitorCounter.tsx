/*
 * Draws the header that counts uploaded files against the total, taking both numbers from one
 * paced snapshot of the upload state so that they agree.
 */
import { NText } from '@/components/text/NText';
import { completedCount } from './completedCount';
import { useCalmUpload } from './useCalmUpload';

export function UploadingMonitorCounter() {
  const upload = useCalmUpload();
  const total = upload.items.length;
  return (
    <NText
      tl="contents.uploadProgressHeader"
      tp={{ elapsed: completedCount(upload, total), total }}
      typeScale="heading4"
      align="center"
      numberOfLines={2}
    />
  );
}
