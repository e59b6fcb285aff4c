/*
 * Holds the measures and styles of the cards with a large cover. The container sets the height,
 * margins and rounded ground, and the other layers are placed over it absolutely: a touch surface,
 * a row across the card, a centred icon and groups in the lower corners. The measures are exported
 * on their own for code that has to calculate with them, such as the width of a cover.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

/** The height of a cover, and with its margins that of its row. */
export const COVER_HEIGHT = 170;
/**
 * 170 and the vertical margin of 8 above and below make 186. The 16 is not derived from
 * `thumbContainer`, so the two have to be changed together.
 */
export const COVER_ROW_HEIGHT = COVER_HEIGHT + 16;

/** On either side of a cover. */
export const COVER_MARGIN = 16;

/**
 * Shared by the container, the image and the touch surface, so that their corners coincide.
 */
const radius = 6;

/**
 * As the key of the record below, this makes a style that is left out or misspelt a type error.
 */
type StyleName =
  | 'thumbContainer'
  | 'thumbnail'
  | 'touchContainer'
  | 'playlistContainer'
  | 'playlistIconContainer'
  | 'contentDescription'
  | 'headerContainer'
  | 'titleContainer'
  | 'title'
  | 'clickableIconContainer'
  | 'badge'
  | 'bottomIconContainer'
  | 'avatarContainer';

/** Keeps white letters readable over a picture. */
export const textShadow: TextStyle = {
  textShadowColor: 'rgba(0, 0, 0, 0.55)',
  textShadowOffset: { width: 0, height: 1.8 },
  textShadowRadius: 3,
};

/** What the cards with a large cover have in common. */
export const thumbnailStyles = StyleSheet.create<Record<StyleName, ViewStyle>>({
  thumbContainer: {
    height: COVER_HEIGHT,
    marginHorizontal: COVER_MARGIN,
    marginVertical: 8,
    borderRadius: radius,
    backgroundColor: '#f8f9fb',
  },
  thumbnail: { borderRadius: radius },
  touchContainer: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: radius },
  playlistContainer: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
  },
  playlistIconContainer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  contentDescription: { flexDirection: 'row', paddingLeft: 12 },
  headerContainer: { flex: 1 },
  titleContainer: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12, paddingTop: 3 },
  title: { flex: 1, paddingTop: 8 },
  clickableIconContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    minHeight: 45,
  },
  badge: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 12, backgroundColor: color.red },
  bottomIconContainer: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: 6,
    padding: 10,
  },
  avatarContainer: { position: 'absolute', right: 0, bottom: 0, padding: 10 },
});
