/*
 * Makes three files from one picked photo and deletes them when the uri changes or the component
 * unmounts. The copies are returned together once the last is written; until the first set is
 * ready the result is undefined.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { photoEditing } from '@/platform/photoEditing';
import type { PhotoFile } from '@/platform/photoEditing/types';
import { unedited } from './photoEdits';

export interface WorkingCopies {
  photo: PhotoFile;
  thumbnail: PhotoFile;
  /** Blurred. */
  soft: PhotoFile;
}

const PHOTO_SIDE = 1600;
const THUMBNAIL_SIDE = 300;

/** Small, upright copies for the screen: a drawing decodes its picture whole, and on iOS ignores how it is turned. */
export function useWorkingCopies(uri: string, onUnreadable: () => void): WorkingCopies | undefined {
  const [copies, setCopies] = useState<WorkingCopies>();
  const fail = useEffectEvent(onUnreadable);
  useEffect(() => {
    let isWanted = true;
    // Lists each file as soon as it exists, so a failure halfway still leaves the earlier ones to
    // be deleted.
    const written: PhotoFile[] = [];
    async function keep(copy: Promise<PhotoFile>) {
      const file = await copy;
      written.push(file);
      return file;
    }
    async function prepare() {
      // Each copy is made from the one before, so the order is fixed.
      const photo = await keep(photoEditing.reshape(uri, unedited, PHOTO_SIDE));
      const thumbnail = await keep(photoEditing.reshape(photo.uri, unedited, THUMBNAIL_SIDE));
      const soft = await keep(photoEditing.soften(thumbnail.uri));
      if (isWanted) setCopies({ photo, thumbnail, soft });
    }
    const prepared = prepare().catch(() => isWanted && fail());
    return () => {
      isWanted = false;
      // Waits for the preparation to end, because a file finished after the cleanup would
      // otherwise stay behind.
      void prepared.then(() => written.forEach(photoEditing.discard));
    };
  }, [uri]);
  return copies;
}
