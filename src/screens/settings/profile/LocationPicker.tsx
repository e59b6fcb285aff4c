import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getLocationSectionOptions } from '@/i18n/countryChoices';
import { useTranslate } from '@/i18n/useTranslate';
import { findDeviceCountry } from '@/listeners/deviceCountry';
import { useAppNavigation } from '@/navigation/navigation';
import { askForLocation } from '@/navigation/permissionHelpers';
import { selectDeviceCountryCode } from '@/state/account/appSelectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AccountSettingsPicker } from '../preferences/AccountSettingsPicker';

/** The user's country. Before the list opens the device is located, so that its country can come first. */
export function LocationPicker() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { isFocused } = useAppNavigation();

  const countryCode = useSelector(selectDeviceCountryCode);
  const [isLocating, setIsLocating] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the names are in the language of the moment
  const sections = useMemo(() => getLocationSectionOptions(countryCode)[0], [countryCode, t]);

  async function locate(openList: () => void) {
    if (isLocating) return;
    setIsLocating(true);
    await askForLocation()
      .then(() => findDeviceCountry(dispatch))
      .catch(() => undefined);
    setIsLocating(false);
    if (isFocused()) openList();
  }
  return (
    <AccountSettingsPicker
      keyState="location"
      tl="users.location"
      options={sections}
      fullscreenTitle={t('common.Location')}
      enableSearchBar
      searchBarPlaceholder={t('common.Location')}
      searchListEmptyText={t('common.noResult')}
      preSelect={locate}
      removeArrow={isLocating}
    />
  );
}
