/*
 * Shows a text box that owns its text and reports each change to its host, with optional filter,
 * mask, clear button, placeholder and error line. A change runs one way: the host is told first,
 * then the filtered text goes into the state that feeds the box. A form usually sends the same
 * text back as a new default, so a ref remembers what was last typed to tell that echo from a real
 * reset. Clearing, by button or by handle, takes the same path with an empty text.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import type { TypeScale } from '@/components/text/typeScales';
import { fieldSurface } from '@/kit/forms/fieldSurface';
import { PasswordEye } from '@/kit/forms/PasswordEye';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { type FontSizeName, fontSizes } from '@/kit/theme/fontSizes';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { ClearButton } from './ClearButton';
import { ErrorLine } from './ErrorLine';
import { type FieldMeta, fieldError } from './fieldError';
import { type FontStyleName, type FontWeightName, fontMaker } from './fontMaker';
import { useLandscapeHiding } from './useLandscapeHiding';
import { useLengthToast } from './useLengthToast';

export interface FormKitTextInputHandle {
  removeText: () => void;
}

export interface FormKitTextInputProps extends Omit<TextInputProps, 'onChange' | 'value' | 'style'> {
  ref?: Ref<FormKitTextInputHandle> | undefined;
  /**
   * With `regexPattern` this gets the upper-cased text with the matches still in it, while
   * `onChangeText` gets the text as it was typed.
   */
  onChange?: ((text: string) => void) | undefined;
  /** Lets a new `defaultValue` replace what the box shows. */
  willResetWhenDefaultChanges?: boolean | undefined;
  /** Matches are left out of what the box shows, which is also upper-cased. */
  regexPattern?: RegExp | undefined;
  /**
   * Silences the toast of a full field as well as the error line.
   */
  hideError?: boolean | undefined;
  meta?: FieldMeta | undefined;
  /** The flag of `meta` that lets an error show. */
  errorModeDetection?: string | undefined;
  /** Colours the border while the box has the focus or an error. */
  highlight?: boolean | undefined;
  searchBoxEntry?: boolean | undefined;
  /** Offers to clear the box while it holds text. */
  checkIfFormHasValue?: boolean | undefined;
  clearTextComponent?: ReactNode;
  removeText?: (() => void) | undefined;
  /**
   * Used as a callback ref, so it is also called with null when the box goes away.
   */
  getTextInputRef?: ((input: TextInput | null) => void) | undefined;
  placeholderTypeScale?: TypeScale | undefined;
  size?: FontSizeName | undefined;
  fontWeight?: FontWeightName | undefined;
  fontStyle?: FontStyleName | undefined;
  backgroundColor?: string | undefined;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  hideOnLandscape?: boolean | undefined;
}

