/*
 * Lays out two answer buttons, each in a Place that sets its width, growth and cover. The parent
 * owns the state: it sets busy when a request starts and clears it afterwards. While busy is set
 * both buttons are disabled and covered, but only the chosen one grows and shows a spinner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSheetWidth } from '@/components/dialogs/dialogWidths';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_TITLE } from '@/platform/appConfig';
import { BusyCover } from './BusyCover';
import { PrimaryButton } from './PrimaryButton';
import { SecondaryButton } from './SecondaryButton';

export type Answer = 'accept' | 'decline';

interface AnswerButtonsProps {
  /** The answer that is on its way; meanwhile neither button can be pressed. */
  busy: Answer | undefined;
  onAccept: () => void;
  onDecline: () => void;
  throttleTime?: number;
  /** Makes a press on either button hold off the other one too. */
  buttonId?: string;
  /** How large the button of the running answer grows. */
  busyScale?: number;
}

interface PlaceProps extends Pick<AnswerButtonsProps, 'busy' | 'busyScale'> {
  answer: Answer;
  children: ReactNode;
}

function Place({ answer, busy, busyScale = 1, children }: PlaceProps) {
  // Both places measure against the sheet, not the row. On a sheet 400 wide each takes 168 of the
  // row's 360, which leaves a gap of 24.
  const width = 0.42 * useSheetWidth();
  const scale = busy === answer ? busyScale : 1;
  // A change of busy alters the scale, and withTiming animates from the present size to the new
  // one, both when growing and when going back.
  const growth = useAnimatedStyle(() => ({ transform: [{ scale: withTiming(scale) }] }));
  // The cover comes after the button so that it is drawn over it.
  return (
    <Animated.View style={[{ width }, growth]}>
      {children}
      {busy && <BusyCover hasSpinner={busy === answer} />}
    </Animated.View>
  );
}

/** Decline and Accept, side by side under an invitation. */
export function AnswerButtons(props: AnswerButtonsProps) {
  const { busy, busyScale, onAccept, onDecline, throttleTime = 800, buttonId } = props;
  const width = 0.9 * useSheetWidth();
  // Shared by both buttons, so they get the same buttonId and are disabled together.
  const guard = { throttleTime, buttonId, disabled: !!busy, style: styles.button };
  return (
    <View style={[styles.row, { width }]}>
      <Place answer="decline" busy={busy} busyScale={busyScale}>
        <SecondaryButton {...guard} tl="common.decline" color={color.red} onPress={onDecline} />
      </Place>
      <Place answer="accept" busy={busy} busyScale={busyScale}>
        <PrimaryButton
          {...guard}
          tl="common.accept"
          ttStyle={styles.label}
          styleDisabled={null}
          onPress={onAccept}
        />
      </Place>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginVertical: 22,
  },
  button: { minHeight: 48, paddingHorizontal: 18, boxShadow: 'none' },
  label: { fontFamily: FONT_FAMILY_TITLE, fontSize: 20, lineHeight: 24, top: 0 },
});
