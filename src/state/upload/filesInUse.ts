import { uploadEngine } from '@/platform/uploadEngine';
import type { RootState } from '../rootState';

/** The local files of what is picked, being sent or waiting for that or for its album; no clean-up may take them. */
export const selectFilesInUse = ({ assets, upload, shareExtension }: RootState): string[] =>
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
    ...(assets.newAlbum?.items.flatMap(item => [item.fullFilePath, item.thumbnail]) ?? []),
    ...upload.items.flatMap(item => [item.fullFilePath, 'thumbnail' in item ? item.thumbnail : undefined]),
    // Those that did not arrive can be sent again.
    ...[...shareExtension.images, ...(upload.unprepared?.items ?? [])].map(({ uri }) => uri),
    // The state knows only the job that came last.
    ...uploadEngine.filesToSend(),
  ].filter(file => file !== undefined);
