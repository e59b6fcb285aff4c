/*
 * Draws a small coloured label that names a playlist's type. Text and background come from one
 * table, and a type that is missing or unknown gets the standard entry for both.
 * `playlistTypeText` gives the same wording without the box.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import type { TextKey, TextOptions, Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { type ColorName, color } from '@/kit/theme/colorPalette';
import { playlistLabelStyles } from './playlistLabelStyles';

interface Label {
  tl: TextKey;
  /**
   * Values to fill into the translated text, for entries whose wording has a gap.
   */
  tp?: TextOptions;
  background: ColorName;
}

const standard: Label = { tl: 'playlists.standard', background: 'gray' };

/**
 * Keys are case-sensitive, and `email` and `Email` are different entries with their own text and
 * colour. A `Map` finds nothing but these keys, whereas a plain object would also answer to
 * inherited names such as "constructor". `satisfies` checks the entries against `Label`.
 */
const labels = new Map<string, Label>(
  Object.entries({
    gift: { tl: 'gifting.giftPlaylist', background: 'greenLabel' },
    event: { tl: 'events.eventPlaylist', background: 'green700' },
    shared: { tl: 'playlists.shared', background: 'greenLabel' },
    sharedByMe: { tl: 'playlists.sharedByMe', background: 'greenLabel' },
    full: { tl: 'playlists.playlistFull', background: 'yellow' },
    google: { tl: 'common.from', tp: { source: 'Google Photos' }, background: 'blue' },
    googlePhotos: { tl: 'common.googlePhotos', background: 'blue' },
    googlePhotosAssign: { tl: 'common.googlePhotos', background: 'blue' },
    dropbox: { tl: 'common.from', tp: { source: 'Dropbox' }, background: 'blue' },
    new: { tl: 'common.new', background: 'greenLabel' },
    /** The playlist of e-mailed photos. */
    email: { tl: 'common.Email', background: 'yellow' },
    /** An older album of photos that friends sent. */
    Email: { tl: 'common.fromFriends', background: 'amber700' },
    fullFavorites: { tl: 'common.fullFavorites', background: 'yellow' },
  } satisfies Record<string, Label>),
);

/**
 * For 'google' this calls `t` with `common.from` and the source "Google Photos"; for 'gift' there
 * are no values and `tp` is undefined.
 */
export function playlistTypeText(t: Translate, type = ''): string {
  const { tl, tp } = labels.get(type) ?? standard;
  return t(tl, tp);
}

interface PlaylistTypeLabelProps {
  type?: string | undefined;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Says in a word what kind of playlist this is, or that it is full. */
export const PlaylistTypeLabel = memo(function PlaylistTypeLabel(props: PlaylistTypeLabelProps) {
  const t = useTranslate();
  // The same lookup and fallback as in `playlistTypeText`; the two must stay alike, or the colour
  // would no longer fit the word.
  const { background } = labels.get(props.type ?? '') ?? standard;
  return (
    <View style={[playlistLabelStyles.box, { backgroundColor: color[background] }, props.containerStyle]}>
      <KitText color="white" numberOfLines={1} style={[playlistLabelStyles.text, props.textStyle]}>
        {playlistTypeText(t, props.type)}
      </KitText>
    </View>
  );
});
