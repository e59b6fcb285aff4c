/*
 * Draws one row of the frames list from nothing but an id, and makes that entry the current one
 * when pressed. The row's texts, colours and kind come from frameRowOf, which searches the store
 * for the id, so the list need not know whether it passes a frame, an invitation or a gift. A
 * second selector tells whether the row is the current entry, which sets both the check mark and
 * the spoken state. The press leaves through close and two dispatches; no local state is kept.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { GiftThumbPicture } from '@/assets/pictures/framePictures';
import { RedDot } from '@/components/avatar/RedDot';
import { ActionButton } from '@/components/buttons/ActionButton';
import { Image } from '@/components/image/Image';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { chosenButton } from '@/kit/spoken/chosenButton';
import { KitText } from '@/kit/text/KitText';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrameId } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { type FrameRow, frameRowOf } from './frameRow';

/**
 * The size is 4:3 and is shared by the picture's box, the photo and the gift thumb; the red dot
 * takes its height from it too, so a change here moves them all together.
 */
const picture = { width: 90, height: 67.5 };

const GiftThumb = () => (
  <View style={styles.gift}>
    <GiftThumbPicture />
  </View>
);

/**
 * The order of the children is the order of the layers: the veil has to follow the photo to lie
 * over it, and the check mark comes last to stay on top. Gift rows carry no photo, so the thumb
 * stands alone.
 */
function RowPicture({ kind, photo, isCurrent }: Pick<FrameRow, 'kind' | 'photo'> & { isCurrent: boolean }) {
  return (
    <View style={picture}>
      {kind === 'gift' && <GiftThumb />}
      {!!photo && <Image source={{ uri: photo }} {...picture} resizeMode="contain" />}
      {kind === 'removed' && <View style={styles.veil} />}
      {kind === 'invitation' && <RedDot position="left" style={styles.dot} />}
      {isCurrent && (
        <View testID="CheckboxCircleOn" style={styles.mark}>
          <LumoraIcon name="checkbox-circle-on" size={25} color="blue" />
        </View>
      )}
    </View>
  );
}

/** One entry of the frames list; a press makes it the one that the tab shows. */
export const FrameItem = memo(function FrameItem({ item: id }: { item: number | string }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // frameRowOf builds a new object on each run, so the fields are compared one by one; with the
  // default comparison any change of the store would render the row again.
  const row = useSelector((state: RootState) => frameRowOf(t, state, id), shallowEqual);
  // Ids may be numbers or strings, so both sides are turned into text: 7 and "7" count as the same
  // entry.
  const isCurrent = useSelector((state: RootState) => String(selectCurrentFrameId(state)) === String(id));

  // Nothing here depends on whether the row is already the current one: pressing it again runs the
  // same steps.
  function choose() {
    close();
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id } });
    dispatch({
      type: types.UPDATE_LAST_ACCESSED_FRAME,
      payload: { frameId: id, lastAccessedFrameProp: 'last_accessed_frame' },
    });
    analytics.logAction('set_current_frame');
  }
  return (
    <ActionButton
      testID="frameRow"
      {...chosenButton(isCurrent, 'aria-current')}
      checkConnection
      throttleTime={300}
      onPress={choose}
      style={styles.row}
    >
      <RowPicture kind={row.kind} photo={row.photo} isCurrent={isCurrent} />
      <View style={styles.texts}>
        <KitText textStyle="subhead" color="black" numberOfLines={2} style={styles.name}>
          {row.title}
        </KitText>
        {!!row.description && (
          <KitText
            textStyle="footnote"
            color={row.descriptionColor}
            numberOfLines={row.descriptionLines ?? 1}
          >
            {row.description}
          </KitText>
        )}
        {!!row.owner && (
          <KitText textStyle="footnote" color="mistBlue04" numberOfLines={1}>
            {row.owner}
          </KitText>
        )}
      </View>
    </ActionButton>
  );
});

/**
 * The dot's negative left moves it into the row's left padding of 28, and its top works out as
 * 67.5 / 2 - 5 = 28.75, near the middle of the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20, paddingLeft: 28, paddingVertical: 14 },
  gift: { ...picture, overflow: 'hidden', borderRadius: 4, borderWidth: 1, borderColor: color.grayLightest },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: transparentize(color.white, 40) },
  dot: { left: -19, top: picture.height / 2 - 5 },
  mark: { position: 'absolute', top: -8, right: -10, borderRadius: 13, backgroundColor: color.white },
  texts: { flex: 1, gap: 2 },
  name: { fontFamily: FONT_FAMILY_BODY_BOLD },
});
