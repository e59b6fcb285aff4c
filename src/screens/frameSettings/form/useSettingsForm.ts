import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { type SettingsForm, useSaveInPlace } from '@/components/settings/useSaveInPlace';
import type { FrameSettingsData } from '@/core/records/frameSettingsRecords';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { useSetFrameSettings } from '@/state/frames/frameHooks';
import { useToast } from '@/state/notifications/toastHooks';
import {
  type FieldName,
  type FieldValue,
  type FieldValues,
  fieldNames,
  formFields,
  storedValues,
} from './formFields';

export interface FrameSettingsForm extends SettingsForm<FieldValues> {
  /** What the frame has, or has just been sent. */
  stored: FieldValues;
}

/** Where the frame has no time yet, hour and minute are chosen one after the other. */
const isHalfATime = (value: FieldValue) => typeof value === 'string' && /^:|:$/.test(value);

function logChange(name: FieldName, value: FieldValue = '') {
  const { event } = formFields[name];
  if (event) analytics.logEvent(event, name === 'alwaysShowRecent' ? undefined : { value });
}

/** The values that the controls show: a change by the user is sent, a change in the store is followed silently. */
export function useSettingsForm(framePk: number, settings: FrameSettingsData): FrameSettingsForm {
  const stored = useMemo(() => storedValues(settings), [settings]);
  const setFrameSettings = useSetFrameSettings();
  const toast = useToast();

  const form = useSaveInPlace(stored, async (name, value) => {
    if (value === stored[name] || isHalfATime(value)) return;
    logChange(name, value);
    await setFrameSettings(framePk, formFields[name].group, { [name]: value });
    toast.brief(i18n.t('common.settingsSaved'));
  });

  const followed = useRef(stored);
  const follow = useEffectEvent((next: FieldValues) => {
    for (const name of fieldNames) {
      const value = next[name];
      const isNews = value !== followed.current[name] && value !== form.state[name]?.value;
      if (value !== undefined && isNews) form.updateRejected(name, value);
    }
    followed.current = next;
  });
  useEffect(() => follow(stored), [stored]);

  return useMemo(() => ({ ...form, stored }), [form, stored]);
}
