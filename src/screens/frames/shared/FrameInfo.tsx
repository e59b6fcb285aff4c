/*
 * Shows a list row for the frame with a given id, read from the store along with the model specs.
 * FrameInfo finds the photo and hands the frame and specs to FrameDescription, which adds the
 * language and the colour names to work out the model name.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Image } from '@/components/image/Image';
import { attachLocalizedFrameName } from '@/core/frames/attachLocalizedFrameName';
import type { FrameRecord } from '@/core/records/frameRecords';
import type { FrameSpecs } from '@/core/records/frameSpecRecords';
import { KitText } from '@/kit/text/KitText';
import type { RootState } from '@/state/rootState';
import { selectFrame, selectFrameColorSpec, selectFrameSpecs, selectLanguageCode } from '@/state/selectors';
import { modelPhotoOf } from './modelPhotoOf';

type KnownFrame = Partial<FrameRecord>;

/**
 * One shared object, because a new one made inside the selector would differ on each run and cause
 * needless renders.
 */
const noFrame: KnownFrame = {};

interface FrameDescriptionProps {
  currentFrame: KnownFrame;
  frameSpecs: FrameSpecs;
}

const FrameDescription = memo(function FrameDescription(props: FrameDescriptionProps) {
  const { currentFrame, frameSpecs } = props;
  const languageCode = useSelector(selectLanguageCode);
  const colorNames = useSelector(selectFrameColorSpec);
  // The empty object for missing colour names is made inside the callback; among the dependencies
  // it would be new on each render and defeat the memo.
  const { modelName } = useMemo(
    () => attachLocalizedFrameName(currentFrame, frameSpecs, languageCode, colorNames ?? {}),
    [currentFrame, frameSpecs, languageCode, colorNames],
  );
  return (
    <View style={styles.description}>
      <KitText textStyle="body" color="mistBlue05" numberOfLines={2}>
        {currentFrame.name}
      </KitText>
      {!!modelName && (
        <KitText textStyle="footnote" color="grey03" numberOfLines={1} adjustsFontSizeToFit>
          {modelName}
        </KitText>
      )}
      {!!currentFrame.location && (
        <KitText textStyle="footnote" color="mistBlue05" numberOfLines={1}>
          {currentFrame.location}
        </KitText>
      )}
    </View>
  );
});

/** One frame in a list: its picture, name, model and place. */
export const FrameInfo = memo(function FrameInfo({ id }: { id: number }) {
  // An id that the store does not hold gives a row with blank texts instead of an error.
  const frame = useSelector((state: RootState) => selectFrame(state)[id] ?? noFrame);
  const frameSpecs = useSelector(selectFrameSpecs);
  const photo = modelPhotoOf(frame, frameSpecs);
  // The picture box keeps its 80 by 67.5 without a photo, so the texts of all rows start at the
  // same place.
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        {photo && <Image source={{ uri: photo }} width={80} height={67.5} resizeMode="contain" />}
      </View>
      <FrameDescription currentFrame={frame} frameSpecs={frameSpecs} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  picture: { width: 80, height: 67.5, marginHorizontal: 12, marginVertical: 10 },
  description: { flex: 1, paddingRight: 12 },
});
