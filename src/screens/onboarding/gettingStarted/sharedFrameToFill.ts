import type { TextKey } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import {
  getUserFrameRole,
  selectCurrentFrameId,
  selectCurrentFramePlaylistIds,
  selectFrame,
  selectFrameState,
  selectFrameStatus,
  selectJoinedFrameIds,
} from '@/state/selectors';

interface Refusal {
  reasonTl?: TextKey;
  /** The refusal rests on frames whose state may be out of date. */
  needsReload: boolean;
}

const asleep = 'onboarding.mobile.sharedFrameInvite.toastAsleepAdmin';
const offline = 'onboarding.mobile.sharedFrameInvite.toastOffline';

/** Whether a refusal means little yet: right after a frame was joined, neither it nor its state may have come. */
export function hasUnheardFrame(state: RootState) {
  const joined = selectJoinedFrameIds(state) ?? [];
  const isUnheard = (id: number) => {
    const status = selectFrameStatus(state)[id];
    return !status || (status.online && !selectFrameState(state)[id]?.power);
  };
  return joined.length === 0 || joined.some(isUnheard);
}

/** The frame to which an album can be assigned now, or why there is none. The one in front comes first. */
export function sharedFrameToFill(state: RootState): { frameId: number } | Refusal {
  const about = (id: number) => ({
    isOnline: !!selectFrameStatus(state)[id]?.online,
    power: selectFrameState(state)[id]?.power?.value,
    role: getUserFrameRole(selectFrame(state)[id]),
  });
  const current = Number(selectCurrentFrameId(state));
  const isFilled = !!selectCurrentFramePlaylistIds(state)?.length;
  const { isOnline, power, role } = about(current);
  if (isOnline) {
    const isReady = (power === 'on' && role === 'admin') || (power === 'off' && role === 'member');
    if (isReady) return { frameId: current };
    if (power === 'off' && role === 'admin' && isFilled) return { reasonTl: asleep, needsReload: false };
  }

  const joined = selectJoinedFrameIds(state) ?? [];
  const awake = joined.find(id => about(id).isOnline && about(id).power === 'on');
  if (awake) return { frameId: awake };
  const [first] = joined;
  if (!first || !about(first).isOnline) return { reasonTl: offline, needsReload: true };
  if (about(first).role !== 'admin') return { needsReload: true };
  return isFilled ? { reasonTl: asleep, needsReload: true } : { frameId: current };
}
