import type { RootState } from '../rootState';

/** The local files of what is picked or being sent. */
export const selectFilesInUse = ({ assets, upload }: RootState): string[] =>
  [
    ...assets.assets.flatMap(asset => [
      asset.uri,
      asset.fullFilePath,
      asset.videoFullFilePath,
      // From before it was edited.
      asset.baseUri,
      asset.rawURI,
      asset.rawVideoFullFilePath,
    ]),
    ...upload.items.flatMap(item => [item.fullFilePath, 'thumbnail' in item ? item.thumbnail : undefined]),
  ].filter(file => file !== undefined);
