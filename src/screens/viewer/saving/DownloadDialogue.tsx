import { type Ref, useImperativeHandle } from 'react';
import { useSelector } from 'react-redux';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { Spinner } from '@/kit/display/Spinner';
import { everyOrientation } from '@/kit/modals/everyOrientation';
import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { type FileToSave, fileToSave, type SavableItem } from '@/screens/viewer/shared/fileToSave';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useSaving } from './useSaving';

export interface DownloadDialogueHandle {
  /** Saves the current item, once the phone's photos may be reached. */
  downloadContent: () => void;
  /** Saves a file that the caller has chosen itself. */
  downloadMedia: (file: FileToSave) => void;
}

interface DownloadDialogueProps {
  currentContent?: SavableItem | undefined;
  /** The download has started. */
  onDownloadSuccess?: () => void;
  ref: Ref<DownloadDialogueHandle>;
}

/** "Downloading..." with Cancel, for as long as an item is on its way into the phone's photo library. */
export function DownloadDialogue({ currentContent = {}, onDownloadSuccess, ref }: DownloadDialogueProps) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const toast = useToast();
  const isConnected = useSelector(selectIsConnected);
  const { dialogue, save, cancel } = useSaving(onDownloadSuccess);

  useImperativeHandle(ref, () => {
    const whenOnline = (task: () => void) => (isConnected ? task() : toast.offline());
    return {
      downloadContent: () =>
        whenOnline(() => withPhotoAccess(() => save(fileToSave(currentContent)), navigation, 'download')),
      downloadMedia: file => whenOnline(() => save(file)),
    };
  });

  return (
    <Dialogue
      ref={dialogue}
      withClose={false}
      onRequestClose={cancel}
      supportedOrientations={everyOrientation}
    >
      <Dialogue.Title>{t('contents.downloading')}</Dialogue.Title>
      <Dialogue.Additional>
        <Spinner />
      </Dialogue.Additional>
      <Dialogue.Action color="blue" testID="Cancel" onPress={cancel}>
        {t('common.cancel')}
      </Dialogue.Action>
    </Dialogue>
  );
}
