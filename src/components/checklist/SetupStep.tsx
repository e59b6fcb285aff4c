/*
 * Draws one checklist row: an icon, a title with an optional description, and an optional skip
 * link in the corner. The row is a button only when it has a press handler, and the link is its
 * sibling, not its child, so each has its own press. Two pieces of state tie the parts together:
 * whether the step has ever been done picks the icon and the outline, and the measured width of
 * the link keeps the description clear of it.
 */
import { memo, type ReactElement, useState } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { NIcon } from '@/kit/icons/NIcon';
import { oneStop } from '@/kit/spoken/oneStop';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';
import { DoneIcon } from './DoneIcon';

interface SetupStepProps {
  titleTl: TextKey;
  titleParam?: TextOptions | undefined;
  descriptionTl?: TextKey | undefined;
  descriptionTp?: TextOptions | undefined;
  iconName?: GlyphName | undefined;
  iconStyle?: StyleProp<TextStyle>;
  /** Takes the place of the icon, and of the mark of a step that is done. */
  iconComponent?: ReactElement | undefined;
  isDone?: boolean | undefined;
  isSkipped?: boolean | undefined;
  /** Celebrates a step that has just been done. */
  animate?: boolean | undefined;
  disabled?: boolean | undefined;
  enableSkip?: boolean | undefined;
  checkConnection?: boolean | undefined;
  testID?: string | undefined;
  /**
   * The row is memoised, so a handler or icon element created anew by the parent makes it render
   * again.
   */
  onPress?: (() => void) | undefined;
  onPressDisabled?: (() => void) | undefined;
  onPressSkip?: (() => void) | undefined;
}

/**
 * Serves as the button component of the row. The props after the spread win: `aria-disabled` alone
 * decides whether presses are taken, and a style passed in is dropped.
 */
function RowTouchable({ activeOpacity, ...rest }: PressableProps & { activeOpacity: number }) {
  // At an opacity of 1, which a disabled row passes, there is no feedback style at all. Below 1
  // the content fades while pressed, and iOS adds a background where other platforms have the
  // ripple.
  const feedback = activeOpacity < 1 && [{ opacity: activeOpacity }, isIOS && styles.highlighted];
  return (
    <Pressable
      android_ripple={isIOS ? null : { color: color.grey02, foreground: true }}
      {...rest}
      disabled={rest['aria-disabled']}
      style={({ pressed }) => [styles.content, pressed && feedback]}
    />
  );
}

interface SkipLinkProps
  extends Pick<SetupStepProps, 'titleTl' | 'titleParam' | 'isSkipped' | 'disabled' | 'onPressSkip'> {
  /**
   * Called after layout with the link's full width, padding included.
   */
  onWidth: (width: number) => void;
}

function SkipLink(props: SkipLinkProps) {
  const { titleTl, titleParam, isSkipped, disabled, onPressSkip, onWidth } = props;
  const t = useTranslate();
  const tl = isSkipped ? 'gifting.stepSkipInvite' : 'common.Skip';
  // The label joins the link's text with the step's title, since several rows may show the same
  // word. A skipped step keeps its link with another text, but it no longer takes presses.
  return (
    <GuardedButton
      {...oneStop(`${t(tl)}, ${t(titleTl, titleParam)}`)}
      hitSlop={25}
      onPress={onPressSkip}
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      style={[styles.skip, (isSkipped || disabled) && styles.untouchable]}
    >
      <NText typeScale="bodyxs" color={isSkipped ? 'grey04' : 'teal700'} tl={tl} style={styles.underlined} />
    </GuardedButton>
  );
}

/**
 * The right margin of the texts, which the description's own margin takes into account: a link 70
 * wide gives 70 - 16 = 54, and together they are 70 again. Before the link is measured the result
 * would be -16, so it is held at 0.
 */
const TEXT_MARGIN = 16;

