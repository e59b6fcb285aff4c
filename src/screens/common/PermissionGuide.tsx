import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LabelHeader } from '@/components/headers/LabelHeader';
import { CopyingPicks } from '@/components/loader/CopyingPicks';
import { NText } from '@/components/text/NText';
import { StyledTagText } from '@/components/text/StyledTagText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { AppIcon } from '@/kit/icons/AppIcon';
import { NIcon } from '@/kit/icons/NIcon';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { isRealIPhone } from '@/platform/os';

interface PermissionGuideProps {
  titleTl: TextKey;
  /** Shows the choice to make. */
  picture: ReactNode;
  instructionTl: TextKey;
  noteTl: TextKey;
  buttonTl: TextKey;
  onPress: () => void;
}

/** A full screen that explains an access and leads to granting it. */
export function PermissionGuide(props: PermissionGuideProps) {
  const { titleTl, picture, instructionTl, noteTl, buttonTl, onPress } = props;
  const t = useTranslate();
  const close = useCloseScreen();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <LabelHeader
        headerContainerStyle={styles.header}
        left={<AppIcon name="close-thick-small" size={24} color="black" />}
        leftAccessibilityLabel={t('common.close')}
        onPressLeft={close}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <NText tl={titleTl} typeScale="heading2" align="center" accessibilityRole="header" />
        {picture}
        <StyledTagText
          text={t(instructionTl)}
          tagStyles={{ b: styles.strong }}
          color="grey600"
          align="center"
        />
        <View style={styles.note}>
          <NIcon name="shield-check" size={20} color={color.blue700} />
          <NText tl={noteTl} typeScale="bodySmall" color="grey600" style={styles.noteText} />
        </View>
      </ScrollView>
      <SafeAreaViewFixed edges={['bottom']}>
        <PrimaryButton tl={buttonTl} onPress={onPress} style={styles.button} />
      </SafeAreaViewFixed>
      {/* An iPhone presents the guide over the card that stands above the screens. */}
      {isRealIPhone && <CopyingPicks />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  header: { height: 50 },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 24, gap: 28 },
  strong: { fontFamily: FONT_FAMILY_BODY_BOLD, color: color.grey900 },
  note: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 12, backgroundColor: color.grey50 },
  noteText: { flex: 1 },
  button: { width: '88%', alignSelf: 'center', marginTop: 12, marginBottom: 16 },
});
