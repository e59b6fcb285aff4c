/*
 * Wraps a form taken from the route params in a Sheet without a close button, padded clear of the
 * bottom safe area.
 */
import { StyleSheet } from 'react-native';
import { Sheet } from '@/components/dialogs/Sheet';
import { useTranslate } from '@/i18n/useTranslate';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { useRouteParams } from '@/navigation/navigation';

/** A small form that the caller gives; it closes the sheet itself. */
export function BottomSheetForm() {
  const t = useTranslate();
  // The label is a translation key, with a general one as fallback, and is translated before it
  // reaches the sheet.
  const { form, labelTl = 'common.dialog' } = useRouteParams<'BottomSheetForm'>();
  return (
    <Sheet label={t(labelTl)} hasCloseBtn={false}>
      <SafeAreaViewFixed edges={['bottom']} style={styles.form}>
        {form}
      </SafeAreaViewFixed>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, alignItems: 'stretch', paddingTop: 45, paddingHorizontal: 24, marginBottom: 16 },
});
