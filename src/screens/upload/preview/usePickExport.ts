import { useEffect, useRef, useState } from 'react';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { UploadIntent, UploadItem } from '@/core/records/uploadRecords';
import { isReplaced } from '@/core/replaced';
import i18n from '@/i18n/i18n';
import { useLatest } from '@/kit/useLatest';
import { crashReports } from '@/platform/crashReports';
import { mediaPicker } from '@/platform/mediaPicker';
import type { PickerEvents } from '@/platform/mediaPicker/types';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

type Failure = PickerEvents['error'];

interface Export {
  failures: Failure[];
  items: PickedAsset[];
}

function report({ code, message, uri, index }: Failure) {
  crashReports.setAttributes({ code, message, uri, index: String(index) });
  crashReports.recordError(new Error(message || 'imagepickererror'), 'UploadErrorListener');
}

function progressText({ progress, cutProgress }: PickerEvents['progress'], count: number) {
  const ready = count > 1 ? [`${Math.round(progress * count)} / ${count}`] : [];
  const percent = Math.round((cutProgress ?? 0) * 100);
  const cut = cutProgress === undefined ? [] : [i18n.t('imgly.cuttingVideo', { percent })];
  return [...ready, ...cut].join(' · ');
}

/**
 * Makes upload-ready files of the picked items, one export at a time. It answers only when every item is ready;
 * the others are marked, and the user is told.
 */
export function usePickExport(onFailedItem: (uri: string) => void) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const running = useRef<Export>(undefined);
  const [isPreparing, setIsPreparing] = useState(false);
  const [progress, setProgress] = useState('');
  const [unsupported, setUnsupported] = useState<readonly string[]>([]);

  function cancel() {
    if (!running.current) return;
    running.current = undefined;
    setIsPreparing(false);
    dispatch({ type: types.CANCEL_EXPORT_ASSETS });
  }
  const leave = useLatest(cancel);
  useEffect(() => {
    const errors = mediaPicker.addListener('error', failure => {
      if (!running.current) return;
      running.current.failures.push(failure);
      report(failure);
    });
    const steps = mediaPicker.addListener('progress', step => {
      if (running.current) setProgress(progressText(step, running.current.items.length));
    });
    return () => {
      errors.remove();
      steps.remove();
      leave.current();
    };
  }, []);

  function tellFailures({ failures, items }: Export) {
    failures.sort((a, b) => a.index - b.index);
    const refused = failures.filter(({ code }) => code !== mediaPicker.exportErrorCode);
    if (refused.length > 0) {
      const message = refused
        .map(({ index, message }) => items[index]?.fileName || message || '-')
        .join(', ');
      toast.fail(i18n.t('common.formatNotSupported', { message }));
    } else {
      toast.say(i18n.t('contents.photoIsBeingDownloaded'));
    }
    setUnsupported(refused.map(({ uri }) => uri));
    const first = refused[0] ?? failures[0];
    if (first) onFailedItem(first.uri);
  }

  function start(items: PickedAsset[], intent: UploadIntent, onReady: (exported: UploadItem[]) => void) {
    if (running.current) return;
    // A share that was left early is still being prepared.
    if (mediaPicker.isExporting()) return toast.say(i18n.t('contents.alertMsgUploadInProgress'));
    const current: Export = { failures: [], items };
    running.current = current;
    setProgress('');
    setIsPreparing(true);
    const end = () => {
      if (running.current !== current) return false;
      running.current = undefined;
      setIsPreparing(false);
      return true;
    };
    dispatch({
      type: types.EXPORT_ASSETS,
      payload: {
        items,
        intent,
        resolve({ exportedAssets }) {
          if (!end()) return;
          if (current.failures.length > 0) tellFailures(current);
          else onReady(exportedAssets);
        },
        reject(reason) {
          if (!end() || isReplaced(reason)) return;
          toast.fail(i18n.t('common.errorOccured'));
        },
      },
    });
  }

  const forget = (uri: string) => setUnsupported(marked => marked.filter(other => other !== uri));
  return { isPreparing, progress, unsupported, start, cancel, forget };
}
