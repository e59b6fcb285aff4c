import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { crashReports } from '@/platform/crashReports';
import { formPost } from '@/platform/formPost';
import { imageTools } from '@/platform/imageTools';
import type { PixelArea } from '@/platform/imageTools/types';
import { mediaPicker } from '@/platform/mediaPicker';
import type { PickerEvents } from '@/platform/mediaPicker/types';
import { isIOS } from '@/platform/os';
import { onboardingShow } from '@/state/account/appSelectors';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useIsConnected } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { useConnectionProbe } from '../useOfflineToast';

const CREATED = 201;
const output = isIOS
  ? ({ size: { width: 125, height: 125 }, format: 'png' } as const)
  : ({ size: { width: 250, height: 250 }, format: 'jpeg' } as const);

/** What the phone's picker reports about the chosen file. */
function usePickerEvents(onEnd: () => void) {
  const toast = useToast();
  const end = useEffectEvent(onEnd);
  const fail = useEffectEvent(({ code, message, uri }: PickerEvents['error']) => {
    crashReports.setAttributes({ code, message, uri });
    crashReports.recordError(new Error(message || 'imagepickererror'), 'AvatarUploadErrorListener');
    if (code === mediaPicker.exportErrorCode) toast.say(i18n.t('contents.photoIsBeingDownloaded'));
    else toast.fail(i18n.t('common.formatNotSupported', { message: message || '-' }));
    onEnd();
  });
  useEffect(() => {
    const listeners = [
      mediaPicker.addListener('error', event => fail(event)),
      mediaPicker.addListener('completed', () => end()),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
}

/** Cuts the framed part out, stores it and makes it the profile picture, behind the modal that `progress` is given to. */
export function useAvatarUpload() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const close = useCloseScreen();
  const probe = useConnectionProbe();
  const toast = useToast();
  const isConnected = useIsConnected();
  const progress = useRef<ModalHandle>(null);
  const [isSending, setIsSending] = useState(false);
  const hideProgress = () => progress.current?.close();
  usePickerEvents(hideProgress);
  useEffect(() => {
    if (!isConnected) progress.current?.close();
  }, [isConnected]);

  async function send(path: string) {
    const { uploadPolicy, uploadId } = await dispatchPromise(
      { type: types.GET_AVATAR_UPLOADPOLICY },
      dispatch,
    );
    const status = await formPost.send({
      ...uploadPolicy,
      file: { path, name: 'avatar.jpg', type: 'image/jpeg' },
    });
    if (status !== CREATED) throw new Error(`The storage responded with ${status}`);
    await dispatchPromise({ type: types.ACTIVATE_AVATAR, payload: { uploadId } }, dispatch);
  }

  function finish() {
    close();
    toast.say(i18n.t('avatar.avatarUpdated'));
    dispatch({ type: types.GET_AVATAR });
    if (!['banner', 'badge', 'tutorialOverlay'].some(step => onboardingShow(getState(), 'avatar', step)))
      return;
    dispatch({ type: types.HIDE_AVATAR_TUTORIAL_OVERLAY });
    dispatch({ type: types.HIDE_AVATAR_BADGE });
    dispatch({ type: types.HIDE_AVATAR_BANNER });
  }

  async function cropAndSend(uri: string, area: PixelArea) {
    const cropped = await imageTools.render(uri, { area, ...output }).catch(() => undefined);
    if (!cropped) {
      setIsSending(false);
      hideProgress();
      return toast.say(i18n.t('contents.couldNotProcessItem'));
    }
    try {
      await send(cropped);
      // The user may have left meanwhile; the new picture must show all the same.
      if (progress.current) progress.current.close(finish);
      else finish();
    } catch {
      toast.say(i18n.t('contents.uploadFailed'));
      hideProgress();
      close();
    }
  }

  async function upload(uri: string, area: PixelArea) {
    if (isSending) return;
    setIsSending(true);
    if (await probe()) progress.current?.open(() => cropAndSend(uri, area));
    else setIsSending(false);
  }
  return { progress, hideProgress, isSending, upload };
}
