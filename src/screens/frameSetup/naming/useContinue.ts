/*
 * Builds the handler for the Continue button. Online, a press asks for the wizard, sends the
 * settings and, once they are accepted, refreshes the frame in the store and makes it current.
 * Offline, it shows a message and does nothing else, so the user stays on the naming screen with
 * the answers intact.
 */
import { useSelector } from 'react-redux';
import { useLastPress } from '@/components/useLastPress';
import * as types from '@/core/actionTypes';
import type { FrameGroupSettings } from '@/core/records/frameSettingsRecords';
import i18n from '@/i18n/i18n';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useAppNavigation } from '@/navigation/navigation';
import { useSetFrameSettings } from '@/state/frames/frameHooks';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const BURST_MS = 100;
const WIZARD_PAUSE_MS = 800;
const OFFLINE_BURST_MS = 1000;

/** Sends name, place and time zone to the frame and opens the wizard, whether or not the service takes them. */
export function useContinue(framePk: number, settings: FrameGroupSettings) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isConnected = useSelector(selectIsConnected);
  const setFrameSettings = useSetFrameSettings();
  const toast = useToast();
  const sayOffline = useGuardedPress(toast.offline, {
    wait: OFFLINE_BURST_MS,
    restarts: true,
  });
  const openWizard = useLastPress(
    () => navigation.navigate('PersonalizeFrameWizard', { frameId: framePk }),
    WIZARD_PAUSE_MS,
  );

  // Runs after the settings were accepted, so that the lists and settings it asks for can already
  // hold the new name.
  function showFrame() {
    dispatch({
      type: types.GET_FRAMES,
      key: 'afterPair',
      payload: {
        resolve({ frames }) {
          // Onboarding for adding a photo starts for a user with exactly one frame. A missing list
          // counts as no match, as does a list of two.
          if (frames?.length !== 1) return;
          dispatch({ type: types.INITIALIZE_ONBOARDING, payload: { feature: 'addPhoto' } });
        },
      },
    });
    dispatch({ type: types.GET_FRAME_SETTINGS, payload: { framePk } });
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: framePk } });
  }

  return useLastPress(() => {
    if (!isConnected) return sayOffline();
    openWizard();
    // The failure handler is the second argument of `then`, not a `catch` behind it, so an error
    // thrown inside `showFrame` is not reported as settings that failed to save.
    setFrameSettings(framePk, 'frame', settings).then(showFrame, () =>
      toast.say(i18n.t('frames.errorSettingFrameInfo')),
    );
  }, BURST_MS);
}
