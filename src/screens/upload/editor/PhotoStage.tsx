import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { turnedSize } from '@/platform/photoEditing/cropPixels';
import type { Size } from '@/platform/photoEditing/types';
import { ColoredPicture, focusOn } from './ColoredPicture';
import { Finish } from './Finish';
import { Marks } from './Marks';
import { wholePhoto } from './photoCrop';
import { type PhotoEdits, turnedBack } from './photoEdits';
import { wholePhotoOn } from './spots';
import type { WorkingCopies } from './useWorkingCopies';

interface PhotoStageProps extends Pick<WorkingCopies, 'photo' | 'soft'> {
  edits: PhotoEdits;
  /** Shows the whole photo; otherwise only what the crop leaves. */
  isWhole: boolean;
  /** What lies over the photo, which has this size on the screen. */
  children: (size: Size) => ReactNode;
}

const MARGIN = 22;

/** The photo as the edits make it, as large as the place allows. */
export function PhotoStage({ photo, soft, edits, isWhole, children }: PhotoStageProps) {
  const [stage, setStage] = useState({ width: 0, height: 0 });
  const shown = isWhole ? wholePhoto : edits.crop;
  const full = turnedSize(photo, edits.turns);
  const scale = Math.min(
    (stage.width - 2 * MARGIN) / (shown.width * full.width),
    (stage.height - 2 * MARGIN) / (shown.height * full.height),
  );
  // Phones cut the fraction off a drawing's size.
  const size = {
    width: Math.round(shown.width * full.width * scale),
    height: Math.round(shown.height * full.height * scale),
  };

  // The picture is drawn as it lies in its file, and its view is turned.
  const own = turnedSize(size, edits.turns);
  const inFile = turnedBack({ ...edits, crop: shown, strokes: [], items: [] });
  const place = wholePhotoOn(own, inFile.crop);
  const transform = [{ scaleX: edits.isMirrored ? -1 : 1 }, { rotate: `${edits.turns * 90}deg` }];
  const middle = { left: (size.width - own.width) / 2, top: (size.height - own.height) / 2 };

  return (
    <View style={styles.stage} onLayout={({ nativeEvent }) => setStage(nativeEvent.layout)}>
      {scale > 0 && (
        <View style={size} testID="editedPhoto">
          <View style={[styles.layer, own, middle, { transform }]}>
            <Svg {...own}>
              <ColoredPicture
                uri={photo.uri}
                place={place}
                colors={edits}
                focus={inFile.focus && focusOn(place, inFile.focus, soft)}
              />
            </Svg>
          </View>
          {/* Drawings of their own, so that a moving finger runs neither the filter nor the grain again. */}
          {!isWhole && (
            <View style={styles.layer}>
              <Svg {...size}>
                <Finish edits={edits} size={size} />
              </Svg>
            </View>
          )}
          <View style={styles.layer}>
            <Svg {...size}>
              <Marks edits={edits} shown={shown} size={size} />
            </Svg>
          </View>
          {children(size)}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  layer: { position: 'absolute', pointerEvents: 'none' },
});
