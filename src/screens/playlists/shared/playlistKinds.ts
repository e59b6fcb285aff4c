import type { TextKey } from '@/i18n/i18n';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';

type ByKind<Value> = Partial<Record<string, Value>>;

/** Stands before the name of the playlists that every account has. */
export const playlistTitleIcon: ByKind<GlyphName> = {
  email: 'email',
  favourite: 'like',
  default: 'playlist',
};

/** Takes the place of a missing cover. */
export const emptyPlaceholderIcons = playlistTitleIcon;

/** Shown in place of the stored name. */
export const playlistAlternateName: ByKind<TextKey> = { email: 'emailShield.emailedPhotos' };