/** One row of a checklist. Once it has been done it keeps that look for as long as it is shown. */
export const SetupStep = memo(function SetupStep(props: SetupStepProps) {
  const { titleTl, titleParam, descriptionTl, descriptionTp, iconName = 'check', iconStyle } = props;
  const { isDone = false, animate, disabled, onPress, onPressDisabled } = props;
  const [hasBeenDone, setHasBeenDone] = useState(isDone);
  const [skipWidth, setSkipWidth] = useState(0);
  // Setting state while rendering makes React render again before it shows anything, so no frame
  // has the old icon. The check of `hasBeenDone` ends the loop, and nothing sets it back.
  if (isDone && !hasBeenDone) setHasBeenDone(true);

  // `DoneIcon` mounts when the step becomes done and remembers the `animate` of that moment: if it
  // is true then, the animation starts at once; if it turns true later, it waits for the screen to
  // have focus. `iconStyle` reaches the plain icon only.
  const icon = hasBeenDone ? (
    <DoneIcon animate={animate} />
  ) : (
    <NIcon name={iconName} size={24} color={color.blue} style={iconStyle} />
  );
  const content = (
    <>
      <View style={[styles.icon, hasBeenDone && styles.iconDone]}>{props.iconComponent ?? icon}</View>
      <View style={styles.texts}>
        <NText
          typeScale="heading4"
          color="grey900"
          numberOfLines={2}
          adjustsFontSizeToFit
          // German has words as long as the row.
          maxFontSizeMultiplier={1.2}
          tl={titleTl}
          tp={titleParam}
        />
        {descriptionTl && (
          <NText
            typeScale="bodyxs"
            color="grey600"
            mt={4}
            // The link stands in the corner of the row.
            mr={Math.max(0, skipWidth - TEXT_MARGIN)}
            tl={descriptionTl}
            tp={descriptionTp}
          />
        )}
      </View>
    </>
  );
  // A row with only `onPressDisabled` is still a button, so that a disabled step can answer a
  // press. The outline and then the link come after the content, which puts them on top of the
  // growing disc.
  return (
    <View style={[styles.row, disabled && styles.dimmed]}>
      {onPress || onPressDisabled ? (
        <GuardedButton
          buttonComponent={RowTouchable}
          activeOpacity={disabled ? 1 : 0.8}
          throttleTime={1200}
          checkConnection={props.checkConnection}
          disabled={disabled}
          onPress={onPress}
          onPressDisabled={onPressDisabled}
          testID={props.testID}
        >
          {content}
        </GuardedButton>
      ) : (
        <View testID={props.testID} style={styles.content}>
          {content}
        </View>
      )}
      <View style={[styles.outline, hasBeenDone && styles.outlineDone]} />
      {props.enableSkip && <SkipLink {...props} onWidth={setSkipWidth} />}
    </View>
  );
});

/**
 * `overflow` on the row is what stops the disc of a finished step, which grows to 56 * 15 = 840
 * and would otherwise spread over the neighbouring rows. The icon's circle must not clip, or the
 * colour would never leave it.
 */
const styles = StyleSheet.create({
  row: { marginVertical: 6, borderRadius: 12, overflow: 'hidden', backgroundColor: color.white },
  dimmed: { opacity: 0.5 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 13,
    paddingLeft: 17,
  },
  highlighted: { backgroundColor: color.mistBlue02 },
  // Lies over the ground of the mark, which grows beyond the icon.
  outline: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.grey200,
  },
  outlineDone: { borderColor: color.teal700 },
  icon: {
    width: 48,
    height: 48,
    marginRight: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: color.grey200,
    backgroundColor: color.white,
  },
  iconDone: { borderWidth: 0.25, borderColor: color.teal700 },
  texts: { flex: 1, marginRight: TEXT_MARGIN },
  skip: { position: 'absolute', right: 0, bottom: 0, padding: 12, paddingBottom: 6 },
  // A press reaches the row beneath.
  untouchable: { pointerEvents: 'none' },
  underlined: { textDecorationLine: 'underline' },
});
