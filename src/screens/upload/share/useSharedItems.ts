import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { AcceptedSharedData } from '@/core/records/shareExtensionRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { mediaPicker } from '@/platform/mediaPicker';
import { isAndroid } from '@/platform/os';
import { permissions } from '@/platform/permissions';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import { systemAlert } from '@/platform/systemAlert';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { RootState } from '@/state/rootState';
import { selectIsAccountArchived, selectUserProfileId, selectUserToken } from '@/state/selectors';
import { selectFilesInUse } from '@/state/upload/filesInUse';

/** Says why nothing can be shared; the only way on leads back to the other application. */
export const alertAndClose = (title: string, message: string) =>
  systemAlert.alert(title, message, [{ text: i18n.t('common.ok'), onPress: shareExtensionHost.close }], {
    cancelable: false,
  });

const selectOwesTerms = ({ user }: RootState) => String(user.profile?.user_accepted_tnc) === 'false';

function tellRejection(rejection: Record<string, unknown>, state: RootState) {
  if ('error' in rejection || 'fileProvider' in rejection) {
    const userProfileId = String(selectUserProfileId(state));
    const error = JSON.stringify(rejection, (_key, value) =>
      value instanceof Error ? value.message : value,
    );
    analytics.logEvent('share_extension_error', { error, model: deviceInfo.model, userProfileId });
  }
  const { title, msg } = rejection;
  if (title && msg) return alertAndClose(String(title), String(msg));
  if (!('granted' in rejection))
    return alertAndClose(i18n.t('common.lumora'), i18n.t('common.shareExtError'));
  systemAlert.alert(
    i18n.t('contents.shareOnLumora'),
    i18n.t('contents.allowLumoraToAccessYourCameraRoll'),
    [
      { text: i18n.t('common.cancel'), style: 'cancel', onPress: shareExtensionHost.close },
      { text: i18n.t('contents.enableLibraryAccess'), onPress: () => void permissions.openSettings() },
    ],
    { cancelable: false },
  );
}

/** Checks that the user may share, then gets what was shared; undefined until it is there. */
export function useSharedItems() {
  const store = useStore<RootState, Action>();
  const [shared, setShared] = useState<AcceptedSharedData>();
  useEffect(() => {
    const { dispatch, getState } = store;
    const reset = () => void dispatch({ type: types.DEFAULT_SHARE_EXT });
    reset();
    if (!selectUserToken(getState())) {
      alertAndClose(i18n.t('contents.alertNoAccount'), i18n.t('contents.alertMsgNoAccount'));
    } else if (selectIsAccountArchived(getState())) {
      alertAndClose(i18n.t('common.error'), i18n.t('contents.alertMsgAccountArchived'));
    } else if (isAndroid && selectOwesTerms(getState())) {
      alertAndClose(i18n.t('contents.alertNeedTOS'), i18n.t('contents.alertMsgNeedTOS'));
    } else {
      const options = defaultPickerOptions();
      dispatchPromise({ type: types.GET_SHARE_EXT_PERMISSION }, dispatch)
        .then(() => dispatchPromise({ type: types.GET_SHARE_EXT_DATA, payload: { options } }, dispatch))
        .then(setShared, rejection => tellRejection(Object(rejection), getState()));
      dispatch({ type: types.GET_ALBUMS });
    }
    return () => {
      reset();
      // Whoever leaves early has files that are still being exported; the end of their upload deletes them.
      if (!mediaPicker.isExporting()) shareExtensionHost.deleteFiles(selectFilesInUse(getState()));
    };
  }, [store]);
  return shared;
}
