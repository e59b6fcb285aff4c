/*
 * Loads the list of frames while the busy card shows, lets linkedFrame pick the one the link leads
 * to, and opens the Frames tab. A frame that was found is made current a little later. Without one
 * the tab still opens, and a link that asked to share gets a dialog as well.
 */
import * as types from '@/core/actionTypes';
import type { FrameRecord } from '@/core/records/frameRecords';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';
import { LinkLoader, openDestination } from './LinkLoader';
import { asksToShare, linkedFrame } from './linkDecisions';

/** The tab has to be there before it can turn to a frame. */
const TAB_DELAY = 500;

export function FrameLoader() {
  const dispatch = useAppDispatch();
  const params = useRouteParams<'FrameLoader'>();

  function show(frames: FrameRecord[]) {
    const frame = linkedFrame(frames, params);
    const sharePrompt = asksToShare(params.param);
    if (frame) {
      // The timer is set first but fires 500 ms later, after openDestination below has asked for
      // the tab. It carries just the id.
      setTimeout(() => dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: frame.id } }), TAB_DELAY);
      gettingStarted.update({ mobileOnboarding: 'sharedFrameTodo' });
      return openDestination({ name: 'Frames', params: { sharePrompt } });
    }
    // The tab is opened before the dialog, so that the dialog comes to lie over it.
    openDestination({ name: 'Frames', keepsParams: true });
    if (!sharePrompt) return;
    openDestination({
      name: 'AlertDialog',
      params: {
        titleTl: 'frames.frameNoLongerExists',
        descriptionTl: 'frames.pleasePairFrameToReceivePhotosDirectlyToFrame',
      },
    });
  }
  return (
    <LinkLoader<{ frames?: FrameRecord[] }>
      fetch={(resolve, reject) =>
        dispatch({ type: types.GET_FRAMES, key: 'FrameLoader', payload: { resolve, reject } })
      }
      onResponse={({ frames = [] }) => show(frames)}
    />
  );
}
