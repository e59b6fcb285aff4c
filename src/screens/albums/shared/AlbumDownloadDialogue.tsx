/*
 * Leads through the order of an album download in one dialogue: the question, the wait while the
 * request is sent, and the notice with the user's email address. The parent opens it by passing a
 * new `download` record, and `step` decides what is shown. A refused request returns to the
 * question, so that it can be confirmed again.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useNewHeading } from '@/components/useFrontAnnouncement';
import { DOWNLOAD_ALBUM } from '@/core/actionTypes';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { selectUserEmail } from '@/state/selectors';
import { useAlbumRequest } from './useAlbumRequest';

/**
 * The identity of the record matters, not only its content: a fresh copy with the same `albumId`
 * opens the dialogue again.
 */
export interface AlbumDownload {
  type: typeof DOWNLOAD_ALBUM;
  albumId: number;
}

interface AlbumDownloadDialogueProps {
  download: AlbumDownload;
  onCancel: () => void;
}

/**
 * Finds the address in the finished translation, so each language may place it where it likes. If
 * 9 characters are found at position 20, the parts are 0 to 20, 20 to 29 and the rest from 29.
 * Without an address, or when it is not in the text, the sentence stays plain.
 */
function formatText(t: Translate, email = '') {
  const text = t('albums.downloadPreparing', { email });
  const start = email ? text.indexOf(email) : -1;
  if (start < 0) return text;
  return (
    <>
      {text.slice(0, start)}
      <Text style={styles.address}>{email}</Text>
      {text.slice(start + email.length)}
    </>
  );
}

/** Asks, and once the service has taken the order says where the link will go. Each new `download` opens it. */
export function AlbumDownloadDialogue({ download, onCancel }: AlbumDownloadDialogueProps) {
  const t = useTranslate();
  const send = useAlbumRequest();
  const email = useSelector(selectUserEmail);
  const dialogue = useRef<ModalHandle>(null);
  const [step, setStep] = useState<'asking' | 'sending' | 'preparing'>('asking');
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record opens the dialogue
  useEffect(() => {
    // The component stays mounted after closing, so `step` may still be at the notice of an
    // earlier order.
    setStep('asking');
    dialogue.current?.open();
  }, [download]);
  const close = () => dialogue.current?.close();
  const title = t(step === 'preparing' ? 'albums.prepareDownload' : 'albums.downloadAlbum');
  useNewHeading(title);

  // Reports a cancellation to the parent, unlike the OK of the last step, which uses `close` alone
  // because the order has gone through.
  function cancel() {
    close();
    onCancel();
  }

  function onDownloadConfirm() {
    setStep('sending');
    send({ type: DOWNLOAD_ALBUM, payload: { albumId: download.albumId } }).then(
      () => setStep('preparing'),
      () => setStep('asking'),
    );
  }

  // Both branches return a `Dialogue` in the same place, so React keeps the one instance. It stays
  // open as the step changes, and the ref stays valid.
  if (step === 'preparing') {
    return (
      <Dialogue ref={dialogue} withClose={false} onRequestClose={close}>
        <Dialogue.Title>{title}</Dialogue.Title>
        <Dialogue.Description style={styles.notice}>{formatText(t, email)}</Dialogue.Description>
        <Dialogue.Action color="blue" onPress={close}>
          {t('common.ok')}
        </Dialogue.Action>
      </Dialogue>
    );
  }
  return (
    <Dialogue
      ref={dialogue}
      withClose={false}
      loading={step === 'sending'}
      text={t('common.loading')}
      onRequestClose={cancel}
    >
      <Dialogue.Title style={textStyles.headlineBold}>{title}</Dialogue.Title>
      <Dialogue.Description>{t('albums.downloadConfirmText')}</Dialogue.Description>
      <Dialogue.Action onPress={cancel}>{t('common.cancel')}</Dialogue.Action>
      <Dialogue.Action color="blue" onPress={onDownloadConfirm}>
        {t('common.confirm')}
      </Dialogue.Action>
    </Dialogue>
  );
}

const styles = StyleSheet.create({
  notice: { paddingTop: 30, fontSize: 16, lineHeight: 22 },
  address: { color: color.blue },
});
