import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { ADD_PHOTO_TODO } from '@/core/featureConstants';
import { UPLOAD_STATUS_COMPLETED } from '@/core/records/uploadRecords';
import type { RootState } from '@/state/rootState';
import { selectIsOnboardingUploading } from './useOnboardingUpload';

/** True once photos have been sent from here; the albums show them some seconds later. */
function useHasUploaded() {
  const isUploading = useSelector(selectIsOnboardingUploading);
  const isCompleted = useSelector(({ upload }: RootState) => upload.meta.status === UPLOAD_STATUS_COMPLETED);
  const [wasUploading, setWasUploading] = useState(isUploading);
  const [hasUploaded, setHasUploaded] = useState(false);
  if (isUploading !== wasUploading) {
    setWasUploading(isUploading);
    if (!isUploading && isCompleted) setHasUploaded(true);
  }
  return hasUploaded;
}

/** The steps that the user has just carried out, whether or not the lists of the service know it yet. */
export function useJustDone(onboardingKey: string | readonly string[] = []) {
  const hasUploaded = useHasUploaded();
  return useMemo(
    () => [onboardingKey, hasUploaded ? ADD_PHOTO_TODO : ''].flat().filter(Boolean),
    [onboardingKey, hasUploaded],
  );
}
