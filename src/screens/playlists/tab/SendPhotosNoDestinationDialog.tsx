/*
 * Shows a dialog with one row for each way out: pair a frame, add a friend, or cancel. Its ref
 * lives at module level instead of inside the component, so code that doesn't render the dialog
 * can open it through the exported getter. Mounting the component fills that ref, and a press on a
 * row closes the dialog and then runs the row's navigation.
 */
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { frontNavigation } from '@/navigation/navigation';

/**
 * Null until the component is mounted, so callers must allow for a missing handle.
 */
const reference = createRef<ModalHandle>();

/** The sheet that finds nowhere to send photos has closed by then, so the tab holds the dialog for it. */
export const sendPhotosNoDestinationDialog = { getReference: () => reference.current };

const close = () => reference.current?.close();

/**
 * The text key doubles as the React key and must stay unique. A row without a second item just
 * closes the dialog, as Cancel does.
 */
const options: [TextKey, (() => void)?][] = [
  ['frames.addFrame', () => frontNavigation.returnTo('FramePairing')],
  [
    'friends.addFriend',
    () => frontNavigation.push('AddFriend', { onAddFriendFinish: () => frontNavigation.returnTo('Friends') }),
  ],
  ['common.cancel'],
];

export function SendPhotosNoDestinationDialog() {
  const t = useTranslate();
  return (
    <Dialogue ref={reference} withClose={false} onRequestClose={close} contentStyle={styles.content}>
      <Dialogue.Title style={styles.text}>{t('common.sendPhotos')}</Dialogue.Title>
      <Dialogue.Description style={styles.text}>
        {t('common.inOrderToSendPhotosYouNeedToPairAFrameOrAddAFriendFirst')}
      </Dialogue.Description>
      <Dialogue.Additional>
        {options.map(([tl, open]) => (
          <GuardedButton
            key={tl}
            id="sendPhotosNoDestination"
            onPress={() => {
              // Closing comes first, so the dialog is told to go before another screen is asked
              // for.
              close();
              open?.();
            }}
            style={styles.option}
          >
            <KitText textStyle="title3" color="textBlue" textAlign="center">
              {t(tl)}
            </KitText>
          </GuardedButton>
        ))}
      </Dialogue.Additional>
    </Dialogue>
  );
}

const styles = StyleSheet.create({
  // The rows reach the edges of the card.
  content: { paddingHorizontal: 0, marginBottom: -20 },
  text: { paddingHorizontal: 20 },
  option: { paddingVertical: 15, borderTopWidth: 1, borderTopColor: color.mistBlue03 },
});
