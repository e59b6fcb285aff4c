/*
 * Renders the top bar of a conversation as two buttons side by side. The left one, arrow and
 * avatar, goes back; the right one, the friend's name above the album line, calls goPress. It
 * holds no state: texts and actions come in as props.
 */
import { StyleSheet, View } from 'react-native';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { splitName } from '@/components/avatar/splitName';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { NAV_CLOSE, ZYR_NAV } from '@/core/testIds';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { screenWidth } from '@/platform/screenSize';

interface FriendActivitiesHeaderProps {
  /**
   * Feeds both the heading and, split into its parts, the avatar.
   */
  title: string | undefined;
  /** The album that receives the friend's photos. */
  subtitle: string | undefined;
  avatarUrl: string | undefined;
  goBack: () => void;
  goPress: () => void;
}

export function FriendActivitiesHeader(props: FriendActivitiesHeaderProps) {
  const t = useTranslate();
  const { title, subtitle, avatarUrl, goBack, goPress } = props;
  // Shared by the album name and the Edit mark, so both keep one text size and a single line each.
  // The hook inside the literal runs on each render, as hooks must.
  const line = { textStyle: useLargeText() ? 'subhead' : 'footnote', numberOfLines: 1 } as const;
  // In the lower line only the album name may shrink. A long name is cut off while the dot and
  // Edit stay whole, and the no-break spaces keep the gaps around the dot. An empty album name
  // gets the same substitute text as a missing one.
  return (
    <View style={styles.bar}>
      <GuardedButton
        testID={NAV_CLOSE}
        accessibilityLabel={t('common.goBack')}
        onPress={goBack}
        style={styles.back}
      >
        <LumoraIcon name="arrow-left-thick-small" size={24} color="grey900" />
        <MemberAvatar {...splitName(title)} source={{ uri: avatarUrl }} />
      </GuardedButton>
      <GuardedButton testID={`${ZYR_NAV}Edit`} throttleTime={1000} onPress={goPress} style={styles.names}>
        <NText text={title} typeScale="heading4" numberOfLines={1} />
        <View style={styles.line}>
          <LumoraIcon name="playlist-small" size={15} color="textGrey" style={styles.glyph} />
          <KitText {...line} style={styles.shrinking}>
            {subtitle || 'No Playlist'}
          </KitText>
          <KitText {...line} style={styles.whole}>
            {'\u00a0\u00a0•\u00a0\u00a0'}
            <KitText color="teal700">Edit</KitText>
          </KitText>
        </View>
      </GuardedButton>
    </View>
  );
}

/**
 * The names ask for 70% of the screen, 273 of 390, and give way when the back button leaves less.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 60, flexDirection: 'row' },
  back: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  names: { width: screenWidth * 0.7, flexShrink: 1, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
  glyph: { marginRight: 4 },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});
