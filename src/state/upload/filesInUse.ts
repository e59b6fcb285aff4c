import type { RootState } from '../rootState';

/** The local files of what is picked or being sent. */
export const selectFilesInUse = ({ assets, upload }: RootState): string[] =>
  [
    ...assets.assets.flatMap(({ uri, fullFilePath, videoFullFilePath }) => [
      uri,
      fullFilePath,
      videoFullFilePath,
    ]),
    ...upload.items.flatMap(item => [item.fullFilePath, 'thumbnail' in item ? item.thumbnail : undefined]),
  ].filter(file => file !== undefined);
