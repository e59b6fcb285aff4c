import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { FormKitText, type FormKitTextProps } from '@/components/forms/FormKitText';
import type { FormKitTextInputHandle } from '@/components/forms/FormKitTextInput';
import { type FieldMeta, fieldError } from '@/components/forms/fieldError';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { PickerBar } from '@/kit/pickers/PickerBar';
import { color } from '@/kit/theme/colorPalette';
import { type FontSizeName, fontSizes } from '@/kit/theme/fontSizes';
import { useLatest } from '@/kit/useLatest';
import { selectLanguageCode } from '@/state/selectors';
import { OptionSearchPage } from './OptionSearchPage';
import { type NamedOption, searchByName } from './searchByName';

export interface FormKitPickerHandle {
  focus: () => void;
  openModal: () => void;
  closeModal: () => void;
}

export interface FormKitPickerProps extends Pick<FormKitTextProps, 'fontWeight' | 'fontStyle'> {
  value?: unknown;
  options: readonly NamedOption[];
  // biome-ignore lint/suspicious/noExplicitAny: the value is whatever the caller put into its options
  onChange?: ((value: any) => void) | undefined;
  labelKey?: string | undefined;
  valueKey?: string | undefined;
  placeholder?: string | undefined;
  /** Of the full-screen list. */
  title?: string | undefined;
  size?: FontSizeName | undefined;
  disabled?: boolean | undefined;
  /** Colours the border while the field has an error. */
  highlight?: boolean | undefined;
  meta?: FieldMeta | undefined;
  getPickerRef?: ((picker: FormKitPickerHandle) => void) | undefined;
  mobileLegibilityDisabled?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
}

/**
 * Chooses one option from a full screen that is searched by name. The search field belongs to the form around the
 * picker.
 */
export function FormKitPicker(props: FormKitPickerProps) {
  const { value, options, labelKey = 'label', valueKey = 'value', placeholder = '', title = '' } = props;
  const { size = 'medium', fontWeight, fontStyle, meta, highlight = false, style } = props;
  const isJapanese = useSelector(selectLanguageCode) === 'ja';
  const [isOpen, setIsOpen] = useState(false);
  // New options wait for the next search or closing, so that no row moves under the finger.
  const [listed, setListed] = useState(options);
  const lastChosen = useRef(0);
  const searchField = useRef<FormKitTextInputHandle>(null);

  const search = (text: string) => setListed(searchByName(options, text));
  const open = () => setIsOpen(true);
  function close() {
    searchField.current?.removeText();
    setIsOpen(false);
    search('');
  }
  function choose(option: NamedOption) {
    props.onChange?.(option[valueKey]);
    close();
    lastChosen.current = options.findIndex(one => one[labelKey] === option[labelKey]);
  }

  const latest = useLatest({ close, getPickerRef: props.getPickerRef });
  useEffect(() => {
    latest.current.getPickerRef?.({
      focus: () => setIsOpen(true),
      openModal: () => setIsOpen(true),
      closeModal: () => latest.current.close(),
    });
  }, []);

  const chosen = listed.find(option => option[valueKey] === value);
  const text = chosen && String(chosen[labelKey] ?? '');
  const error = fieldError(meta);
  return (
    <View>
      <PickerBar
        label={[title || placeholder, text].filter(Boolean).join(', ')}
        isOpen={isOpen}
        disabled={props.disabled}
        onPress={open}
        style={[style, highlight && error !== '' && styles.invalid]}
        arrow={<LumoraIcon name="ios-arrow-down" color="mistBlue05" size={fontSizes.large} />}
      >
        <FormKitText
          fontSize={size}
          fontWeight={fontWeight}
          fontStyle={fontStyle}
          color={text === undefined ? 'mistBlue04' : 'mistBlue05'}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          style={[styles.text, isJapanese && styles.japanese]}
        >
          {text ?? placeholder}
        </FormKitText>
      </PickerBar>
      {error !== '' && (
        <FormKitText fontSize={fontSizes.smaller(size, 1)} color="red" style={styles.error}>
          {error}
        </FormKitText>
      )}
      {isOpen && (
        <OptionSearchPage
          title={title}
          options={listed}
          startAt={lastChosen.current}
          value={value}
          labelKey={labelKey}
          valueKey={valueKey}
          searchField={searchField}
          mobileLegibilityDisabled={props.mobileLegibilityDisabled}
          onSearch={search}
          onChoose={choose}
          onClose={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  invalid: { borderColor: color.red },
  text: { flex: 1 },
  error: { paddingTop: 4 },
  // The Japanese face is taller than its letters and would push the others out of line.
  japanese: { height: 19, lineHeight: 19 },
});
