/*
 * Opens the native editor on a video, moves the file it writes to the exports and describes the
 * result in the form that belongs to the platform. The texts are shared by later openings and read
 * as an editor opens, so a change does not reach one that is already open.
 */
import { fileAt, moveToExports } from '../mediaPicker/phone/exportedFiles';
import { movieFacts } from '../mediaPicker/phone/movieFacts';
import { isIOS } from '../os';
import { editInPlace } from './phone/editInPlace';
import type { VideoEditing, VideoEditorTexts } from './types';

const MP4 = 'video/mp4';

/** Upright, as people see it. */
async function sizeOf(uri: string) {
  const { getThumbnailAsync } = await import('expo-video-thumbnails');
  const { uri: still, width, height } = await getThumbnailAsync(uri, { time: 0 });
  fileAt(still).delete();
  return { width, height };
}

let texts: VideoEditorTexts | undefined;

/** The trimmer's own editor: it turns, mirrors, cuts, mutes, and changes the speed. */
export const videoEditing: VideoEditing = {
  editor: {
    setLanguage(newTexts) {
      texts = newTexts;
    },
    async open(file, { caption, fileName }) {
      // When the user leaves without a result, editInPlace rejects and open() ends here, before
      // anything is moved.
      const uri = await moveToExports(fileAt(await editInPlace(file, texts)));
      const { duration } = await movieFacts(uri);
      if (isIOS) return { phasset: uri, video: uri, duration };
      const { size: fileSize } = fileAt(uri);
      const edited = {
        uri,
        fullFilePath: uri,
        fileName,
        fileSize,
        caption,
        duration,
        mime: MP4,
        type: 'video',
      };
      return { NEW_OUT: [{ ...edited, ...(await sizeOf(uri)) }] };
    },
  },
};
