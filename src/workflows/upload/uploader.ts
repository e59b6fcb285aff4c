import type { Dispatch } from 'redux';
import { Lumora } from '@/api/lumora';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import {
  type ProcessingTracker,
  UP_INTENT_EVENT,
  UP_INTENT_GIFTING,
  UPLOAD_STATUS_COMPLETED,
  UPLOAD_STATUS_ERROR,
  type UploadDestinations,
  type UploadItem,
} from '@/core/records/uploadRecords';
import { ToasterService } from '@/core/toasterService';
import i18n from '@/i18n/i18n';
import type { Navigation } from '@/navigation/navigation';
import { whenFree } from '@/navigation/openWindows';
import { config } from '@/platform/appConfig';
import { appState } from '@/platform/appState';
import { mediaPicker } from '@/platform/mediaPicker';
import { isIOS } from '@/platform/os';
import { uploadEngine } from '@/platform/uploadEngine';
import { type UploadEvent, uploadEvents } from '@/platform/uploadEngine/types';
import { token as sessionToken } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { selectFilesInUse } from '@/state/upload/filesInUse';
import { selectUploadIntent, selectUploadItems } from '@/state/upload/uploadSelectors';
import type { UploadState } from '@/state/upload/uploadSlice';
import { trailing } from './trailing';

const TOAST_PAUSE = 300;
const ACKNOWLEDGE_PAUSE = 500;
/** The service needs a moment before its lists show what was uploaded. */
const RELOAD_DELAY = 4000;

export interface StoreAccess {
  dispatch: Dispatch<Action>;
  getState: () => RootState;
}

export const playlistTrackers = (trackers: ProcessingTracker[] = []) =>
  trackers.filter(({ type }) => type === 'playlist');

const sayFailed = () => ToasterService.toast({ text: i18n.t('contents.uploadFailed'), theme: 'error' });

/** Hands jobs to the upload engine and turns its events into actions; there is one for the whole process. */
export class Uploader {
  private navigation?: Navigation;
  /** Why a file did not arrive, while nobody was told yet; a full storage counts above other reasons. */
  private refusal?: 'storageFull' | 'failed';
  /** Whether a cancellation would be none of the user's, who then has to be told. */
  private isCancelUnasked = false;
  private uploaded: number[] = [];
  private processed = new Set<number>();
  private hasSeenProgress = false;
  /** Absent until the service has agreed to the receivers. */
  private trackers: ProcessingTracker[] | undefined;

  constructor(private readonly store: StoreAccess) {
    uploadEngine.addListener('completed', event => this.onCompleted(event));
    uploadEngine.addListener('progress', event => this.onProgress(event));
    uploadEngine.addListener('error', event => this.onError(event));
    uploadEngine.addListener('cancelled', event => this.onCancelled(event));
    this.init();
  }

  /** Again after each sign-in, with the navigation that opens the storage dialogue. */
  init(navigation?: Navigation) {
    this.navigation = navigation;
    uploadEngine.setApiURL(config.urls.mobileApi);
    uploadEngine.setBucketPrefix(config.bucketPrefix);
    uploadEngine.setFileSizeLimit(config.fileSizeLimit);
    // An upload that goes on has not told yet which files were refused.
    if (selectUploadItems(this.store.getState()).length === 0) this.resetCounters();
  }

  /** Resolves when the engine has taken the job. */
  async upload(token: string, destinations: UploadDestinations, items: UploadItem[]) {
    const { albumId = 0, playlistIds = [], friends = [] } = destinations;
    this.trackers = undefined;
    await uploadEngine.startUpload({
      token,
      imageUrls: items.map(({ fullFilePath }) => fullFilePath),
      captions: items.map(({ caption }) => caption ?? ''),
      albumId,
      playlists: playlistIds,
      friends,
      metaDatas: items.map(({ meta }) => meta ?? {}),
      payload: items,
    });
    this.store.dispatch({ type: types.UPLOAD_STARTED, payload: { playlistIds, friends, albumId } });
    return { items };
  }

  /** Goes on with what an earlier run left behind; when its files are gone, the user hears of it. */
  async resume(token: string) {
    if (this.store.getState().upload.isSocialUpload) return this.forgetImport();
    this.isCancelUnasked = true;
    await uploadEngine.retryUpload({ token });
  }

