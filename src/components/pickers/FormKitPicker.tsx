import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormKitText } from '@/components/forms/FormKitText';
import { type FieldMeta, fieldError } from '@/components/forms/fieldError';
import { useTextsVersion } from '@/components/shownState';
import i18n from '@/i18n/i18n';
import { PickerBar } from '@/kit/pickers/PickerBar';
import { color } from '@/kit/theme/colorPalette';
import { OptionPage } from './OptionPage';

interface FormKitPickerHandle {
  openModal: () => void;
  closeModal: () => void;
}

interface SearchableOption {
  name?: string;
  spellings?: string | readonly string[];
  [field: string]: unknown;
}

export interface FormKitPickerProps {
  ref?: Ref<FormKitPickerHandle> | undefined;
  value?: unknown;
  options: readonly SearchableOption[];
  // biome-ignore lint/suspicious/noExplicitAny: the value is whatever the caller put into its options
  onChange?: ((value: any) => void) | undefined;
  labelKey?: string | undefined;
  valueKey?: string | undefined;
  placeholder?: string | undefined;
  title?: string | undefined;
  disabled?: boolean | undefined;
  highlight?: boolean | undefined;
  meta?: FieldMeta | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Chooses one option from a full page with a search field. */
export function FormKitPicker(props: FormKitPickerProps) {
  const {
    options,
    labelKey = 'label',
    valueKey = 'value',
    placeholder = '',
    title = '',
    meta,
    style,
  } = props;
  useTextsVersion();
  const [isOpen, setIsOpen] = useState(false);
  const openModal = () => setIsOpen(true);
  const closeModal = () => setIsOpen(false);
  useImperativeHandle(props.ref, () => ({ openModal, closeModal }));

  const sections = useMemo(() => {
    const data = options.map((option, index) => ({
      value: index,
      label: String(option[labelKey] ?? ''),
      searchKeys: [option.name, option.spellings].filter(Boolean).join(),
    }));
    return [{ key: '', data }];
  }, [options, labelKey]);
  const chosen = options.findIndex(option => option[valueKey] === props.value);
  const text = sections[0]?.data[chosen]?.label;
  const error = fieldError(meta);
  return (
    <View>
      <PickerBar
        label={[title || placeholder, text].filter(Boolean).join(', ')}
        isOpen={isOpen}
        disabled={props.disabled}
        onPress={openModal}
        style={[style, props.highlight && error !== '' && styles.invalid]}
      >
        <FormKitText
          fontSize="medium"
          color={text ? 'mistBlue05' : 'mistBlue04'}
          numberOfLines={1}
          style={styles.text}
        >
          {text || placeholder}
        </FormKitText>
      </PickerBar>
      {error !== '' && (
        <FormKitText fontSize="small" color="red">
          {error}
        </FormKitText>
      )}
      {isOpen && (
        <OptionPage
          sections={sections}
          isExclusive
          isChosen={({ value }) => value === chosen}
          onPressOption={({ value }) => {
            props.onChange?.(options[Number(value)]?.[valueKey]);
            closeModal();
          }}
          onClose={closeModal}
          fullscreenTitle={title}
          enableSearchBar
          searchBarPlaceholder={i18n.t('common.location')}
          searchListEmptyText={i18n.t('common.noResults')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 }, invalid: { borderColor: color.red } });
