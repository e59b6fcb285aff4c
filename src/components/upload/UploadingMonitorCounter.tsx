import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { RootState } from '@/state/rootState';

const selectTotal = ({ upload }: RootState) => upload.totalItems ?? 0;
const selectElapsed = ({ upload }: RootState) => upload.meta.elapsed ?? 0;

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