  /** The service had got the URLs or never will; either way nothing of it lies on the phone. */
  private forgetImport() {
    this.store.dispatch({ type: types.UPLOAD_ALL_CANCELLED, payload: {} });
    this.reloadLists();
  }

  /** The session has ended, and nobody can send the rest. */
  abandon() {
    this.isCancelUnasked = true;
    uploadEngine.cancelUpload();
    this.isCancelUnasked = false;
  }

  async cancelAllQueue() {
    this.resetCounters();
    this.isCancelUnasked = false;
    const hadQueue = selectUploadItems(this.store.getState()).length > 0;
    uploadEngine.cancelUpload();
    this.store.dispatch({ type: types.UPLOAD_ALL_CANCELLED, payload: {} });
    // Without a queue, the files that lie ready are those of the next job.
    if (hadQueue) this.cleanUp();
  }

  private resetCounters() {
    this.refusal = undefined;
    this.uploaded = [];
    this.processed.clear();
  }

  private cleanUp() {
    // What is picked may be exported by now, and waits beneath the share that has just been sent.
    if (this.store.getState().assets.assets.length > 0) return;
    // Files that stay behind are found by the next clean-up.
    mediaPicker.cleanupTempFiles(selectFilesInUse(this.store.getState())).catch(() => undefined);
  }

  private showCount = trailing(TOAST_PAUSE, (items: UploadItem[]) => {
    const intent = selectUploadIntent(this.store.getState());
    const isGreen = intent === UP_INTENT_GIFTING || intent === UP_INTENT_EVENT;
    const text = i18n.t('contents.nItemsUploaded', { count: items.length });
    ToasterService.toast({ text, ...(isGreen && { theme: 'green' }) });
  });

  private tellService = () => this.store.dispatch({ type: types.UPLOAD_ACK_COMPLETE });

  private acknowledgeSoon = trailing(ACKNOWLEDGE_PAUSE, this.tellService);

  private acknowledge() {
    // For the last file that arrives while the user is away, an iPhone wakes the application only for a moment. Whether
    // the request gets through then is uncertain, and so is the return, at which the pause ends.
    if (isIOS && appState.current() === 'background') this.tellService();
    this.acknowledgeSoon();
  }

  private reloadLists() {
    // Without a session the service would answer as to an expired one, and the user be told so.
    if (!sessionToken(this.store.getState())) return;
    this.store.dispatch({ type: types.GET_PLAYLISTS, key: 'lumoraCoreCompletedListener' });
    this.store.dispatch({ type: types.GET_ALBUMS });
  }

  private onCompleted({ event, items = [], item, error }: UploadEvent) {
    this.tellRefusal();
    if (event === uploadEvents.finished) {
      if (this.hasSeenProgress && items.length > 0) {
        setTimeout(() => this.reloadLists(), RELOAD_DELAY);
        this.showCount(items);
      }
      this.letGo();
      this.store.dispatch({
        type: types.SET_HAS_UPLOAD_PHOTO_UPON_ONBOARDING,
        payload: { seenSecondOnboarding: true },
      });
      // The end of a job drops its trackers, but the service has only begun.
      if (items.length > 0) this.followProcessing();
    }
    if (event === uploadEvents.failed) {
      this.store.dispatch({ type: types.UPLOAD_ITEMS_ERROR, payload: { item, meta: { error } } });
    }
    this.cleanUp();
    if (items.length > 0) this.acknowledge();
  }

  private followProcessing() {
    this.store.dispatch({ type: types.PLAYLIST_PROCESSING_STARTED, payload: { data: this.trackers ?? [] } });
  }

  private onProgress(event: UploadEvent) {
    const { currentIndex, token } = event;
    if (currentIndex) this.processed.add(currentIndex);
    this.hasSeenProgress = true;
    this.isCancelUnasked = false;
    switch (event.event.trim()) {
      case uploadEvents.fileStored:
        this.fileStored(event);
        break;
      case uploadEvents.fileRefused:
        this.fileRefused(event);
        break;
      case uploadEvents.trackersIssued:
        this.trackers = playlistTrackers(token?.trackerIds);
        this.followProcessing();
        break;
    }
    // The first file counts 0, which `processed` leaves out.
    const isWholeJob = this.processed.size >= selectUploadItems(this.store.getState()).length - 1;
    if (isWholeJob && this.uploaded.length === 0) this.tellRefusal();
  }

