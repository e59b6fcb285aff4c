import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { ProgressRing } from '@/kit/display/ProgressRing';
import { Spinner } from '@/kit/display/Spinner';
import { KitImage } from '@/kit/image/KitImage';
import { KitModal, type ModalHandle } from '@/kit/modals/KitModal';
import { KitText } from '@/kit/text/KitText';
import { type ColorName, color } from '@/kit/theme/colorPalette';
import { Toast } from '@/kit/toaster/Toast';
import { useRouteParams } from '@/navigation/navigation';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { settingsPage } from '../settingsPage';
import { useOfflineToast } from '../useOfflineToast';
import { AvatarCropper } from './AvatarCropper';
import { AvatarOverlayGuide } from './AvatarOverlayGuide';
import { framedArea } from './avatarFraming';
import { DeleteAvatarDialogue } from './DeleteAvatarDialogue';
import { useAvatarSources } from './useAvatarSources';
import { useAvatarUpload } from './useAvatarUpload';
import { usePreparedPicture } from './usePreparedPicture';

interface LabelProps {
  tl: TextKey;
  tint?: ColorName;
}

function Label({ tl, tint = 'white' }: LabelProps) {
  const t = useTranslate();
  return (
    <KitText textStyle={useLargeText() ? 'subhead' : 'footnote'} color={tint} style={styles.bold}>
      {t(tl)}
    </KitText>
  );
}

const BarButton = ({ onPress, ...label }: LabelProps & { onPress: () => void }) => (
  <GuardedButton onPress={onPress} style={styles.button}>
    <Label {...label} />
  </GuardedButton>
);

/** The profile picture under a round mask: the present one, to change or delete, or a new one, to frame and send. */
export function AvatarPreview() {
  const t = useTranslate();
  const { currentAvatar, ...chosen } = useRouteParams<'AvatarPreview'>();
  const { bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const width = Math.min(window.width, window.height);
  const height = Math.max(window.width, window.height);
  const top = height / 2 - ((0.85 * width) / 4 - 30) - width / 2;
  const { picture, isImageLoading, framing, prepare } = usePreparedPicture(chosen);
  const { progress, hideProgress, isSending, upload } = useAvatarUpload();
  const deletion = useRef<ModalHandle>(null);
  const [isDeleting, setIsDeleting] = useState(false);
  const openSources = useAvatarSources({
    host: 'AvatarPreview',
    onOffline: useOfflineToast(),
    onPicked: galleryAvatar => prepare({ galleryAvatar }),
    getAvatar: cloudAvatar => prepare({ cloudAvatar }),
  });

  function done() {
    if (picture && !isImageLoading) void upload(picture.uri, framedArea(framing.value, picture.size, width));
  }
  function content() {
    if (isImageLoading) return <Spinner />;
    if (picture) return <AvatarCropper picture={picture} side={width} framing={framing} />;
    return currentAvatar ? (
      <KitImage source={{ uri: currentAvatar }} style={StyleSheet.absoluteFill} />
    ) : null;
  }
  return (
    <View style={settingsPage.page}>
      <View style={[styles.cropArea, { top, width, height: width }]}>{content()}</View>
      <AvatarOverlayGuide width={width} height={height} />
      {picture && (
        <View style={styles.title}>
          <Label tl="avatar.adjustPhoto" />
        </View>
      )}
      {/* Whatever they opened would be in the way of the page that leaves. */}
      <View
        style={[
          styles.bar,
          { bottom: bottom + 8, pointerEvents: isSending || isDeleting ? 'none' : 'box-none' },
        ]}
      >
        <BarButton tl="avatar.change" onPress={openSources} />
        {picture && <BarButton tl="avatar.done" tint="blue" onPress={done} />}
        {!picture && !!currentAvatar && (
          <BarButton tl="common.delete" tint="red" onPress={() => deletion.current?.open()} />
        )}
      </View>
      <KitModal
        accessibilityLabel={t('common.loading')}
        ref={progress}
        centerContent
        onRequestClose={hideProgress}
      >
        <Toast>
          <View style={styles.progress}>
            <ProgressRing size={40} thickness={3} color={color.blue} />
            <KitText color="white">{t('common.preparing')}</KitText>
          </View>
        </Toast>
      </KitModal>
      <DeleteAvatarDialogue ref={deletion} onDeleting={setIsDeleting} />
    </View>
  );
}

const styles = StyleSheet.create({
  cropArea: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { marginTop: 36, height: 36, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  bold: { fontFamily: FONT_FAMILY_BODY_BOLD },
  progress: { alignItems: 'center', gap: 12, padding: 12 },
});
