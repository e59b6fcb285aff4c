/*
 * Shows the kit's dialogues, loading window and swipeable window, along with its headers, loaders
 * and notification bar. The dialogues and the swipeable window are mounted all the time and opened
 * through refs, while the loading window follows a state flag. Removing and waiting are imitated
 * with timers, so no frame is deleted and no work is done.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { LabelHeader } from '@/components/headers/LabelHeader';
import { NText } from '@/components/text/NText';
import { ToasterService } from '@/core/toasterService';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { SelectionDialogue } from '@/kit/dialogue/SelectionDialogue';
import { KitAvatar } from '@/kit/display/KitAvatar';
import { Loading } from '@/kit/display/Loading';
import { NotificationBar } from '@/kit/display/NotificationBar';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { LoadingModal } from '@/kit/modals/LoadingModal';
import { SwipeableModal } from '@/kit/modals/SwipeableModal';
import { KitHeader } from '@/kit/screenFrame/KitHeader';
import { color } from '@/kit/theme/colorPalette';

/**
 * Shared by both headers. The second spreads it and adds headerTransparent, so the two differ in
 * that option and in the scene's index. The icon needs as const, since it would otherwise widen to
 * string.
 */
const options = {
  title: 'A header with a long title',
  subtitle: '12 photos',
  leftButtons: [{ icon: 'close' as const, accessibilityLabel: 'Close' }],
  rightButtons: [{ text: 'Done', bold: true }],
};

/** The kit's windows, which their screens keep mounted, and its bars. */
export function ModalSamples() {
  // Each window has its own handle, because opening and closing are calls on the window and not
  // state kept here. A handle is null until its window is mounted, hence the optional chaining at
  // each use.
  const dialogue = useRef<ModalHandle>(null);
  const selection = useRef<ModalHandle>(null);
  const box = useRef<ModalHandle>(null);
  // Drives the loading window directly through its visible property, without a handle.
  const [isBusy, setIsBusy] = useState(false);
  // Puts the dialogue in its loading state, with its text, while it stays open.
  const [isRemoving, setIsRemoving] = useState(false);
  // Serves both the dialogue's own close request and the end of the imitated removal.
  const close = () => dialogue.current?.close();
  // Shows the loading state for 1.5 seconds and then closes the dialogue. The flag has to be reset
  // as well, because the dialogue stays mounted after closing and would otherwise still be loading
  // when opened again.
  const remove = () => {
    setIsRemoving(true);
    setTimeout(() => {
      setIsRemoving(false);
      close();
    }, 1500);
  };
  // The loading window offers no button here, so this timer is what takes it away, after 1.5
  // seconds.
  const wait = () => {
    setIsBusy(true);
    setTimeout(() => setIsBusy(false), 1500);
  };
  // The toast action leaves the dialogue open, so the toast can be seen together with it. Both
  // actions of the selection dialogue simply close it. The swipeable window gets no closing
  // button, only its text asking for a swipe.
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <ButtonCTA size="small" text="Dialogue" onPress={() => dialogue.current?.open()} />
        <ButtonCTA size="small" text="Selection dialogue" onPress={() => selection.current?.open()} />
        <ButtonCTA size="small" text="Busy" onPress={wait} />
        <ButtonCTA size="small" text="Box to swipe away" onPress={() => box.current?.open()} />
      </View>
      <View style={styles.row}>
        <Loading withText />
        <Loading progress={0.4} />
        <KitAvatar firstName="Hanna" lastName="Berg" />
      </View>
      <KitHeader navigation={{ goBack: () => undefined }} scene={{ descriptor: { options } }} />
      <View style={styles.picture}>
        <KitHeader
          navigation={{ goBack: () => undefined }}
          scene={{ index: 1, descriptor: { options: { ...options, headerTransparent: true } } }}
        />
      </View>
      <LabelHeader backButtonEnabled left="Back" center="Labels" right="Save" />
      <View style={styles.strip}>
        <NotificationBar bgColor="yellow" borderColor="yellow" isAnimating uploadProgress={0.3}>
          <NotificationBar.Icon name="cloud-offline" color="white" size={20} />
          <NotificationBar.Text color="white">No internet connection</NotificationBar.Text>
        </NotificationBar>
      </View>

      <Dialogue ref={dialogue} onRequestClose={close} loading={isRemoving} text="Removing...">
        <Dialogue.Title>Remove this frame?</Dialogue.Title>
        <Dialogue.Description>It will no longer show your photos.</Dialogue.Description>
        <Dialogue.Action onPress={() => ToasterService.toast({ text: 'A toast over the window' })}>
          Toast
        </Dialogue.Action>
        <Dialogue.Action color="red" onPress={remove}>
          Remove
        </Dialogue.Action>
      </Dialogue>
      <SelectionDialogue ref={selection} onRequestClose={() => selection.current?.close()}>
        <SelectionDialogue.Icon name="frame" />
        <SelectionDialogue.Description align="left">
          Which photos should this frame show from now on?
        </SelectionDialogue.Description>
        <SelectionDialogue.Additional>
          <NText text="Anything the caller wants to show." />
        </SelectionDialogue.Additional>
        <SelectionDialogue.Action onPress={() => selection.current?.close()}>
          All photos
        </SelectionDialogue.Action>
        <SelectionDialogue.Action onPress={() => selection.current?.close()}>Choose</SelectionDialogue.Action>
      </SelectionDialogue>
      <LoadingModal visible={isBusy} />
      <SwipeableModal label="Swipeable window" ref={box}>
        <View style={styles.box}>
          <NText text="Swipe me down" align="center" />
        </View>
      </SwipeableModal>
    </View>
  );
}

/**
 * The picture gives the transparent header a coloured ground to show through. The strip reserves a
 * height of 110 for the notification bar.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' },
  picture: { height: 90, backgroundColor: color.teal400 },
  strip: { height: 110 },
  box: { padding: 60, backgroundColor: color.white },
});
