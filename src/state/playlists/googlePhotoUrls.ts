import { FAVORITE, GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import type { Playlist, PlaylistSlide } from '@/core/records/playlistRecords';
import { config } from '@/platform/appConfig';

// The service relays the pictures of Google Photos and wants the session for them.
const RELAY_PATH = '/google-photos/media-items/';

const originOf = (url: string) => /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();

/** The token goes to the service itself only, whatever URL a picture names. */
export function withToken<Url extends string | undefined>(url: Url, token?: string): Url | string {
  const isRelayed = url?.includes(RELAY_PATH) && originOf(url) === originOf(config.urls.mobileApi);
  return isRelayed && token ? `${url}?token=${token}` : url;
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
