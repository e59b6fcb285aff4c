/*
 * Puts the remote control's keys and the volume slider into an action sheet. The kind of the
 * current frame picks the layout: a touch frame has the slider above a row of keys, another frame
 * has it under the direction pad. Both layouts get `close`, which their power key calls after the
 * switch-off.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { selectIsCurrentFrameTouchFrame } from '@/state/selectors';
import { useFrameAtOpening } from '../shared/useFrameAtOpening';
import { RemoteButtons } from './RemoteButtons';
import { TouchRemoteButtons } from './TouchRemoteButtons';
import { Volume } from './Volume';

/** The remote control of the current frame, in a sheet over the tab. */
export function FrameRemote() {
  const close = useCloseScreen();
  const largeText = useLargeText();
  const hasFrame = useFrameAtOpening();
  const isTouchFrame = useSelector(selectIsCurrentFrameTouchFrame);

  // The effect returns only a cleanup, so closing is logged on unmount, whichever way the sheet
  // goes.
  useEffect(() => () => void analytics.logAction('close_remote'), []);

  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!hasFrame) return null;
  const keys = isTouchFrame ? (
    <View style={styles.content}>
      <Volume style={styles.volumeAboveKeys} />
      <TouchRemoteButtons onPressOff={close} />
    </View>
  ) : (
    <View style={styles.content}>
      <RemoteButtons onPressOff={close} />
      <LegacyTText
        tl="common.volume"
        textStyle={largeText ? 'title2' : 'title3'}
        color="black"
        style={styles.label}
      />
      <Volume style={styles.volumeUnderPad} />
    </View>
  );
  return <ActionSheet titleTl="common.remote" contentComponent={keys} />;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  label: { marginHorizontal: 8 },
  volumeAboveKeys: { margin: 22 },
  volumeUnderPad: { margin: 8 },
});