  private fileStored({ currentIndex = 0, elapsed, filePath }: UploadEvent) {
    this.uploaded.push(currentIndex);
    const item = { status: UPLOAD_STATUS_COMPLETED, fullFilePath: filePath, progress: 1 };
    this.store.dispatch({ type: types.UPLOAD_ITEMS_STATE_CHANGED, payload: { elapsed, item } });
    this.saveResult(filePath, UPLOAD_STATUS_COMPLETED, i18n.t('contents.uploaded'));
  }

  private fileRefused({ filePath, isStorageFull }: UploadEvent) {
    this.refusal = isStorageFull ? 'storageFull' : (this.refusal ?? 'failed');
    const label = i18n.t(isStorageFull ? 'contents.videoStoreReach' : 'contents.uploadFailed');
    this.saveResult(filePath, UPLOAD_STATUS_ERROR, label);
  }

  private saveResult(path: string | undefined, status: string, statusLabel: string) {
    const payload = { fullFilePath: path, file: path, status, statusLabel };
    this.store.dispatch({ type: types.SAVE_UPLOADED_META, payload });
  }

  private onError(event: UploadEvent) {
    const { upload, shareExtension } = this.store.getState();
    // A share tells of the failure itself and offers to try again; and the state may hold the job that waits behind.
    const isForeign = shareExtension.images.length > 0 || uploadEngine.filesToSend().length > 0;
    if (this.trackers || !upload.playlistIds?.length || isForeign) return this.breakOff(event);
    this.sendToRest(upload, event).catch(() => this.breakOff(event));
  }

  /** The service refuses all receivers when one album has been taken away; the others get the photos. */
  private async sendToRest(
    { items, playlistIds = [], friends = [], albumId }: UploadState,
    event: UploadEvent,
  ) {
    const present = await Lumora.playlists.getPlaylists(sessionToken(this.store.getState()) ?? '');
    const left = playlistIds.filter(id => present.some(playlist => playlist.id === Number(id)));
    if (left.length === playlistIds.length) return this.breakOff(event);
    // Cancelled meanwhile.
    if (selectUploadItems(this.store.getState()).length === 0) return;
    ToasterService.toast({ text: i18n.t('playlists.playlistNoLongerExists'), theme: 'error' });
    if (left.length + friends.length === 0) return this.dropJob(event);
    const payload = { items: items as UploadItem[], playlistIds: left, friends, albumId, retry: true };
    this.store.dispatch({ type: types.UPLOAD_ITEMS, payload });
  }

  private breakOff(event: UploadEvent) {
    if (event.event === uploadEvents.failed && event.error) sayFailed();
    this.dropJob(event);
  }

  private dropJob({ error }: UploadEvent) {
    // A refusal that nobody was told of must not be told during the next job.
    this.resetCounters();
    this.letGo({ type: types.UPLOAD_ITEMS_ERROR, payload: { error } });
    // Some files may have arrived; and if the session has ended, this finds out and leads to the sign-in.
    this.reloadLists();
  }

  private onCancelled({ error }: UploadEvent) {
    if (this.isCancelUnasked) sayFailed();
    this.isCancelUnasked = false;
    this.hasSeenProgress = false;
    this.resetCounters();
    this.store.dispatch({ type: types.UPLOAD_ITEMS_ERROR, payload: { error } });
  }

  /** Empties the queue, unless it already holds a job that waited behind the one that has ended. */
  private letGo(end: Action = { type: types.UPLOAD_SUCCESS, payload: {} }) {
    if (uploadEngine.filesToSend().length > 0) return;
    this.store.dispatch(end);
  }

  /** Tells once about failed files, and lets the queue go. */
  private tellRefusal() {
    this.uploaded = [];
    this.processed.clear();
    const { refusal } = this;
    if (!refusal || selectUploadItems(this.store.getState()).length === 0) return;
    this.refusal = undefined;
    this.letGo();
    this.cleanUp();
    if (refusal === 'storageFull') whenFree(() => this.navigation?.navigate('VideoStorageFullDialog'));
    else sayFailed();
  }
}
