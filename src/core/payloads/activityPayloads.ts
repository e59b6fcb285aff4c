export interface ActivityPayloads {
  /** A caption changed that feed items may show too; `contentId` is the playlist. */
  SET_ACTIVITY_FEED_PHOTO_CAPTION: {
    contentId: number;
    itemId: number;
    playlistItemId?: string;
    caption: string;
  };
}
