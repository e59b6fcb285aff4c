import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { UploadItem } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { crashReports } from '@/platform/crashReports';
import { mediaPicker } from '@/platform/mediaPicker';
import { isRealIPhone } from '@/platform/os';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import { systemAlert } from '@/platform/systemAlert';
import { uploadEngine } from '@/platform/uploadEngine';
import { uploadEvents } from '@/platform/uploadEngine/types';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectUploadItems } from '@/state/selectors';

export type ShareStage = 'idle' | 'preparing' | 'started' | 'finished' | 'closing' | 'failed';

interface Job {
  /** Of the shared items, in the order in which they are sent. */
  ids: string[];
  /** There once the export has ended. */
  files?: UploadItem[];
}

const TICK_MS = 800;
/** An iPhone would keep a dead picture of a page that goes together with the dialogue on it. */
const CLOSING_MS = 500;

function report(rejection: unknown) {
  const { error } = Object(rejection);
  const message = (error instanceof Error && error.message) || 'imagepickererror';
  crashReports.setAttributes({ error: message });
  crashReports.recordError(new Error(message), 'ShareUploadErrorListener');
}

/** Exports and uploads what was shared, and ends the share once all has arrived. Another try sends only the rest. */
export function useShareUpload() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const [stage, setStage] = useState<ShareStage>('idle');
  const job = useRef<Job>(undefined);
  const isLeft = useRef(false);

  useEffect(() => {
    isLeft.current = false;
    const left = () => getState().shareExtension.images;
    function end() {
      if (!job.current?.files) return;
      setStage(left().length === 0 ? 'finished' : 'failed');
      job.current = undefined;
    }
    const subscriptions = [
      uploadEngine.addListener('progress', ({ event, currentIndex = -1 }) => {
        const stored = job.current?.files && job.current.ids[currentIndex];
        if (!stored || event !== uploadEvents.fileStored) return;
        dispatch({
          type: types.SET_SHARE_EXT,
          payload: { images: left().filter(({ id }) => id !== stored) },
        });
      }),
      uploadEngine.addListener('completed', end),
      uploadEngine.addListener('error', end),
    ];
    return () => {
      isLeft.current = true;
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [dispatch, getState]);

  useEffect(() => {
    if (stage !== 'finished' && stage !== 'closing') return;
    const timer =
      stage === 'finished' && isRealIPhone
        ? setTimeout(() => setStage('closing'), TICK_MS)
        : setTimeout(shareExtensionHost.close, stage === 'closing' ? CLOSING_MS : TICK_MS);
    return () => clearTimeout(timer);
  }, [stage]);

  async function send(receivers: { playlistIds: number[]; friends: string[] }) {
    if (job.current || stage === 'closing') return;
    const state = getState();
    // One at a time; another share may have been left while it was being prepared.
    if (selectUploadItems(state).length > 0 || mediaPicker.isExporting()) {
      systemAlert.alert(
        i18n.t('contents.alertTitleUploadInProgress'),
        i18n.t('contents.alertMsgUploadInProgress'),
      );
      return;
    }
    const { images } = state.shareExtension;
    const to = { ...receivers, albumId: state.albums.defaultAlbumId };
    const current: Job = { ids: images.map(({ id }) => id) };
    job.current = current;
    setStage('preparing');
    try {
      const preparing = dispatchPromise(
        { type: types.EXPORT_ASSETS, payload: { items: images, receivers: to } },
        dispatch,
      );
      // Offline it has failed at once, and is there again whenever the application is.
      if (selectIsConnected(state)) shareExtensionHost.forget();
      const { exportedAssets } = await preparing;
      if (job.current !== current) return;
      if (exportedAssets.length !== images.length) {
        toast.say(i18n.t('common.errorOccured'));
        // Whoever has left cannot send the others again.
        if (!isLeft.current || exportedAssets.length === 0) {
          job.current = undefined;
          setStage('idle');
          return;
        }
      }
      current.files = exportedAssets;
      await dispatchPromise(
        { type: types.UPLOAD_ITEMS, payload: { items: exportedAssets, ...to } },
        dispatch,
      );
      dispatch({ type: types.SHARE_EXT_SEND, payload: { ...to, images, exportedAssets } });
      if (job.current === current) setStage('started');
    } catch (rejection) {
      if (job.current !== current) return;
      if (current.files) report(rejection);
      job.current = undefined;
      setStage('failed');
      if (isLeft.current) toast.fail(i18n.t('contents.uploadFailed'));
    }
  }

  function cancel() {
    setStage('idle');
    if (!job.current) return;
    job.current = undefined;
    dispatch({ type: types.UPLOAD_CANCEL_ALL_QUEUE });
    dispatch({ type: types.CANCEL_EXPORT_ASSETS });
  }

  return { stage, send, cancel };
}
