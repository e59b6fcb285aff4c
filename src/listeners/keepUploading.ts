import type { Store } from 'redux';
import i18n from '@/i18n/i18n';
import { backgroundWork } from '@/platform/backgroundWork';
import type { RootState } from '@/state/rootState';
import { selectUploadItems } from '@/state/selectors';

const hasUnsentFiles = (state: RootState) =>
  !!state.user.token && selectUploadItems(state).some(({ meta }) => meta?.progress !== 1);

/** Lets an upload go on after the user has left. It hangs on no screen: Android may take them all down meanwhile. */
export function keepUploading({ getState, subscribe }: Pick<Store<RootState>, 'getState' | 'subscribe'>) {
  let end: (() => void) | undefined;
  subscribe(() => {
    const isUploading = hasUnsentFiles(getState());
    if (isUploading === !!end) return;
    end?.();
    end = isUploading
      ? backgroundWork.begin({
          title: i18n.t('contents.alertTitleUploadInProgress'),
          text: i18n.t('contents.contentUploading'),
        })
      : undefined;
  });
}
