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

type Answer = { frameId: number } | { reasonTl: TextKey } | undefined;

const asleep = { reasonTl: 'onboarding.mobile.sharedFrameInvite.toastAsleepAdmin' } as const;
const offline = { reasonTl: 'onboarding.mobile.sharedFrameInvite.toastOffline' } as const;

/** The frame to which an album can be assigned now, or why there is none. The one in front comes first. */
export function sharedFrameToFill(state: RootState): Answer {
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
    if (power === 'off' && role === 'admin' && isFilled) return asleep;
  }

  const joined = selectJoinedFrameIds(state) ?? [];
  const awake = joined.find(id => about(id).isOnline && about(id).power === 'on');
  if (awake) return { frameId: awake };
  const [first] = joined;
  if (!first || !about(first).isOnline) return offline;
  if (about(first).role !== 'admin') return undefined;
  return isFilled ? asleep : { frameId: current };
}
