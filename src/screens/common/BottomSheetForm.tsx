import { StyleSheet } from 'react-native';
import { Sheet } from '@/components/dialogs/Sheet';
import i18n from '@/i18n/i18n';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { useRouteParams } from '@/navigation/navigation';

/** A small form that the caller gives; it closes the sheet itself. */
export function BottomSheetForm() {
  const { form, labelTl = 'common.dialog' } = useRouteParams<'BottomSheetForm'>();
  return (
    <Sheet label={i18n.t(labelTl)} hasCloseBtn={false}>
      <SafeAreaViewFixed edges={['bottom']} style={styles.form}>
        {form}
      </SafeAreaViewFixed>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, alignItems: 'stretch', paddingTop: 45, paddingHorizontal: 24, marginBottom: 16 },
});
