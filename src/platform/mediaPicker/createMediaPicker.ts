import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import { systemAlert } from '../systemAlert';
import { applyLimits, isVideoType } from './selectionLimits';
import { ExportError, type MediaPicker, type Pick, type PickerDevice, type PickerEvents } from './types';

const NOT_ON_THE_PHONE_YET = 'ASSET_NOT_DOWNLOADED';
const NOT_SUPPORTED = 'FORMAT_NOT_SUPPORTED';

/** While one picture is encoded the next can be decoded; more at a time would only fill the memory. */
const EXPORTS_AT_ONCE = 3;

function failureOf(error: unknown, uri: string, index: number): PickerEvents['error'] {
  const code = error instanceof ExportError ? error.code : NOT_SUPPORTED;
  return { code, message: error instanceof Error ? error.message : '', uri, index };
}

type Listeners = { [Name in keyof PickerEvents]: Set<(event: PickerEvents[Name]) => void> };

const noListeners = (): Listeners => ({
  progress: new Set(),
  completed: new Set(),
  error: new Set(),
  cancelled: new Set(),
  didSelectVideoICloud: new Set(),
});

/** Limits, the export's order of events and its cancellation are the same everywhere; files are the device's. */
export function createMediaPicker(device: PickerDevice): MediaPicker {
  let listeners = noListeners();
  let exporting: AbortController | undefined;
  let openPickers = 0;
  const copyWatchers = new Set<(isCopying: boolean) => void>();
  /** Everything picked since the start, so that a file chosen again for the same purpose is the same asset. */
  const known = new Map<string, PickedAsset>();

  function emit<Name extends keyof PickerEvents>(name: Name, event: PickerEvents[Name]) {
    for (const listener of [...listeners[name]]) listener(event);
  }

  function tellCopying(isCopying: boolean) {
    for (const watcher of copyWatchers) watcher(isCopying);
  }

  const remember =
    (chosen: string[] = []) =>
    ({ identity, asset }: Pick): PickedAsset => {
      if (asset.unreadableFile) return asset;
      const before = known.get(identity);
      // Whoever picked it for something else may give up their copy.
      if (before && chosen.includes(before.uri)) return before;
      known.set(identity, asset);
      return asset;
    };

  function tellAboutLongVideos(picks: PickedAsset[], options: PickerOptions) {
    const { maxVideoLength, alertTitle, alertBody = '', alertPBtn = 'OK', isDontShowAlert } = options;
    const isLong = ({ type, duration = 0 }: PickedAsset) =>
      isVideoType(type) && duration > (maxVideoLength ?? 0);
    if (!maxVideoLength || !alertTitle || isDontShowAlert === 'true' || !picks.some(isLong)) return;
    systemAlert.alert(alertTitle, alertBody, [{ text: alertPBtn }]);
  }

  async function pick(open: (options: PickerOptions) => Promise<Pick[] | undefined>, options: PickerOptions) {
    openPickers += 1;
    const stopWaiting = device.whenChosen?.(() => tellCopying(true));
    const picks = await open(options).finally(() => {
      openPickers -= 1;
      if (!stopWaiting) return;
      stopWaiting();
      tellCopying(false);
    });
    if (!picks) throw new Error('cancel');
    // The user does not wait for this.
    for (const { isInCloud } of picks) void isInCloud?.then(is => is && emit('didSelectVideoICloud', {}));
    const chosenBefore = [...known.values()].filter(({ uri }) => options.assets?.includes(uri));
    const { accepted, notices } = applyLimits(picks.map(remember(options.assets)), chosenBefore, options);
    for (const notice of notices) systemAlert.alert(notice);
    tellAboutLongVideos(accepted, options);
    return accepted;
  }

  const launchCamera: MediaPicker['launchCamera'] = ({ pickerOptions }) =>
    pick(device.takePicture, pickerOptions);

  return {
    hasOneCamera: device.hasOneCamera,
    canCutVideos: device.canCutVideos,
    exportErrorCode: NOT_ON_THE_PHONE_YET,
    launchImageLibrary: ({ pickerOptions }) => pick(device.chooseFiles, pickerOptions),
    launchCamera,
    launchCameraIOS: launchCamera,

    async exportAssets({ exportOptions }) {
      exporting?.abort();
      const controller = new AbortController();
      exporting = controller;
      const { signal } = controller;
      const items = exportOptions.itemOptions;
      const exported: (UploadItem | undefined)[] = items.map(() => undefined);
      let next = 0;
      let done = 0;
      const cuts = new Map<number, number>();
      function report() {
        if (signal.aborted) return;
        // The slowest one is what the user waits for.
        const cutting = cuts.size > 0 ? { cutProgress: Math.min(...cuts.values()) } : {};
        emit('progress', { progress: done / items.length, ...cutting });
      }
      async function work() {
        while (next < items.length && !signal.aborted) {
          const index = next++;
          const item = items[index] as PickedAsset;
          try {
            exported[index] = await device.exportItem(item, exportOptions, signal, progress => {
              cuts.set(index, progress);
              report();
            });
          } catch (error) {
            if (!signal.aborted) emit('error', failureOf(error, item.uri, index));
          }
          done += 1;
          cuts.delete(index);
          report();
        }
      }
      await Promise.all(Array.from({ length: EXPORTS_AT_ONCE }, work)).finally(() => {
        if (exporting === controller) exporting = undefined;
      });
      if (signal.aborted) throw new Error('export cancelled');
      const responses = exported.filter(item => item !== undefined);
      // The waiting caller goes on first.
      setTimeout(() => emit('completed', { responses }), 0);
      return responses;
    },

    async cancel() {
      if (!exporting) return;
      exporting.abort();
      exporting = undefined;
      emit('cancelled', {});
    },

    isExporting: () => exporting !== undefined,

    watchCopying(watcher) {
      copyWatchers.add(watcher);
      return () => void copyWatchers.delete(watcher);
    },

    async interruptedPicks() {
      // One that was open then never answers.
      openPickers = 0;
      return (await device.interruptedPicks?.())?.map(remember()) ?? [];
    },

    isThere: device.isThere,

    async cleanupTempFiles(inUse = [], isStart = false) {
      // A pick has copies before anybody can name them, and so has an export.
      if (openPickers > 0 || exporting) return;
      for (const [identity, { uri }] of known) if (!inUse.includes(uri)) known.delete(identity);
      await device.deleteCopies(inUse, isStart);
    },
    deleteFiles(files) {
      for (const [identity, { uri }] of known) if (files.includes(uri)) known.delete(identity);
      device.deleteFiles?.(files);
    },
    saveToCameraRoll: device.saveToCameraRoll,

    addListener(name, listener) {
      const current = listeners[name];
      current.add(listener);
      return { remove: () => current.delete(listener) };
    },
    remove() {
      listeners = noListeners();
    },
  };
}
