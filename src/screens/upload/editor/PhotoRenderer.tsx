import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { photoEditing } from '@/platform/photoEditing';
import type { PhotoFile } from '@/platform/photoEditing/types';
import { ColoredPicture } from './ColoredPicture';
import { Marks } from './Marks';
import { isPainted, type PhotoEdits } from './photoEdits';

interface PhotoRendererProps {
  uri: string;
  edits: PhotoEdits;
  onDone: (file: PhotoFile) => void;
  onFail: () => void;
}

/** Uploads are no larger. */
const LONGEST_SIDE = 4000;
/** A drawing does not report a picture that it cannot load. */
const LOAD_TIMEOUT_MS = 20_000;

/**
 * Makes the edited file, once, from the original: it is turned and cut first, then drawn with the colours and marks
 * of the stage and captured. Has to lie behind something opaque; a hidden view would be captured empty.
 */
export function PhotoRenderer({ uri, edits, onDone, onFail }: PhotoRendererProps) {
  const view = useRef<View>(null);
  const [sheet, setSheet] = useState<{ photo: PhotoFile; onLoad: () => void }>();
  const done = useEffectEvent(onDone);
  const fail = useEffectEvent(onFail);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was saved is what stood there at the press
  useEffect(() => {
    let isWanted = true;
    const draw = (photo: PhotoFile) =>
      new Promise<void>((resolve, reject) => {
        const timer = setTimeout(() => reject(new Error('The photo did not load')), LOAD_TIMEOUT_MS);
        function onLoad() {
          clearTimeout(timer);
          // iOS reports the picture before it hands it to the view.
          requestAnimationFrame(() => resolve());
        }
        setSheet({ photo, onLoad });
      });
    async function render() {
      if (!isPainted(edits)) return photoEditing.reshape(uri, edits, LONGEST_SIDE);
      const photo = await photoEditing.reshape(uri, edits, photoEditing.longestDrawnSide);
      try {
        if (isWanted) await draw(photo);
        if (!view.current) throw new Error('The editor was closed');
        return await photoEditing.capture(view.current);
      } finally {
        photoEditing.discard(photo);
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
  // A drawing has whole points; its view cuts off what is over.
  return (
    <View ref={view} collapsable={false} testID="renderedPhoto" style={[styles.sheet, { width, height }]}>
      <Svg width={Math.ceil(width)} height={Math.ceil(height)}>
        <ColoredPicture
          uri={sheet.photo.uri}
          place={{ x: 0, y: 0, width, height }}
          colors={edits}
          onLoad={sheet.onLoad}
        />
        <Marks edits={edits} shown={edits.crop} size={{ width, height }} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
});
