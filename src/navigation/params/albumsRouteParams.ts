export interface AlbumsRouteParams {
  AlbumContent: { albumId?: number } | undefined;
}
