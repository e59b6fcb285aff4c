import { useCallback } from 'react';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FrameRecord } from '@/core/records/frameRecords';
import { useAppDispatch } from '../useAppDispatch';
import { useDispatchLater } from '../useDispatchLater';

interface Settle {
  resolve: (response?: unknown) => void;
  reject: (reason?: unknown) => void;
}

/** Settings are many and can wait until the list, the states and the rest have come. */
const SETTINGS_DELAY_MS = 1000;

/**
 * Loads everything that the Frames tab shows; for an entry with `framePk` (an invitation that was just accepted)
 * also what its own frame holds. `onDone` runs when every request has been answered, a failed one included.
 * The hook of this name in frameHooks, which the index of hooks offers, only asks for the list.
 */
export function useLoadFrames() {
  const dispatch = useAppDispatch();
  const dispatchLater = useDispatchLater();

  return useCallback(
    async (
      onDone: (responses: unknown[]) => void = () => {},
      frame?: { framePk?: number; frameId?: string },
    ) => {
      const ask = (request: (settle: Settle) => Action) =>
        new Promise<unknown>(settle => dispatch(request({ resolve: settle, reject: settle })));

      const loadFrame = ({ id }: FrameRecord) => {
        dispatchLater({ type: types.GET_FRAME_SETTINGS, payload: { framePk: id } }, SETTINGS_DELAY_MS);
        dispatch({ type: types.GET_FRAME_STATE, payload: { id } });
      };

      const responses = [
        ask(({ resolve, reject }) => ({
          type: types.GET_FRAMES,
          payload: {
            resolve: response => {
              response.frames?.forEach(loadFrame);
              resolve(response);
            },
            reject,
          },
        })),
        ask(payload => ({ type: types.GET_FRAMES_SPECS, payload })),
        ask(payload => ({ type: types.GET_FRAME_BEZEL_DIMENSIONS, payload })),
        ask(payload => ({ type: types.GET_FRAMES_STATUS, payload })),
        ask(payload => ({ type: types.GET_FRAME_INVITES, payload })),
        ask(payload => ({ type: types.GET_UNSHARED_FRAMES, payload })),
        ask(payload => ({ type: types.GET_GIFTS, payload })),
        ask(payload => ({ type: types.GET_GIFT_INVITES, payload })),
      ];
      const { framePk, frameId } = frame ?? {};
      if (framePk) {
        responses.push(
          ask(settle => ({ type: types.GET_SHARED_FRAME_PLAYLISTS, payload: { framePk, ...settle } })),
          ask(settle => ({ type: types.GET_FRAME_MEMBERS, payload: { frameId: framePk, ...settle } })),
          ask(payload => ({ type: types.GET_FRAMES_NO_GIFTING_SUPPORT, payload })),
        );
      }
      if (framePk && frameId) {
        responses.push(
          ask(settle => ({ type: types.GET_FRAME_GIFT, payload: { frameId, ...settle } })),
          ask(settle => ({ type: types.GET_FRAME_GIFT_GREETINGS, payload: { frameId, ...settle } })),
        );
      }
      onDone(await Promise.all(responses));
    },
    [dispatch, dispatchLater],
  );
}
