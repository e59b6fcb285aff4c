import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import i18n from '@/i18n/i18n';
import { backgroundWork } from '@/platform/backgroundWork';
import type { RootState } from '@/state/rootState';
import { selectUploadItems } from '@/state/selectors';

const hasUnsentFiles = (state: RootState) =>
  selectUploadItems(state).some(({ meta }) => meta?.progress !== 1);

/** Lets an upload go on when the user leaves the application. */
export function useUploadInBackground() {
  const isUploading = useSelector(hasUnsentFiles);
  useEffect(() => {
    if (!isUploading) return;
    return backgroundWork.begin({
      title: i18n.t('contents.alertTitleUploadInProgress'),
      text: i18n.t('contents.contentUploading'),
    });
  }, [isUploading]);
}
