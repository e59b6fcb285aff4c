/*
 * Shows the QR code and the password of an event in a sheet and lets the user save the code as a
 * picture. Everything comes from the route parameters: the code on screen is drawn from the text
 * after "data=" in qrCodeUrl, while the download fetches that address itself. A section whose
 * value is empty is left out, and without an address the button is disabled.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { TitleText } from '@/components/wizard/TitleText';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { Downloader } from '@/screens/viewer/shared/downloader';
import { useToast } from '@/state/notifications/toastHooks';
import { PasswordBox, useCopyPassword } from './PasswordBox';
import { useBusyTask } from './useBusyTask';

/**
 * Keeps ASCII letters and digits only, so that spaces, slashes and other signs stay out of the
 * file name. "Anna & Tom" becomes "AnnaTom"; a missing text, or one without such characters,
 * becomes empty.
 */
const plain = (text = '') => text.replace(/[^A-Za-z0-9]/g, '');

export function EventQRCode() {
  const t = useTranslate();
  const { qrCodeUrl = '', passwordHash = '', name, occasion } = useRouteParams<'EventQRCode'>();
  const toast = useToast();
  const close = useCloseScreen();
  const largeText = useLargeText();
  const { bottom } = useSafeAreaInsets();
  const copy = useCopyPassword(passwordHash);
  // For "size=150&data=abc" this is "abc". An address without "data=" splits into one piece, so
  // content is undefined and the code is not drawn.
  const content = qrCodeUrl.split('data=')[1];

  const [, download] = useBusyTask(async () => {
    // With the name "Anna & Tom" and the occasion "Wedding" the file name ends in
    // "AnnaTom_Wedding.png". An empty part leaves its underscore in place.
    const fileName = `lumora_event_${plain(name)}_${plain(occasion)}.png`;
    // Whatever the cause, a failed download is rethrown with a translated text. The throw also
    // skips the success toast and the return of close below, so neither follows a failure.
    await Downloader.download(qrCodeUrl, 'photo', fileName).promise.catch(() => {
      throw new Error(t('contents.itemSaveError'));
    });
    toast.say(t('events.qrCodeDownloaded'), { theme: 'green' });
    // The function is handed back, not called: running it is left to useBusyTask.
    return close;
  });

  return (
    <Sheet hasCloseBtn={false} label={t('events.qrCodePassword')}>
      <ScrollView bounces={false} contentContainerStyle={[styles.column, { paddingBottom: bottom + 20 }]}>
        <TitleText tl="events.qrCodePassword" />
        <NText
          tl="events.qrCodePasswordBody"
          typeScale="bodySmall"
          color="neutralLight"
          align="center"
          mt={12}
        />
        {!!content && (
          <>
            <NText tl="events.qrCode" typeScale="heading4" mt={20} mb={12} />
            <View accessible role="img" aria-label={t('events.qrCode')}>
              <QRCode value={content} size={150} />
            </View>
          </>
        )}
        {!!passwordHash && (
          <>
            <NText tl="events.password" typeScale="heading4" mt={20} mb={8} />
            <PasswordBox password={passwordHash} hitSlop={25} onPress={copy} />
          </>
        )}
        <GuardedButton
          buttonComponent={KitButton}
          throttleTime={800}
          disabled={!qrCodeUrl}
          onPress={download}
          style={styles.button}
        >
          <KitButton.Text textStyle={largeText ? 'title2' : 'title3'} color="white">
            {t('events.qrCodeDownload')}
          </KitButton.Text>
        </GuardedButton>
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 36, paddingHorizontal: 24 },
  button: { alignSelf: 'stretch', minHeight: 48, marginTop: 28 },
});
