import { type ReactNode, type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import type { TypeScale } from '@/components/text/typeScales';
import { Spinner } from '@/kit/display/Spinner';
import { OptionCard } from '@/kit/pickers/OptionCard';
import { OptionRow } from '@/kit/pickers/OptionRow';
import { downArrow, PickerBar } from '@/kit/pickers/PickerBar';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { color } from '@/kit/theme/colorPalette';
import { OptionPage, type OptionPageLook } from './OptionPage';
import type { MultiSelectSection } from './searchOptions';
import { barText, type MultiSelectOption, pressOption, type SelectedItems } from './selection';

export interface MultiSelectHandle {
  open: () => void;
  close: () => void;
  addItem: (option: MultiSelectOption) => void;
  removeItem: (value: string | number) => void;
  flush: () => void;
  replace: (selection: SelectedItems) => void;
}

export interface MultiSelectPickerProps extends Omit<OptionPageLook, 'textStyle' | 'numberOfLines'> {
  ref?: Ref<MultiSelectHandle> | undefined;
  /** The choice at the start; later changes come through the handle. */
  data: SelectedItems;
  /** Sections show on a full screen only. */
  options: readonly MultiSelectOption[] | readonly MultiSelectSection[];
  /** Hears of every press: the sorted keys of the choice, or nothing when the choice was full already. */
  onChange?: ((keys: string[] | undefined) => void) | undefined;
  maxNumberSelected?: number | undefined;
  canUnselect?: boolean | undefined;
  closeOnSelect?: boolean | undefined;
  fullscreen?: boolean | undefined;
  /** Called in place of opening the list; it may open the list later, or not at all. */
  preSelect?: ((open: () => void) => void) | undefined;
  /** Starts with the list open. */
  overrideVisible?: boolean | undefined;
  /** The close row of the card. */
  closeText?: string | undefined;
  itemNumberOfLines?: number | undefined;
  typeScale?: TypeScale | undefined;
  placeholder?: string | undefined;
  placeholderColor?: ColorValueOrName | undefined;
  selectedTextColor?: ColorValueOrName | undefined;
  /** The texts of the bar, in place of the labels. */
  transformText?: ((selection: SelectedItems) => readonly string[]) | undefined;
  pickerBarStyle?: StyleProp<ViewStyle>;
  disabled?: boolean | undefined;
  removeArrow?: boolean | undefined;
  customArrow?: ReactNode;
  showActivity?: boolean | undefined;
  testID?: string | undefined;
}

const isSectioned = (options: MultiSelectPickerProps['options']): options is readonly MultiSelectSection[] =>
  options[0] !== undefined && 'data' in options[0];

/** A bar that shows the choice and opens the list in which one or several options are ticked. */
export function MultiSelectPicker(props: MultiSelectPickerProps) {
  const { data, options, maxNumberSelected, canUnselect = true, closeOnSelect, fullscreen, disabled } = props;
  const { placeholder, placeholderColor = 'textMistBlue', selectedTextColor = 'textMistBlue05' } = props;
  const [selection, setSelection] = useState(data);
  const [isOpen, setIsOpen] = useState(props.overrideVisible ?? false);
  const textStyle = useLargeText() ? 'headline' : 'body';
  const open = () => setIsOpen(true);
  const close = () => setIsOpen(false);

  useImperativeHandle(props.ref, () => ({
    open,
    close,
    addItem: ({ value, label }) => setSelection(current => ({ ...current, [String(value)]: label })),
    removeItem: value => setSelection(({ [String(value)]: _, ...others }) => others),
    flush: () => setSelection({}),
    replace: setSelection,
  }));

  const isChosen = ({ value }: MultiSelectOption) => Boolean(selection[String(value)]);
  function press(option: MultiSelectOption) {
    const result = pressOption(selection, option, { maxNumberSelected, canUnselect });
    setSelection(result.selection);
    props.onChange?.(result.reported);
    if (closeOnSelect) close();
  }

  const sections = useMemo(() => (isSectioned(options) ? options : [{ key: '', data: options }]), [options]);
  const labels = props.transformText?.(selection) ?? Object.values(selection).filter(Boolean);
  const text = barText(labels, maxNumberSelected);
  const isExclusive = maxNumberSelected === 1;
  const look = {
    textStyle,
    textColor: props.textColor,
    numberOfLines: props.itemNumberOfLines,
    showCheckIcon: props.showCheckIcon,
    itemStyle: props.itemStyle,
    textWrapperStyle: props.textWrapperStyle,
    checkmarkStyle: props.checkmarkStyle,
  } as const;

  function drawCard() {
    const all = sections.flatMap(section => section.data);
    return (
      <OptionCard
        chosenIndex={all.findIndex(isChosen)}
        closeText={props.closeText ?? ''}
        onClose={close}
        style={props.style}
        rows={all.map((option, index) => (
          <OptionRow
            key={option.value}
            {...look}
            label={option.label}
            icon={option.withIcon}
            isChosen={isChosen(option)}
            isLast={index === all.length - 1}
            isExclusive={isExclusive}
            onPress={() => press(option)}
          />
        ))}
      />
    );
  }

  return (
    <>
      <PickerBar
        label={[...new Set([props.fullscreenTitle || placeholder, text || placeholder])]
          .filter(Boolean)
          .join(', ')}
        testID={props.testID}
        isOpen={isOpen}
        disabled={disabled}
        onPress={() => (props.preSelect ?? (show => show()))(open)}
        style={props.pickerBarStyle}
        arrow={
          <>
            {!props.removeArrow && (props.customArrow ?? downArrow)}
            {props.showActivity && <Spinner size="small" color={color.blue} />}
          </>
        }
      >
        <NText
          typeScale={props.typeScale}
          color={text ? selectedTextColor : placeholderColor}
          text={text || placeholder}
          numberOfLines={1}
          style={styles.text}
        />
      </PickerBar>
      {isOpen && !fullscreen && drawCard()}
      {isOpen && fullscreen && (
        <OptionPage
          {...look}
          sections={sections}
          isExclusive={isExclusive}
          isChosen={isChosen}
          onPressOption={press}
          onClose={close}
          fullscreenTitle={props.fullscreenTitle}
          fullscreenTitleStyle={props.fullscreenTitleStyle}
          enableSearchBar={props.enableSearchBar}
          searchBarPlaceholder={props.searchBarPlaceholder}
          searchListEmptyText={props.searchListEmptyText}
          style={props.style}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
