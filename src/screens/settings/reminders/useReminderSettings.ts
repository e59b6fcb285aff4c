import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { UploadReminderEntry } from '@/core/records/settingsRecords';
import { isReplaced } from '@/core/replaced';
import { type ReminderRequest, reminderEntry } from '@/core/settings/reminderSchedule';
import { generalFailureText } from '@/i18n/failureText';
import { reminderSettings } from '@/i18n/reminderChoices';
import { isRealIPhone } from '@/platform/os';
import { dispatchPromise } from '@/state/dispatchPromise';
import { selectUploadReminder, useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { useDispatchLater } from '@/state/useDispatchLater';

const reload = { type: types.GET_UPLOAD_REMINDER_STATE } as const;
/** An iPhone keeps the window of a list whose row leaves while it opens. One pressed right after the switch is open by then. */
const PAUSE_MS = isRealIPhone ? 500 : 0;

/** The reminder as the service has it, and as it shows: with the changes that are still on their way. */
export function useReminderSettings() {
  const dispatch = useAppDispatch();
  const dispatchLater = useDispatchLater();
  const toast = useToast();
  const { enabled, schedule } = useSelector(selectUploadReminder);
  const [sent, setSent] = useState<UploadReminderEntry>();
  const latest = useRef<UploadReminderEntry>(undefined);
  useEffect(() => void dispatch(reload), [dispatch]);

  const stored = useMemo(() => reminderSettings({ enabled, schedule }), [enabled, schedule]);
  const shown = useMemo(() => (sent ? reminderSettings(sent) : stored), [sent, stored]);

  async function change(part: Omit<ReminderRequest, 'settings'>) {
    // Built on what shows, so that a second change does not undo a first one that is not confirmed yet.
    const payload = { ...part, settings: shown };
    const entry = reminderEntry(payload);
    latest.current = entry;
    setSent(entry);
    const showStored = () => latest.current === entry && setSent(undefined);
    try {
      await dispatchPromise({ type: types.SET_UPLOAD_REMINDER_STATE, payload }, dispatch);
      dispatchLater({ ...reload, payload: { resolve: showStored } }, PAUSE_MS);
    } catch (reason) {
      if (isReplaced(reason)) return;
      toast.fail(generalFailureText(reason));
      dispatch({ ...reload, payload: { resolve: showStored, reject: showStored } });
    }
  }
  return { stored, shown, change };
}
