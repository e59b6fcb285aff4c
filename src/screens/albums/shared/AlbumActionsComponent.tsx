import { type Ref, useImperativeHandle, useState } from 'react';
import type { ConfirmedRequest } from '@/components/dialogs/confirmAndRun';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import { type AlbumDownload, AlbumDownloadDialogue } from './AlbumDownloadDialogue';
import { type AlbumEdit, AlbumForm } from './AlbumForm';
import { type AlbumDeletion, albumQuestion } from './albumQuestions';

type AlbumAction = AlbumDeletion | AlbumEdit | AlbumDownload;
type Outcome = Pick<ConfirmedRequest, 'onSuccess' | 'onError' | 'origin' | 'destination'>;

export interface AlbumActionsHandle {
  /** Asks, sends and words a refusal. The question of a deletion has closed when the caller hears the outcome. */
  doAction: (action: AlbumAction, outcome?: Outcome) => void;
}

interface AlbumActionsProps {
  ref: Ref<AlbumActionsHandle>;
  /** The names of its forms begin with this. */
  route: string;
}

// The reports know the download by this spelling.
const openingEvents: Record<AlbumAction['type'], string> = {
  [types.DELETE_ALBUM]: 'open_album_delete',
  [types.DELETE_ALBUM_CONTENT]: 'open_album_delete_content',
  [types.UPDATE_CONTENT_CAPTION]: 'open_album_edit_caption',
  [types.DOWNLOAD_ALBUM]: 'open_album_donwload',
  [types.RENAME_ALBUM]: 'open_album_rename',
  [types.CREATE_ALBUM]: 'open_album_rename',
};

/** The reports count an action once more when it is cancelled or refused, and when its form has been sent. */
const logged =
  ({ type }: AlbumAction, then?: () => void) =>
  () => {
    analytics.logAction(openingEvents[type]);
    then?.();
  };

/** Carries out what a screen wants done with a cloud album; it renders nothing until then. */
export function AlbumActionsComponent({ ref, route }: AlbumActionsProps) {
  const confirm = useConfirmedRequest();
  const [pending, setPending] = useState<Outcome & { action: AlbumEdit | AlbumDownload }>();
  useImperativeHandle(ref, () => ({
    doAction(action, outcome) {
      analytics.logAction(openingEvents[action.type]);
      if (action.type === types.DELETE_ALBUM || action.type === types.DELETE_ALBUM_CONTENT) {
        confirm({ ...albumQuestion(action), ...outcome, onError: logged(action, outcome?.onError) });
      } else {
        setPending({ ...outcome, action: { ...action } });
      }
    },
  }));

  if (!pending) return null;
  const { action, onSuccess, onError } = pending;
  if (action.type === types.DOWNLOAD_ALBUM)
    return <AlbumDownloadDialogue download={action} onCancel={logged(action)} />;
  return (
    <AlbumForm
      route={route}
      edit={action}
      onSuccess={logged(action, onSuccess)}
      onError={logged(action, onError)}
      onCancel={logged(action)}
    />
  );
}
