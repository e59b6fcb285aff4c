/*
 * Draws the title line of a card, with an optional icon before it. It is memoized, so it renders
 * again only when a prop changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';

interface PlaylistTitleProps {
  iconName?: GlyphName | undefined;
  title: string | undefined;
  /** The title stands over a picture. */
  withBackground?: boolean;
}

export const PlaylistTitle = memo(function PlaylistTitle(props: PlaylistTitleProps) {
  // The title counts as standing over a picture unless told otherwise, so cards without one must
  // pass false to get dark text.
  const { iconName, title, withBackground = true } = props;
  const color = withBackground ? 'white' : 'textGrey';
  return (
    <View style={thumbnailStyles.titleContainer}>
      {iconName && (
        <LumoraIcon name={iconName} testID={iconName} size={28} color={color} style={styles.icon} />
      )}
      <NText typeScale="heading3" color={color} numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
        {title}
      </NText>
    </View>
  );
});

/**
 * The negative margins take 10 off the height that the icon claims, so it hardly stretches the
 * row. The title shrinks and ends in dots instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  icon: { paddingRight: 7, paddingTop: 2, marginVertical: -5 },
  title: { flexShrink: 1 },
});
