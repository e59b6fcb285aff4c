import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import type { TextListKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { KitText } from '@/kit/text/KitText';
import { type ColorName, color } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';
import { useAppNavigation } from '@/navigation/navigation';
import { DeleteAccountDialog } from './DeleteAccountDialog';

const RED = '#EB5649';

function WarningIcon() {
  return (
    <Svg
      width={61}
      height={53}
      viewBox="0 0 61 53"
      fill="none"
      stroke={RED}
      strokeWidth={4}
      style={styles.icon}
    >
      <Path d="M30.5 3L58 50H3z" strokeLinejoin="round" />
      <Path d="M30.5 19v15M30.5 41v1" strokeLinecap="round" />
    </Svg>
  );
}

interface DeletionScopeProps {
  title: string;
  list: TextListKey;
  textStyle?: TextStyleName;
  itemColor?: ColorName;
}

function DeletionScope({ title, list, textStyle = 'subhead', itemColor = 'grey04' }: DeletionScopeProps) {
  const t = useTranslate();
  return (
    <View style={styles.scope}>
      <KitText textStyle="headline" color="black" accessibilityRole="header">
        {title}
      </KitText>
      {t(list).map(sentence => (
        <View key={sentence} style={styles.item}>
          <View style={[styles.dot, { backgroundColor: color[itemColor] }]} />
          <KitText textStyle={textStyle} color={itemColor} style={styles.sentence}>
            {sentence}
          </KitText>
        </View>
      ))}
    </View>
  );
}

const blue = { style: { color: color.blue } };

function PrivacyPolicy() {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  return (
    <NText
      text={t('users.deleteAccount.privacyPolicy').replaceAll('blue>', '0>')}
      linkTextParams={blue}
      align="center"
      accessibilityRole="link"
      onPress={() => navigate('WebView', { webViewUrl: t('urls.privacyUrl') })}
    />
  );
}

/** What deleting the account means, and the way to do it. */
export function DeleteAccount() {
  const t = useTranslate();
  const largeText = useLargeText();
  const [isAsking, setIsAsking] = useState(false);
  return (
    <SafeAreaViewFixed edges={['left', 'right', 'bottom']} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <WarningIcon />
        <DeletionScope
          title={t('users.deleteAccount.onceProceedLabel')}
          list="users.deleteAccount.onceProceedScope"
          textStyle="body"
          itemColor="black"
        />
        <GuardedButton
          checkConnection
          throttleTime={800}
          testID="deleteAccount"
          onPress={() => setIsAsking(true)}
          style={styles.button}
        >
          <LegacyTText
            tl="users.deleteAccount.title"
            textStyle={largeText ? 'headline' : 'body'}
            color="white"
            textAlign="center"
          />
        </GuardedButton>
        <DeletionScope
          title={t('users.deleteAccount.deleteAccountLabel')}
          list="users.deleteAccount.deleteAccountScope"
        />
        <PrivacyPolicy />
      </ScrollView>
      <NoInternetBar />
      {isAsking && <DeleteAccountDialog onClose={() => setIsAsking(false)} />}
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { gap: 24, paddingHorizontal: 24, paddingBottom: 32 },
  icon: { alignSelf: 'center', marginVertical: 33 },
  scope: { gap: 12 },
  item: { flexDirection: 'row', gap: 12 },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 8 },
  sentence: { flex: 1 },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 10,
    borderRadius: 100,
    backgroundColor: color.red,
  },
});
