import { useMemo, useState } from 'react';
import { SectionList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import { OptionPageHeader } from '@/kit/pickers/OptionPageHeader';
import { OptionRow, type OptionRowLook } from '@/kit/pickers/OptionRow';
import { OptionWindow } from '@/kit/pickers/OptionWindow';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';
import { type MultiSelectSection, searchSections } from './searchOptions';
import type { MultiSelectOption } from './selection';

export interface OptionPageLook extends OptionRowLook {
  fullscreenTitle?: string | undefined;
  fullscreenTitleStyle?: StyleProp<TextStyle>;
  enableSearchBar?: boolean | undefined;
  searchBarPlaceholder?: string | undefined;
  /** Shown when no option is left. */
  searchListEmptyText?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

interface OptionPageProps extends OptionPageLook {
  sections: readonly MultiSelectSection[];
  isExclusive: boolean;
  isChosen: (option: MultiSelectOption) => boolean;
  onPressOption: (option: MultiSelectOption) => void;
  onClose: () => void;
}

/** A list of options over the whole screen, with a search field when asked for. */
export function OptionPage(props: OptionPageProps) {
  const { sections, isExclusive, isChosen, onPressOption, onClose, enableSearchBar, style } = props;
  const { fullscreenTitle = '', fullscreenTitleStyle, searchBarPlaceholder = '', ...look } = props;
  const [query, setQuery] = useState('');
  const found = useMemo(() => searchSections(sections, query), [sections, query]);
  return (
    <OptionWindow title={fullscreenTitle} shape="page" onClose={onClose} style={style}>
      <OptionPageHeader title={fullscreenTitle} titleStyle={fullscreenTitleStyle} onClose={onClose} />
      {enableSearchBar && (
        <FormKitTextInput
          searchBoxEntry
          checkIfFormHasValue
          hideError
          placeholder={searchBarPlaceholder}
          autoCapitalize="none"
          returnKeyType="go"
          keyboardType={isIOS ? 'ascii-capable' : 'default'}
          onChange={setQuery}
          containerStyle={styles.search}
        />
      )}
      <SectionList
        sections={found}
        keyExtractor={option => String(option.value)}
        initialNumToRender={20}
        maxToRenderPerBatch={50}
        stickySectionHeadersEnabled
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderSectionHeader={({ section }) =>
          section.key ? (
            <View style={styles.title}>
              <KitText textStyle="footnote" color="grey04" accessibilityRole="header">
                {section.key}
              </KitText>
            </View>
          ) : null
        }
        renderItem={({ item, index, section }) => (
          <OptionRow
            textStyle={look.textStyle}
            textColor={look.textColor}
            numberOfLines={look.numberOfLines}
            showCheckIcon={look.showCheckIcon}
            itemStyle={look.itemStyle}
            textWrapperStyle={look.textWrapperStyle}
            checkmarkStyle={look.checkmarkStyle}
            label={item.label}
            icon={item.withIcon}
            isChosen={isChosen(item)}
            isLast={index === section.data.length - 1}
            isExclusive={isExclusive}
            onPress={() => onPressOption(item)}
          />
        )}
        ListEmptyComponent={
          <KitText textStyle={look.textStyle ?? 'headline'} color={look.textColor} style={styles.empty}>
            {look.searchListEmptyText}
          </KitText>
        }
      />
    </OptionWindow>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginBottom: 12 },
  title: { paddingHorizontal: 16, paddingVertical: 6, backgroundColor: color.mistBlue02 },
  empty: { padding: 16, textAlign: 'center' },
});
