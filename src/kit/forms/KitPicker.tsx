import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { OptionCard } from '@/kit/pickers/OptionCard';
import { OptionPageHeader } from '@/kit/pickers/OptionPageHeader';
import { OptionRow } from '@/kit/pickers/OptionRow';
import { OptionWindow } from '@/kit/pickers/OptionWindow';
import { downArrow, PickerBar } from '@/kit/pickers/PickerBar';
import { KitText } from '@/kit/text/KitText';
import { type ColorName, color, transparentize } from '@/kit/theme/colorPalette';
import { type ChoiceRules, chosenOption, type PickerOption } from './chosenOption';

export interface KitPickerHandle {
  open: (then?: () => void) => void;
  close: (then?: () => void) => void;
  /** Shows these options in place of those of the properties until the next choice that closes the list. */
  changeOptionsData: (options: readonly PickerOption[]) => void;
}

export interface KitPickerProps extends ChoiceRules {
  ref?: Ref<KitPickerHandle> | undefined;
  options: readonly PickerOption[];
  // biome-ignore lint/suspicious/noExplicitAny: the value is whatever the caller put into its options
  onChange?: ((value: any) => void) | undefined;
  style?: StyleProp<ViewStyle>;
  /** Shown while nothing is chosen, and the title of the list. */
  placeholder?: string | undefined;
  labelKey?: string | undefined;
  fullscreen?: boolean | undefined;
  closeText?: string | undefined;
  closeOnChange?: boolean | undefined;
  closeIcon?: GlyphName | undefined;
  disabled?: boolean | undefined;
  testID?: string | undefined;
  /** Without its bar the list opens through the handle only. */
  hideButton?: boolean | undefined;
  showTitle?: boolean | undefined;
  width?: number | undefined;
  numberOfLines?: number | undefined;
  ListHeaderComponent?: ReactNode;
  /** Shows the value itself when it matches no option and nothing need be chosen. */
  showValueIfNoSelectedItems?: boolean | undefined;
  textColorBar?: ColorName | undefined;
  mobileLegibilityDisabled?: boolean | undefined;
  /** True leaves the arrow out, for bars of two digits. */
  withArrow?: boolean | undefined;
}

const OPENING = 500;
const later = (then?: () => void) => typeof then === 'function' && setTimeout(then, OPENING);

/** A bar with the chosen option that opens the list of all options. */
export function KitPicker(props: KitPickerProps) {
  const { placeholder = '', labelKey = 'label', valueKey = 'value', closeText = 'OK', testID = '' } = props;
  const { textColorBar = 'textMistBlue05', onChange, width = 300 } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [replaced, setReplaced] = useState<readonly PickerOption[]>([]);
  const options = replaced.length ? replaced : props.options;
  const chosen = chosenOption(options, props);

  useImperativeHandle(props.ref, () => ({
    open(then) {
      setIsOpen(true);
      later(then);
    },
    close(then) {
      setIsOpen(false);
      later(then);
    },
    changeOptionsData: setReplaced,
  }));

  function press(option: PickerOption) {
    if (option.noCheck) return;
    onChange?.(option[valueKey]);
    if (!props.closeOnChange) return;
    setIsOpen(false);
    setReplaced([]);
  }

  const rows = options.map((option, index) => (
    <OptionRow
      key={String(option[valueKey])}
      testID={typeof option[valueKey] === 'string' ? option[valueKey] : ''}
      label={String(option[labelKey] ?? '')}
      icon={option.withIcon}
      isChosen={option === chosen && !option.noCheck}
      isLast={index === options.length - 1}
      isExclusive
      textStyle="title3"
      textColor="textMistBlue05"
      numberOfLines={props.numberOfLines ?? 1}
      onPress={() => press(option)}
    />
  ));
  const unmatched =
    props.canHaveNoSelectedItems && props.showValueIfNoSelectedItems ? String(props.value) : placeholder;
  const text = chosen ? String(chosen[labelKey] ?? '') : unmatched;
  const close = () => setIsOpen(false);

  return (
    <>
      {!props.hideButton && (
        <PickerBar
          label={[placeholder, text]
            .filter((part, index, all) => part && all.indexOf(part) === index)
            .join(', ')}
          testID={`pkr${testID}`}
          isOpen={isOpen}
          disabled={props.disabled}
          onPress={() => setIsOpen(true)}
          style={[props.withArrow && styles.narrow, props.style]}
          arrow={props.withArrow ? null : downArrow}
        >
          <KitText
            textStyle={props.mobileLegibilityDisabled ? 'body' : 'headline'}
            color={
              chosen || props.canHaveNoSelectedItems ? textColorBar : transparentize(color.textMistBlue, 50)
            }
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={styles.text}
          >
            {text}
          </KitText>
        </PickerBar>
      )}
      {isOpen && !props.fullscreen && (
        <OptionCard
          rows={rows}
          chosenIndex={chosen ? options.indexOf(chosen) : 0}
          title={props.showTitle ? placeholder : undefined}
          header={props.ListHeaderComponent}
          closeText={closeText}
          onClose={close}
          style={[{ width }, options.length > 5 && styles.long]}
        />
      )}
      {isOpen && props.fullscreen && (
        <OptionWindow title={placeholder} shape="page" onClose={close}>
          <OptionPageHeader title={placeholder} icon={props.closeIcon ?? 'close-thick'} onClose={close} />
          <ScrollView keyboardShouldPersistTaps="handled">
            {props.ListHeaderComponent}
            {rows}
          </ScrollView>
        </OptionWindow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  narrow: { paddingLeft: 8 },
  text: { flex: 1 },
  long: { maxHeight: '66%' },
});
