/*
 * Shows one notice about the current frame, chosen by the rules in controlRules. A notice becomes
 * a text key, which is both drawn as tagged text and announced without its tags. An offline frame
 * adds a help link inside the text, and a needed update turns the label red. No notice renders
 * nothing, while "blank" renders the empty space alone.
 */
import { memo, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TaggedText } from '@/components/text/TaggedText';
import { useFrontAnnouncement } from '@/components/useFrontAnnouncement';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { useAppNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { screenHeight, screenWidth } from '@/platform/screenSize';
import type { RootState } from '@/state/rootState';
import { type Notice, noticeOf } from './controlRules';
import { frameFactsOf } from './frameFacts';

const selectNotice = (state: RootState) => noticeOf(frameFactsOf(state));

/**
 * The type demands a text for each notice but "blank", so a notice added to the rules fails to
 * compile until it has one here.
 */
const texts = {
  update: 'frames.requireUpdate',
  offline: 'frames.disconnectedFrameText',
  noPlaylist: 'playlists.noPlaylistAssigned',
  noPhotos: 'contents.noPhotosAvailable',
  off: 'frames.frameSwitchedOff',
} satisfies Record<Exclude<Notice, 'blank'>, TextKey>;

function HelpLink() {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  return (
    <TaggedText
      tl="common.getHelp"
      accessibilityRole="link"
      onPress={() => navigate('WebView', { webViewUrl: t('urls.helpUrl') })}
      style={styles.help}
    />
  );
}

function Label({ tl, isError, children }: { tl: TextKey; isError: boolean; children?: ReactNode }) {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  // Tags are markup for the drawn text only and would be read aloud: "<b>Update</b> now" is
  // announced as "Update now".
  useFrontAnnouncement(t(tl).replace(/<[^>]*>/g, ''));
  // Applies to the linked part of a text, which opens the update instructions; memoised so that
  // TaggedText gets a stable object.
  const instructions = useMemo(
    () => ({
      style: styles.link,
      onPress: () => navigate('WebView', { webViewUrl: config.urls.softwareUpdateHelp }),
    }),
    [navigate],
  );
  return (
    <View role="status" testID="frameNotice" style={[styles.label, isError && styles.error]}>
      <LumoraIcon name="invalid" size={14} color="white" />
      <TaggedText tl={tl} linkTextParams={instructions} style={styles.text}>
        {children}
      </TaggedText>
    </View>
  );
}

/** One line under the frame: why it shows nothing, or what to do about it. */
export const InfoLabel = memo(function InfoLabel() {
  // Undefined means that the label has no room at all, unlike "blank", which passes this check and
  // keeps the minimum height.
  const notice = useSelector(selectNotice);
  if (!notice) return null;
  return (
    <View style={styles.place}>
      {notice !== 'blank' && (
        <Label tl={texts[notice]} isError={notice === 'update'}>
          {notice === 'offline' && <HelpLink />}
        </Label>
      )}
    </View>
  );
});

/**
 * The limit lies just under 16:9, which is about 1.778, so such a screen counts as tall.
 */
const isTall = screenHeight / screenWidth > 1.775;

/**
 * The label's greatest width leaves a margin on both sides: at a screen width of 400 it is 400 ×
 * 0.7 = 280 on a tall screen and 400 × 0.82 = 328 on others.
 */
const styles = StyleSheet.create({
  place: { minHeight: 38, marginTop: 28, alignItems: 'center' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: screenWidth * (1 - 2 * (isTall ? 0.15 : 0.09)),
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 15,
    backgroundColor: transparentize(color.mistBlue04, 30),
  },
  error: { backgroundColor: color.red },
  text: { ...textStyles.subhead, flexShrink: 1, color: color.white, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  help: { color: color.mistBlue05 },
});
