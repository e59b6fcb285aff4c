import { useEffect, useEffectEvent, useRef } from 'react';
import i18n from '@/i18n/i18n';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { connectivity } from '@/platform/connectivity';
import { Downloader } from '@/screens/viewer/shared/downloader';
import type { FileToSave } from '@/screens/viewer/shared/fileToSave';
import { useToast } from '@/state/notifications/toastHooks';

const CLOSING_MS = 300;

interface Run {
  /** Absent while the connection is checked. */
  jobId?: number;
  isCancelled: boolean;
}

/** One download at a time behind a dialog. The user's own Cancel is no failure and ends without a word. */
export function useSaving(onStart: (() => void) | undefined) {
  const toast = useToast();
  const dialogue = useRef<ModalHandle>(null);
  const running = useRef<Run>(undefined);

  function close(run: Run) {
    setTimeout(() => {
      if (running.current !== run) return;
      running.current = undefined;
      dialogue.current?.close();
    }, CLOSING_MS);
  }

  async function transfer(run: Run, { url, kind, fileName }: FileToSave) {
    const isReachable = await connectivity.isInternetReachable();
    if (run.isCancelled) return;
    if (!isReachable) return toast.offline();
    const { jobId, promise } = Downloader.download(url, kind, fileName);
    run.jobId = jobId;
    onStart?.();
    await promise;
    toast.say(i18n.t('contents.itemSaveSuccess'));
  }

  function save(file: FileToSave) {
    if (running.current) return;
    if (!file.url) return toast.fail(i18n.t('contents.itemSaveError'));
    const run: Run = { isCancelled: false };
    running.current = run;
    dialogue.current?.open();
    transfer(run, file)
      .catch(() => run.isCancelled || toast.fail(i18n.t('contents.itemSaveError')))
      .finally(() => close(run));
  }

  function cancel() {
    const run = running.current;
    if (!run) return;
    run.isCancelled = true;
    if (run.jobId !== undefined) Downloader.cancel(run.jobId);
    close(run);
  }

  const leave = useEffectEvent(cancel);
  useEffect(() => () => leave(), []);

  return { dialogue, save, cancel };
}
