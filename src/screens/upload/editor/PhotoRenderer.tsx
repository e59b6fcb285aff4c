import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { photoEditing } from '@/platform/photoEditing';
import type { PhotoFile } from '@/platform/photoEditing/types';
import { ColoredPicture, focusOn } from './ColoredPicture';
import { Finish } from './Finish';
import { Marks } from './Marks';
import { isPainted, type PhotoEdits } from './photoEdits';
import { wholePhotoOn } from './spots';

interface PhotoRendererProps {
  uri: string;
  /** The blurred copy of the whole photo. */
  soft: PhotoFile;
  edits: PhotoEdits;
  onDone: (file: PhotoFile) => void;
  onFail: () => void;
}

interface Sheet {
  photo: PhotoFile;
  soft: PhotoFile | undefined;
  onLoad: (uri: string) => void;
}

/** Uploads are no larger. */
const LONGEST_SIDE = 4000;
/** A drawing does not report a picture that it cannot load. */
const LOAD_TIMEOUT_MS = 20_000;

/**
 * Makes the edited file, once, from the original: it is turned and cut first, then drawn with the colours and marks
 * of the stage and captured. Has to lie behind something opaque; a hidden view would be captured empty.
 */
export function PhotoRenderer({ uri, soft, edits, onDone, onFail }: PhotoRendererProps) {
  const view = useRef<View>(null);
  const [sheet, setSheet] = useState<Sheet>();
  const done = useEffectEvent(onDone);
  const fail = useEffectEvent(onFail);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was saved is what stood there at the press
  useEffect(() => {
    let isWanted = true;
    const written: PhotoFile[] = [];
    async function cut(url: string) {
      const file = await photoEditing.reshape(url, edits, photoEditing.longestDrawnSide);
      written.push(file);
      return file;
    }
    const draw = (photo: PhotoFile, softPhoto: PhotoFile | undefined) =>
      new Promise<void>((resolve, reject) => {
        const timer = setTimeout(() => reject(new Error('The photo did not load')), LOAD_TIMEOUT_MS);
        const awaited = new Set([photo.uri, softPhoto?.uri ?? photo.uri]);
        function onLoad(loaded: string) {
          awaited.delete(loaded);
          if (awaited.size > 0) return;
          clearTimeout(timer);
          // iOS reports the picture before it hands it to the view.
          requestAnimationFrame(() => resolve());
        }
        setSheet({ photo, soft: softPhoto, onLoad });
      });
    async function render() {
      if (!isPainted(edits)) return photoEditing.reshape(uri, edits, LONGEST_SIDE);
      try {
        const photo = await cut(uri);
        const softPhoto = edits.focus && (await cut(soft.uri));
        if (isWanted) await draw(photo, softPhoto);
        if (!view.current) throw new Error('The editor was closed');
        return await photoEditing.capture(view.current);
      } finally {
        written.forEach(photoEditing.discard);
      }
    }
    render().then(
      file => (isWanted ? done(file) : photoEditing.discard(file)),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, []);

  if (!sheet) return null;
  const width = sheet.photo.width / photoEditing.pixelsPerPoint;
  const height = sheet.photo.height / photoEditing.pixelsPerPoint;
  const size = { width, height };
  const place = { x: 0, y: 0, ...size };
  // A drawing has whole points; its view cuts off what is over.
  return (
    <View ref={view} collapsable={false} testID="renderedPhoto" style={[styles.sheet, size]}>
      <Svg width={Math.ceil(width)} height={Math.ceil(height)}>
        <ColoredPicture
          uri={sheet.photo.uri}
          place={place}
          colors={edits}
          focus={
            edits.focus && sheet.soft && focusOn(wholePhotoOn(size, edits.crop), edits.focus, sheet.soft)
          }
          onLoad={sheet.onLoad}
        />
        <Finish edits={edits} size={size} />
        <Marks edits={edits} shown={edits.crop} size={size} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
});
