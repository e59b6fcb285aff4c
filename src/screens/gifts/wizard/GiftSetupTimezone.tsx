import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MultiSelectPicker } from '@/components/pickers/MultiSelectPicker';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { timeZoneOptions, timeZones } from '@/screens/frameSettings/shared/timeZones';
import { useGiftDetails } from './useGiftDetails';

const listedZone = (zone: string | undefined) => timeZones.find(listed => listed === zone);

export function GiftSetupTimezone() {
  const t = useTranslate();
  const { giftId, recipientName } = useRouteParams<'GiftSetupTimezone'>();
  const navigation = useAppNavigation();
  const { stored, save } = useGiftDetails(giftId);
  const options = useMemo(() => timeZoneOptions(t), [t]);
  const [zone, setZone] = useState(listedZone(stored.occasionTimezone) ?? timeZones[0]);
  const [isSaving, setIsSaving] = useState(false);

  function goOn() {
    setIsSaving(false);
    if (navigation.isFocused()) navigation.navigate('GiftSetupRelationship', { giftId, recipientName });
  }
  function submit() {
    analytics.logAction('gift_setup_timezone');
    setIsSaving(true);
    save('occasionTimezone', zone, 'GiftSetupTimezone').then(goOn, () => setIsSaving(false));
  }
  return (
    <WizardPage
      titleTl="gifting.whatIsTimezone"
      descriptionTl="gifting.thisWillApplyToFrameSettings"
      tp={{ recipientName }}
      button={{ loading: isSaving, onPress: submit }}
    >
      <MultiSelectPicker
        testID="Timezone"
        data={{ [zone]: t(`frameSettings.timezone.${zone}`) }}
        options={options}
        maxNumberSelected={1}
        canUnselect={false}
        closeOnSelect
        fullscreen
        fullscreenTitle={t('common.timezone')}
        closeText={t('common.close')}
        selectedTextColor="grey900"
        pickerBarStyle={styles.bar}
        onChange={keys => setZone(listedZone(keys?.[0]) ?? zone)}
      />
    </WizardPage>
  );
}

const styles = StyleSheet.create({ bar: { minHeight: 48, backgroundColor: color.grey50 } });
