/*
 * Shows a frame that has been taken from the user, under a white veil, with a button to drop it
 * from their list. A press dispatches the removal with two callbacks, and both outcomes end in a
 * reload of the frames. Only the end of that reload uncovers the button, so the busy state spans
 * the request and the reload together.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BusyCover } from '@/components/buttons/BusyCover';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import * as types from '@/core/actionTypes';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { useLoadFrames } from '@/state/frames/useLoadFrames';
import { useToast } from '@/state/notifications/toastHooks';
import { selectCurrentFrame } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { Bezel } from '../shared/Bezel';
import { PlaceholderScreen } from '../shared/PlaceholderScreen';

/**
 * Rendered with the frame's id as its key, so moving to another removed frame starts with a fresh,
 * uncovered button.
 */
function RemoveUnsharedFrameButton({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const loadFrames = useLoadFrames();
  const toast = useToast();
  const [isBusy, setIsBusy] = useState(false);
  function leave() {
    const reload = () => void loadFrames(() => setIsBusy(false));
    // A refusal is told in a toast and still reloads, because the reload is what clears the busy
    // state; without it the button would stay disabled.
    const reject = (error: unknown) => {
      toast.fail(error);
      reload();
    };
    setIsBusy(true);
    dispatch({ type: types.REMOVE_UNSHARED_FRAME, payload: { id, resolve: reload, reject } });
  }
  return (
    <View style={styles.leave}>
      <SecondaryButton tl="sharedFrame.leave" color={color.red} disabled={isBusy} onPress={leave} />
      {isBusy && <BusyCover hasSpinner />}
    </View>
  );
}

/** A frame that is no longer shared with the user; it stays in their list until they leave it. */
export const UnsharedFrame = memo(function UnsharedFrame() {
  const frame = useSelector(selectCurrentFrame);
  // Renders nothing while there is no current frame or its id is 0, so the button is given a real
  // id.
  if (!frame?.id) return null;
  return (
    <>
      <LegacyTText
        tl="sharedFrame.thisFrameHasBeenRemoved"
        textStyle="title3"
        color="black"
        textAlign="center"
        style={styles.title}
      />
      <View>
        <Bezel model={frame.model} color={frame.color}>
          <PlaceholderScreen />
        </Bezel>
        <View style={styles.veil} />
      </View>
      <RemoveUnsharedFrameButton key={frame.id} id={frame.id} />
    </>
  );
});

const styles = StyleSheet.create({
  title: { marginHorizontal: 24, marginBottom: 32 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: transparentize(color.white, 60) },
  leave: { width: '65%', marginTop: 56 },
});
