import type { Person } from './personRecords';

export interface ContentLike {
  mediaItemId: number | string;
  /** Profile ids of the people who like the item. */
  likedBy?: number[];
  /** Of a favourite: the playlists in which it was liked. */
  playlistIds?: number[];
}

export interface PlaylistLikesResponse {
  like?: ContentLike[];
}

export interface AlbumLikesResponse {
  pictureIds?: number[];
}

/** Somebody who may stand behind a like. */
export interface SocialName extends Person {
  name?: string;
}

export interface SocialNamesResponse {
  friends?: SocialName[];
}

export interface SocialCaption {
  caption?: string;
}

/** The details sheet of a picture. */
export interface PhotoDetails {
  sentBy?: string;
  /** Seconds since 1970. */
  date?: number;
  country?: string;
  filename?: string;
  fileSize?: number;
  imageWidth?: number;
  imageHeight?: number;
}
