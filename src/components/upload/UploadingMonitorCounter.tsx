/*
 * Shows how many uploads are done out of how many, both taken from the upload state, in a heading
 * that follows the queue as it changes.
 */
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { RootState } from '@/state/rootState';
import { completedCount } from './completedCount';

/**
 * Returns a number, so a new items array of the same length causes no render by itself.
 */
const selectTotal = ({ upload }: RootState) => upload.items.length;

const selectElapsed = ({ upload }: RootState) => completedCount(upload, upload.items.length);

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
