import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLastPress } from '@/components/useLastPress';
import { useOnLeaving } from '@/components/useOnLeaving';
import * as types from '@/core/actionTypes';
import type { FrameRecord } from '@/core/records/frameRecords';
import { unlessReplaced } from '@/core/replaced';
import { generalFailureText } from '@/i18n/failureText';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { appState } from '@/platform/appState';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

const TYPING_PAUSE_MS = 800;

export type InfoField = 'name' | 'location';

/**
 * Name and location: what is typed, and for a field that was left alone what the frame has, which another admin may
 * change meanwhile. They are saved when typing pauses, when the user leaves the application, and when the screen closes,
 * which it does not while the name is empty.
 */
export function useFrameInfo(frame: FrameRecord) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const [typed, setTyped] = useState<Partial<Record<InfoField, string>>>({});
  const held = { name: frame.name?.trim() ?? '', location: frame.location?.trim() ?? '' };
  const info = { ...held, ...typed };
  usePreventRemove(info.name.trim() === '', () => toast.fail(i18n.t('frames.frameNameRequired')));

  const isWaiting = useRef(false);
  function save() {
    isWaiting.current = false;
    const name = info.name.trim() || frame.name;
    const location = info.location.trim();
    const isOnlyNameCleared = !info.name.trim() && location === (frame.location ?? '');
    if (!name || isOnlyNameCleared) return;
    const saved = { name, location };
    function resolve() {
      toast.brief(i18n.t('common.settingsSaved'));
      setTyped(now => {
        const others = Object.entries(now).filter(([field, text]) => text !== saved[field as InfoField]);
        return Object.fromEntries(others);
      });
    }
    const reject = unlessReplaced((reason: unknown) => toast.fail(generalFailureText(reason)));
    dispatch({ type: types.SET_FRAME_INFO, payload: { framePk: frame.id, ...saved, resolve, reject } });
  }
  const saveWaiting = () => isWaiting.current && save();
  const saveSoon = useLastPress(saveWaiting, TYPING_PAUSE_MS);
  useOnLeaving(saveWaiting);
  const leaveApplication = useEffectEvent(saveWaiting);
  // Out of sight no timer is called.
  useEffect(() => appState.subscribe(status => status === 'background' && leaveApplication()), []);

  function updateInfo(field: InfoField, text: string) {
    analytics.logEvent(field === 'name' ? 'change_frame_name' : 'change_frame_location');
    setTyped(now => ({ ...now, [field]: text }));
    if (text.trim() === info[field].trim()) return;
    isWaiting.current = true;
    saveSoon();
  }
  return { info, updateInfo };
}
