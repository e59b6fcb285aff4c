import type { Store } from 'redux';
import i18n from '@/i18n/i18n';
import { backgroundWork } from '@/platform/backgroundWork';
import { mediaPicker } from '@/platform/mediaPicker';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectUploadItems } from '@/state/selectors';

/** How long a phase may last before the work ends; what is being sent takes the time that it takes. */
const LIMITS_MS = {
  // Its request has an answer or has failed by then.
  makingAlbum: 60_000,
  // A phone must not stay awake for a connection that does not come back.
  offline: 10 * 60_000,
  // The service hears of the upload, and a share closes: both by timer, which nothing calls without the work.
  done: 3000,
};

type Phase = 'sending' | keyof typeof LIMITS_MS;

const isUploading = (state: RootState) => selectUploadItems(state).some(({ meta }) => meta?.progress !== 1);

function phaseOf(state: RootState): Phase {
  const { newAlbum } = state.assets;
  const isSending = mediaPicker.isExporting() || isUploading(state);
  // One that was left waits for the next connection or start.
  const isMakingAlbum = !!newAlbum && !newAlbum.isLeft;
  if (!state.user.token || !(isSending || isMakingAlbum)) return 'done';
  if (!selectIsConnected(state)) return 'offline';
  return isSending ? 'sending' : 'makingAlbum';
}

/**
 * Lets what the user has sent arrive after they have left, from the preparation of its files on: out of sight the work
 * could not begin any more. It hangs on no screen: Android may take them all down meanwhile.
 */
export function keepUploading({ getState, subscribe }: Pick<Store<RootState>, 'getState' | 'subscribe'>) {
  let phase: Phase = 'done';
  let end: (() => void) | undefined;
  let limit: ReturnType<typeof setTimeout> | undefined;
  function follow() {
    const next = phaseOf(getState());
    if (next === phase) return;
    phase = next;
    clearTimeout(limit);
    if (next !== 'done') {
      end ??= backgroundWork.begin({
        title: i18n.t('contents.alertTitleUploadInProgress'),
        text: i18n.t('contents.contentUploading'),
      });
    }
    if (next === 'sending') return;
    limit = setTimeout(() => {
      end?.();
      end = undefined;
    }, LIMITS_MS[next]);
  }
  // An export begins once the subscribers have heard of the action that asks for it.
  subscribe(() => queueMicrotask(follow));
}
