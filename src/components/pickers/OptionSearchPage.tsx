import { type Ref, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { FormKitTextInputHandle } from '@/components/forms/FormKitTextInput';
import { TextInputField } from '@/components/forms/TextInputField';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { OptionPageHeader } from '@/kit/pickers/OptionPageHeader';
import { OptionRow } from '@/kit/pickers/OptionRow';
import { OptionWindow } from '@/kit/pickers/OptionWindow';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';
import { screenHeight } from '@/platform/screenSize';
import type { NamedOption } from './searchByName';

interface OptionSearchPageProps {
  title: string;
  options: readonly NamedOption[];
  /** Position of the row to begin with while nothing is searched for. */
  startAt: number;
  value: unknown;
  labelKey: string;
  valueKey: string;
  searchField: Ref<FormKitTextInputHandle>;
  mobileLegibilityDisabled?: boolean | undefined;
  onSearch: (text: string) => void;
  onChoose: (option: NamedOption) => void;
  onClose: () => void;
}

// Every row has it, so that the list can begin anywhere.
const ROW_HEIGHT = 50;

/** The options of a picker over the whole screen, under a search field. */
export function OptionSearchPage(props: OptionSearchPageProps) {
  const t = useTranslate();
  const { title, options, startAt, value, labelKey, valueKey, onSearch, onChoose, onClose } = props;
  const textStyle = props.mobileLegibilityDisabled ? 'body' : 'headline';
  const list = useRef<FlatList<NamedOption>>(null);
  const [query, setQuery] = useState('');
  useEffect(() => {
    if (!query) list.current?.scrollToOffset({ offset: startAt * ROW_HEIGHT, animated: false });
  }, [query, startAt]);
  return (
    <OptionWindow title={title} shape="page" onClose={onClose}>
      <View style={styles.header}>
        <OptionPageHeader title={title} onClose={onClose} />
        <TextInputField
          name="locationBar"
          testID="tiLocationBar"
          refContainer={props.searchField}
          highlight
          searchBoxEntry
          checkIfFormHasValue
          autoCapitalize="none"
          autoCorrect
          returnKeyType="go"
          keyboardType={isIOS ? 'ascii-capable' : 'default'}
          placeholder={t('common.location')}
          backgroundColor="rgba(250, 250, 250, 0.96)"
          containerStyle={styles.search}
          onChange={text => {
            setQuery(text);
            onSearch(text);
          }}
          onSubmitEditing={() => onSearch(query)}
        />
      </View>
      <FlatList
        ref={list}
        data={options}
        keyExtractor={option => String(option[valueKey])}
        initialScrollIndex={Math.max(0, Math.min(startAt, options.length - 1))}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <OptionRow
            label={String(item[labelKey] ?? '')}
            isChosen={item[valueKey] === value}
            isLast={false}
            isExclusive
            textStyle={textStyle}
            itemStyle={styles.row}
            checkmarkStyle={styles.check}
            onPress={() => onChoose(item)}
          />
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            <LumoraIcon name="search" testID="Check" color="mistBlue03" size={80} />
            <KitText>{t('common.noResults')}</KitText>
          </View>
        }
      />
    </OptionWindow>
  );
}

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingBottom: 12,
    backgroundColor: color.white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.1)',
  },
  search: { marginHorizontal: 16 },
  row: { height: ROW_HEIGHT, paddingVertical: 0, borderBottomColor: color.grayLightest },
  check: { fontSize: 18 },
  empty: { alignItems: 'center', gap: 8, marginTop: screenHeight * 0.2 },
});
