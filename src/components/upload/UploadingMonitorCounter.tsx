import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { UPLOAD_STATUS_COMPLETED } from '@/core/records/uploadRecords';
import { isIOS } from '@/platform/os';
import type { RootState } from '@/state/rootState';

const selectTotal = ({ upload }: RootState) => upload.items.length;

/** An iPhone counts the files that are done, an Android phone the one that is under way as well. */
const selectElapsed = ({ upload: { items, meta } }: RootState) => {
  const done = items.filter(item => item.meta?.status === UPLOAD_STATUS_COMPLETED).length;
  return Math.min(items.length, isIOS ? done : (meta.elapsed ?? 0) + 1);
};

export function UploadingMonitorCounter() {
  const total = useSelector(selectTotal);
  const elapsed = useSelector(selectElapsed);
  return (
    <NText
      tl="contents.uploadProgressHeader"
      tp={{ elapsed, total }}
      typeScale="heading4"
      align="center"
      numberOfLines={2}
    />
  );
}
