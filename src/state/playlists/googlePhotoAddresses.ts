import { FAVORITE, GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import type { Playlist, PlaylistSlide } from '@/core/records/playlistRecords';
import { config } from '@/platform/appConfig';

// The service relays the pictures of Google Photos and wants the session for them.
const RELAY_PATH = '/google-photos/media-items/';

const originOf = (address: string) => /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

/** The token goes to the service itself only, whatever URL a picture names. */
export function withToken<Address extends string | undefined>(
  address: Address,
  token?: string,
): Address | string {
  const isRelayed = address?.includes(RELAY_PATH) && originOf(address) === originOf(config.urls.mobileApi);
  return isRelayed && token ? `${address}?token=${token}` : address;
}

/** @public */
export function getGooglePhotosThumbnailUrl(playlist: Playlist, token?: string): Playlist {
  if (playlist.type !== GOOGLE_PHOTOS && playlist.type !== FAVORITE) return playlist;
  return {
    ...playlist,
    thumbs: playlist.thumbs?.map(thumb => ({ ...thumb, url: withToken(thumb.url, token) })),
  };
}

export function getGooglePhotosSlideUrl(slide: PlaylistSlide, token?: string): PlaylistSlide {
  if (slide.category !== GOOGLE_PHOTOS || !slide.previewUrl?.includes(RELAY_PATH)) return slide;
  return {
    ...slide,
    originalUrl: withToken(slide.originalUrl, token),
    previewUrl: withToken(slide.previewUrl, token),
    thumbnailUrl: withToken(slide.thumbnailUrl, token),
  };
}
