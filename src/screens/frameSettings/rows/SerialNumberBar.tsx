import { Pressable, StyleSheet, View } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { color } from '@/kit/theme/colorPalette';
import { clipboard } from '@/platform/clipboard';
import { useToast } from '@/state/notifications/toastHooks';
import { rowStyles } from '../controls/rowStyles';

export function SerialNumberBar({ serial }: { serial: string }) {
  const t = useTranslate();
  const toast = useToast();
  const copy = useGuardedPress(
    () => {
      clipboard.setText(serial);
      toast.brief(t('common.copied'));
    },
    { wait: 1000, restarts: true },
  );
  return (
    <View style={[rowStyles.row, styles.bar]}>
      <LegacyTText
        tl="frames.serialNumber"
        tp={{ count: serial }}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[rowStyles.title, styles.text]}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('frames.copySerialNumber')}
        onPress={copy}
        style={styles.copy}
      >
        <LumoraIcon name="copy" size={25} color="blue" />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    borderRadius: 4,
    backgroundColor: color.grey100,
  },
  text: { flex: 1 },
  copy: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
