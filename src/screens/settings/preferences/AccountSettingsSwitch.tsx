/*
 * Ties one yes-or-no field of the shared form to a switch. The value is read from the form in
 * context and a flip is written back with updateState, translated both ways for the one field that
 * is stored as its opposite.
 */
import type { ReactNode } from 'react';
import { SettingSwitch } from '@/components/settings/SettingSwitch';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useAccountSettingsForm } from './useManageAccountInfo';

interface AccountSettingsSwitchProps {
  keyState: 'autoAcceptFriend' | 'emailShield' | 'disableMobileEligibility' | 'optimizeUpload';
  tl: TextKey;
  subTextComp?: ReactNode;
}

export function AccountSettingsSwitch({ keyState, tl, subTextComp }: AccountSettingsSwitchProps) {
  const t = useTranslate();
  const { state, updateState } = useAccountSettingsForm();
  // The switch says "large text"; what is stored is whether it is off.
  const isInverted = keyState === 'disableMobileEligibility';
  // Comparing with isInverted flips the value for that field alone. Stored true shows as off, and
  // turning the switch on stores false; for the other fields true stays true.
  return (
    <SettingSwitch
      title={t(tl)}
      subTextComp={subTextComp}
      value={state[keyState].value !== isInverted}
      onChange={isOn => updateState(keyState, isOn !== isInverted)}
    />
  );
}
