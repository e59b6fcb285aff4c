import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import { useLargeText } from '@/components/shownState';
import { getCountries } from '@/i18n/countryChoices';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { isIOS } from '@/platform/os';
import { useSelectLocation, useSetAccountCountry } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { settingsPage } from '../settingsPage';
import { ChoiceList } from './ChoiceList';
import { searchCountries } from './searchCountries';

export function CountrySelection() {
  const t = useTranslate();
  const largeText = useLargeText();
  const setCountry = useSetAccountCountry();
  const toast = useToast();
  const [marked] = useState(useSelectLocation());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the names are in the language of the moment
  const countries = useMemo(getCountries, [t]);
  const [query, setQuery] = useState('');
  const found = searchCountries(countries, query);
  return (
    <View style={settingsPage.page}>
      <FormKitTextInput
        testID="tiLocationBar"
        placeholder={t('common.country')}
        searchBoxEntry
        checkIfFormHasValue
        autoCapitalize="none"
        autoCorrect
        returnKeyType="go"
        keyboardType={isIOS ? 'ascii-capable' : 'default'}
        onChange={setQuery}
        style={{ fontSize: largeText ? 20 : 18, minHeight: 44 }}
        containerStyle={styles.search}
      />
      <ChoiceList<string>
        choices={found.map(({ name, displayName }) => ({ value: name, label: displayName }))}
        marked={marked}
        numberOfLines={2}
        onChoose={name => setCountry(name).catch(toast.fail)}
        empty={
          <KitText textStyle={largeText ? 'headline' : 'body'} style={styles.noResult}>
            {t('common.noResult')}
          </KitText>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginVertical: 8 },
  noResult: { padding: 16 },
});
