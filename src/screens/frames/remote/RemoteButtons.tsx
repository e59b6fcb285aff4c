/*
 * Draws the direction pad with its round keys and turns presses into frame commands. A press
 * passes through `useWhenConnected`, which either runs the command from `useRemote` or gives the
 * offline signal, and some keys are logged as well. The power key also tells the parent, so that
 * it can close the sheet. The geometry at the end places the arrows and the centre key over the
 * pad's picture.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RemoteArrow, RemotePad } from '@/assets/pictures/remotePictures';
import { FRAME_COMMAND_ACTION } from '@/core/frames/frameConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { analytics } from '@/platform/analytics';
import { haptics } from '@/platform/haptics';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useRunLater } from '@/state/useRunLater';
import { type RemoteKey, useRemote } from './useRemote';

const { UP, DOWN, LEFT, RIGHT, OK, BACK, REMOTE_FRAME_SETTINGS, SLIDESHOW } = FRAME_COMMAND_ACTION;

const OFFLINE_NOTICE_MS = 1000;

/**
 * Each command value also serves as React key, as part of the label's text key and as the name of
 * the style that positions the arrow, so `styles` needs an entry for each direction.
 */
const arrows = [
  [UP, 'RemoteArrowUp'],
  [LEFT, 'RemoteArrowLeft'],
  [RIGHT, 'RemoteArrowRight'],
  [DOWN, 'RemoteArrowDown'],
] as const;

/**
 * Arrow keys have no entry, and `press` therefore logs nothing for them.
 */
const loggedAs: Partial<Record<RemoteKey, string>> = {
  [SLIDESHOW]: 'remote_playlist_button',
  [OK]: 'remote_play_button',
  [BACK]: 'remote_back_button',
  [REMOTE_FRAME_SETTINGS]: 'remote_setting_button',
};

/** Offline each press is felt, and the reason is told once, after the last of them. */
function useWhenConnected() {
  const isConnected = useSelector(selectIsConnected);
  const runLater = useRunLater();
  const toast = useToast();
  const notice = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The returned function judges by the connection of the render it was made in.
  return (send: () => void) => {
    if (isConnected) return send();
    haptics.trigger('notificationError');
    // Each offline press cancels the notice still waiting and starts the delay anew. Taps at 0,
    // 300 and 600 ms leave a single notice, due at 1600 ms.
    clearTimeout(notice.current);
    notice.current = runLater(toast.offline, OFFLINE_NOTICE_MS);
  };
}

interface RoundKeyProps {
  name: RemoteKey | 'power';
  icon: GlyphName;
  testID: string;
  onPress: () => void;
}

/**
 * OK is the large key in the middle of the pad, with a 34-point icon; the others take the corner
 * style and a 24-point icon. Only power is red.
 */
function RoundKey({ name, icon, testID, onPress }: RoundKeyProps) {
  const t = useTranslate();
  return (
    <KitButton
      type="circle"
      color="white"
      shadow="short"
      testID={testID}
      accessibilityLabel={t(`frames.remoteKey.${name}`)}
      onPress={onPress}
      style={name === OK ? styles.centre : styles.corner}
    >
      <LumoraIcon name={icon} size={name === OK ? 34 : 24} color={name === 'power' ? 'red' : 'mistBlue04'} />
    </KitButton>
  );
}

/** The direction pad of a frame without a touch screen. Its keys have no throttle: every tap is a step. */
export function RemoteButtons({ onPressOff }: { onPressOff: () => void }) {
  const t = useTranslate();
  const { sendKey, warnIfOutdated, switchOff } = useRemote();
  const whenConnected = useWhenConnected();

  function press(key: RemoteKey) {
    whenConnected(() => sendKey(key));
    // Logging stands outside `whenConnected`, so a press made offline is counted too.
    const action = loggedAs[key];
    if (action) analytics.logAction(action);
  }
  // The warning comes first, while the sheet is still open. `onPressOff` runs with or without a
  // connection.
  function pressPower() {
    warnIfOutdated();
    whenConnected(switchOff);
    onPressOff();
  }
  // Builds the name and handler of a round key together, so that its label and its command can't
  // drift apart.
  const key = (name: RemoteKey) => ({ name, onPress: () => press(name) });
  return (
    <View style={styles.block}>
      <View style={styles.corners}>
        <RoundKey name="power" icon="power" testID="Power" onPress={pressPower} />
        <RoundKey {...key(SLIDESHOW)} icon="photos-slideshow" testID="PhotosSlideshow" />
      </View>
      <View style={styles.pad}>
        <RemotePad />
        {arrows.map(([direction, testID]) => (
          <KitButton
            key={direction}
            type="square"
            color="transparent"
            activeOpacity={0.4}
            testID={testID}
            accessibilityLabel={t(`frames.remoteKey.${direction}`)}
            onPress={() => press(direction)}
            style={[styles.arrow, styles[direction]]}
          >
            <View>
              <RemoteArrow direction={direction} />
            </View>
          </KitButton>
        ))}
        <RoundKey {...key(OK)} icon="video-play-or-pause" testID="VideoPlayOrPause" />
      </View>
      <View style={styles.corners}>
        <RoundKey {...key(BACK)} icon="revert" testID="Revert" />
        <RoundKey {...key(REMOTE_FRAME_SETTINGS)} icon="gear" testID="FrameSettings" />
      </View>
    </View>
  );
}

/**
 * The area the arrows and the centre key are positioned in; the offsets below are derived from it.
 */
const PAD = { width: 226, height: 225 };
const CENTRE = 84;
const ARROW = 68;
/**
 * Offsets that centre an arrow on a side of the pad: (226 - 68) / 2 = 79 from the left and (225 -
 * 68) / 2 = 78.5 from the top. The left and right arrows sit one point higher, at 77.5.
 */
const across = (PAD.width - ARROW) / 2;
const along = (PAD.height - ARROW) / 2;

/**
 * The pad's negative margin pulls both corner rows 12 points over it, and its `zIndex` keeps the
 * pad on top where they overlap. The centre key lands at left 71 and top 70.5, and its radius of
 * 42 makes it a circle.
 */
const styles = StyleSheet.create({
  block: { marginVertical: 32 },
  corners: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  // The shadow falls downwards only; the line keeps a white key apart from the white sheet.
  corner: { borderColor: color.grey100 },
  pad: { ...PAD, alignSelf: 'center', marginVertical: -12, zIndex: 1 },
  centre: {
    position: 'absolute',
    left: (PAD.width - CENTRE) / 2,
    top: (PAD.height - CENTRE) / 2,
    width: CENTRE,
    height: CENTRE,
    borderRadius: CENTRE / 2,
  },
  arrow: { position: 'absolute', width: ARROW, height: ARROW, borderWidth: 0 },
  up: { top: 0, left: across },
  down: { bottom: 2, left: across },
  left: { left: 0, top: along - 1 },
  right: { right: 0, top: along - 1 },
});
