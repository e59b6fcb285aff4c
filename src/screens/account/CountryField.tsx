import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ErrorLine } from '@/components/forms/ErrorLine';
import { fieldError } from '@/components/forms/fieldError';
import { useField } from '@/components/forms/useField';
import { type MultiSelectHandle, MultiSelectPicker } from '@/components/pickers/MultiSelectPicker';
import { countryText, getLocationSectionOptions } from '@/i18n/countryChoices';
import type { CountryName } from '@/i18n/countryTable';
import { useTranslate } from '@/i18n/useTranslate';
import { announce } from '@/kit/spoken/announce';
import { color } from '@/kit/theme/colorPalette';
import { findDeviceCountry } from '@/listeners/deviceCountry';
import { askForLocation } from '@/navigation/permissionHelpers';
import { selectDeviceCountryCode } from '@/state/account/appSelectors';
import { useAppDispatch } from '@/state/useAppDispatch';

export interface CountryFieldHandle {
  /** What a press on the field does. */
  choose: () => void;
}

/** The country of a new account: where the device is, or one from the list. */
export function CountryField({ ref }: { ref?: Ref<CountryFieldHandle> }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const countryCode = useSelector(selectDeviceCountryCode);
  const { input, meta } = useField('country');
  const picker = useRef<MultiSelectHandle>(null);
  const [isLocating, setIsLocating] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the names are in the language of the moment
  const options = useMemo(() => getLocationSectionOptions(countryCode)[0], [countryCode, t]);

  async function locate() {
    setIsLocating(true);
    try {
      await askForLocation();
      const name = await findDeviceCountry(dispatch);
      picker.current?.replace({ [name]: countryText(name) });
      input.onChange(name);
      announce(countryText(name));
    } catch {
      picker.current?.open();
    } finally {
      setIsLocating(false);
    }
  }
  function choose() {
    Keyboard.dismiss();
    if (input.value) picker.current?.open();
    else if (!isLocating) void locate();
  }
  useImperativeHandle(ref, () => ({ choose }));

  const error = fieldError(meta);
  return (
    <View>
      <MultiSelectPicker
        ref={picker}
        testID="country"
        data={{}}
        options={options}
        fullscreen
        fullscreenTitle={t('users.location')}
        enableSearchBar
        searchBarPlaceholder={t('common.country')}
        searchListEmptyText={t('common.noResult')}
        closeText={t('common.close')}
        placeholder={t('users.country')}
        typeScale={input.value ? 'bodyLg' : 'body'}
        placeholderColor="mistBlue04"
        selectedTextColor="black"
        transformText={selection => Object.keys(selection).map(name => countryText(name as CountryName))}
        maxNumberSelected={1}
        canUnselect={false}
        closeOnSelect
        itemNumberOfLines={1}
        preSelect={choose}
        removeArrow={isLocating}
        showActivity={isLocating}
        onChange={keys => input.onChange(keys?.[0])}
        pickerBarStyle={[styles.bar, error !== '' && styles.invalid]}
      />
      <ErrorLine message={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 48, borderColor: color.borderMistBlue },
  invalid: { borderColor: color.red },
});