/** The text field of most screens: it keeps its text itself and shows its own placeholder and error. */
export function FormKitTextInput(props: FormKitTextInputProps) {
  // `placeholder` is kept out of `rest`, so the native box draws none and the view on top of it
  // does.
  const {
    ref,
    defaultValue,
    onChange,
    onChangeText,
    onKeyPress,
    onFocus,
    onBlur,
    willResetWhenDefaultChanges = false,
    regexPattern,
    hideError = false,
    meta,
    errorModeDetection = 'touched',
    highlight = false,
    secureTextEntry = false,
    searchBoxEntry = false,
    checkIfFormHasValue = false,
    clearTextComponent,
    removeText,
    getTextInputRef,
    placeholder,
    placeholderTypeScale,
    placeholderTextColor = color.mistBlue04,
    size = 'base',
    fontWeight,
    fontStyle,
    backgroundColor = color.white,
    style,
    containerStyle,
    hideOnLandscape = false,
    ...rest
  } = props;
  // Read but not taken out: `rest` still passes both on to the native box.
  const { maxLength, multiline } = rest;
  // An empty default is still a default; only a missing one lets the initial value of `meta` in.
  const [value, setValue] = useState(() => defaultValue ?? textOf(meta?.initial));
  // The property gives the first value only; after that the eye switches the mask.
  const [isMasked, setIsMasked] = useState(secureTextEntry);
  const [isFocused, setIsFocused] = useState(false);
  const showLengthToast = useLengthToast();
  const largeText = useLargeText();

  // What was typed comes back as the new default of a bound field; only a default from elsewhere resets.
  const [lastDefault, setLastDefault] = useState(defaultValue);
  // Holds the raw text, before upper-casing and filtering, because that is what a bound form
  // stores and sends back. A ref is enough, as nothing on the screen depends on it.
  const typed = useRef(defaultValue);
  // Setting state while rendering makes React render again at once, so the old text is not painted
  // first. `lastDefault` has to be updated in the same step, or the condition would stay true and
  // the rendering would never settle.
  if (defaultValue !== lastDefault) {
    setLastDefault(defaultValue);
    if (willResetWhenDefaultChanges && (defaultValue ?? '') !== typed.current) setValue(defaultValue ?? '');
  }

  // With a `maxLength` of 3, `An` is not full and `Ann` is; without a `maxLength` no text is.
  const isFull = (text: string) => !hideError && maxLength !== undefined && text.length >= maxLength;

  // With the pattern /[^a-z\d]/i, typing `ab-1-2` tells `onChangeText` `ab-1-2` and `onChange`
  // `AB-1-2`, and the box shows `AB12`. The pattern meets upper-case letters, so one that knows
  // only lower-case ones needs the `i` flag.
  function changeText(text: string) {
    const shown = regexPattern ? text.toUpperCase() : text;
    typed.current = text;
    onChangeText?.(text);
    onChange?.(shown);
    const kept = regexPattern ? shown.replace(everywhere(regexPattern), '') : shown;
    setValue(kept);
    // Measures the filtered text, since that is what fills the box.
    if (isFull(kept)) showLengthToast();
  }

  function clear() {
    // Without this, a box that began with `Ann` and was cleared would stay empty on a reset to
    // `Ann`: the returning default would equal the remembered text and pass for an echo.
    typed.current = '';
    removeText?.();
    // A bound field stores what this is told; without it the form would keep the deleted text.
    onChangeText?.('');
    onChange?.('');
    setValue('');
  }
  // Has no dependency list, so the handle is renewed on each render and calls the current
  // callbacks.
  useImperativeHandle(ref, () => ({ removeText: clear }));

  // Empty when there is nothing to show, which the border, the accessibility hint and the error
  // line all rely on.
  const error = fieldError(meta, errorModeDetection);
  // A secret field gets no clear button, because the eye takes the right edge.
  const canClear = checkIfFormHasValue && value !== '' && !secureTextEntry;
  const fontSize = fontSizes[size] * (largeText ? 1.1 : 1);
  const landscape = useLandscapeHiding(hideOnLandscape);

  return (
    <View style={[containerStyle, landscape.style]} onLayout={landscape.onLayout}>
      <View>
        <TextInput
          accessibilityLabel={placeholder}
          {...rest}
          {...(error && { 'aria-invalid': true, accessibilityHint: error })}
          ref={getTextInputRef}
          value={value}
          secureTextEntry={isMasked}
          underlineColorAndroid="transparent"
          onChangeText={changeText}
          onKeyPress={event => {
            onKeyPress?.(event);
            // A native box at its `maxLength` reports no further text, so `changeText` stays
            // silent and the key press has to ask for the toast. `value` is still the text before
            // this key, so a backspace in a full box counts too.
            if (isFull(value)) showLengthToast();
          }}
          onFocus={event => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            fieldSurface,
            styles.box,
            { backgroundColor, fontSize },
            !isMasked && [
              fontMaker({ weight: fontWeight, style: fontStyle }),
              { fontFamily: FONT_FAMILY_BODY },
            ],
            multiline && styles.multiline,
            highlight && isFocused && styles.focused,
            highlight && error !== '' && styles.invalid,
            style,
            searchBoxEntry && styles.afterGlyph,
            (secureTextEntry || canClear) && styles.beforeButton,
          ]}
        />
        {value === '' && !!placeholder && (
          <View
            aria-hidden
            style={[
              styles.placeholder,
              multiline && styles.placeholderOnTop,
              searchBoxEntry && styles.afterGlyph,
              secureTextEntry && styles.beforeButton,
            ]}
          >
            <NText
              typeScale={placeholderTypeScale}
              text={placeholder}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[
                { color: placeholderTextColor },
                !placeholderTypeScale && lineOf(StyleSheet.flatten(style)?.fontSize ?? fontSize),
              ]}
            />
          </View>
        )}
        {searchBoxEntry && (
          <View style={styles.search}>
            <LumoraIcon name="search" testID="Search" size={20} color="mistBlue04" />
          </View>
        )}
        {secureTextEntry && (
          <View style={styles.eye}>
            <PasswordEye isMasked={isMasked} size={24} onToggle={() => setIsMasked(!isMasked)} />
          </View>
        )}
        {canClear && <ClearButton onPress={clear}>{clearTextComponent}</ClearButton>}
      </View>
      {!hideError && <ErrorLine message={error} />}
    </View>
  );
}

/**
 * `replace` needs the `g` flag to remove more than the first match: without it `AB-1-2` would
 * become `AB1-2`. An existing `g` is dropped first because a repeated flag makes the constructor
 * throw, so `gi` becomes `ig`.
 */
const everywhere = (pattern: RegExp) => new RegExp(pattern, `${pattern.flags.replace('g', '')}g`);

/** A line that is lower than its letters cuts off their tails. */
const lineOf = (fontSize: number) => ({ fontSize, lineHeight: Math.ceil(fontSize * 1.4) });

/**
 * Anything but a string, such as a number, starts the box empty.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * The paddings keep the text clear of what lies over the box: the search glyph starts at 10 and is
 * 20 wide, so text from 40 leaves a gap of 10. Placeholder and glyph ignore touches, so a tap on
 * them reaches the box.
 */
const styles = StyleSheet.create({
  // Not a fixed height: the system may enlarge the text.
  box: {
    minHeight: 40,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: color.borderMistBlue,
    borderRadius: 4,
    color: color.black,
  },
  multiline: { paddingVertical: 9, textAlignVertical: 'top' },
  focused: { borderColor: color.blue },
  invalid: { borderColor: color.red },
  afterGlyph: { paddingLeft: 40 },
  beforeButton: { paddingRight: 44 },
  placeholder: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingBottom: 2,
  },
  placeholderOnTop: { justifyContent: 'flex-start', paddingTop: 9 },
  search: {
    pointerEvents: 'none',
    position: 'absolute',
    left: 10,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  },
  eye: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
});
