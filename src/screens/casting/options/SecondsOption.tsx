/*
 * Shows a length of time as a ButtonOption and opens a bottom sheet with one radio button for each
 * choice. The buttons are built when the row is pressed, so the check mark shows the value held at
 * that moment. A choice goes to the parent through onChange, and the row changes once the parent
 * passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAppNavigation } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { screenWidth } from '@/platform/screenSize';
import { ButtonOption } from './ButtonOption';

interface SecondsOptionProps {
  tl: TextKey;
  value: number;
  /**
   * Text key of the current value, which need not be among the choices; the row still shows it,
   * and no button in the sheet is checked.
   */
  descriptionTl: string;
  choices: readonly { seconds: number; tl: TextKey }[];
  onChange: (seconds: number) => void;
  disabled?: boolean | undefined;
}

const CHECK = 20;
const SHEET_MARGIN = 30;

/** A length of time, chosen in a sheet. */
export function SecondsOption({ value, choices, onChange, ...row }: SecondsOptionProps) {
  const { push } = useAppNavigation();
  const choice = ({ seconds, tl }: SecondsOptionProps['choices'][number]): DialogButton => ({
    key: seconds,
    accessibilityRole: 'radio',
    'aria-checked': seconds === value,
    textComponent: (
      <NText
        tl={tl}
        typeScale="bodyLarge"
        color={seconds === value ? 'teal700' : 'neutralBase'}
        style={styles.choice}
      />
    ),
    iconComponent: (
      <View style={styles.check}>
        {seconds === value && <LumoraIcon name="check" size={CHECK} color="teal700" />}
      </View>
    ),
    // Reports the choice before the sheet closes, even if it is the one already checked.
    onPress(close) {
      onChange(seconds);
      close();
    },
  });
  const heading = <NText tl={row.tl} typeScale="heading4" align="center" m={12} accessibilityRole="header" />;
  return (
    <ButtonOption
      {...row}
      onPress={() => push('BottomSheet', { contentComponent: heading, buttons: choices.map(choice) })}
    />
  );
}

/**
 * On a screen 390 wide, a label gets 390 - 2 * 30 - 20 = 310. The column for the check mark keeps
 * its 20 when empty, so the labels line up.
 */
const styles = StyleSheet.create({
  choice: { width: screenWidth - 2 * SHEET_MARGIN - CHECK, flexShrink: 1 },
  check: { width: CHECK },
});
