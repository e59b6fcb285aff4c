import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation } from '@/navigation/navigation';
import { config, FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';

const stayOpen = () => undefined;

/** Explains the difference between an album that the user fills and one that follows Google Photos. */
export function AlbumKindsDialogue({ ref }: { ref: Ref<ModalHandle> }) {
  const t = useTranslate();
  const dialogue = useRef<ModalHandle>(null);
  useImperativeHandle(ref, () => ({
    open: callback => dialogue.current?.open(callback),
    close: callback => dialogue.current?.close(callback),
  }));
  const { navigate } = useAppNavigation();
  const text = { textStyle: useLargeText() ? 'subhead' : 'footnote', color: 'textGrey' } as const;
  const learnMore = useGuardedPress(
    () => {
      dialogue.current?.close();
      navigate('WebView', { webViewUrl: config.urls.playlistLearnMore });
    },
    { wait: 2000, restarts: true },
  );
  return (
    <Dialogue ref={dialogue} withClose={false} onRequestClose={stayOpen}>
      <Dialogue.Title>{t('playlists.standardVsDynamic')}</Dialogue.Title>
      <Dialogue.Additional style={styles.texts}>
        <KitText {...text}>{t('playlists.standardPlaylistInfo')}</KitText>
        <KitText {...text}>
          {t('playlists.dynamicPlaylistInfo')}{' '}
          <KitText style={styles.strong}>{t('playlists.syncedEvery30Minutes')}</KitText>
        </KitText>
        <KitText {...text} color="blue" accessibilityRole="link" onPress={learnMore}>
          {t('common.learnMore')}
        </KitText>
      </Dialogue.Additional>
      <Dialogue.Action color="blue" onPress={() => dialogue.current?.close()}>
        {t('common.gotIt')}
      </Dialogue.Action>
    </Dialogue>
  );
}

const styles = StyleSheet.create({ texts: { gap: 12 }, strong: { fontFamily: FONT_FAMILY_BODY_BOLD } });
