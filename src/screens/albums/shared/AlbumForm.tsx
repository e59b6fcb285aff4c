import { useEffect, useRef } from 'react';
import { TextInput2 } from '@/components/forms/formFieldBindings';
import { CREATE_ALBUM, RENAME_ALBUM, UPDATE_CONTENT_CAPTION } from '@/core/actionTypes';
import { NAME_ALBUM_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { analytics } from '@/platform/analytics';
import { ModalForm, type ModalFormHandle } from '@/screens/playlists/shared/ModalForm';
import { ModalNameForm } from '@/screens/playlists/shared/ModalNameForm';
import { useAlbumRequest } from './useAlbumRequest';

export type AlbumEdit =
  | { type: typeof CREATE_ALBUM; name?: string }
  | { type: typeof RENAME_ALBUM; albumId: number; name: string }
  | { type: typeof UPDATE_CONTENT_CAPTION; albumId: number; itemId: number; caption?: string };

interface AlbumFormProps {
  route: string;
  /** Each new record opens the form. */
  edit: AlbumEdit;
  onSuccess: () => void;
  onError: () => void;
  onCancel: () => void;
}

const LONGEST_CAPTION = 160;

/** Asks for the name of an album or the caption of a picture. A refused text stays, to be mended or sent again. */
export function AlbumForm({ route, edit, onSuccess, onError, onCancel }: AlbumFormProps) {
  const t = useTranslate();
  const send = useAlbumRequest();
  const modal = useRef<ModalFormHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record opens the form
  useEffect(() => modal.current?.open(), [edit]);
  const common = {
    ref: modal,
    enableReinitialize: true,
    onCancel() {
      // Or a link would ask whether what was typed may go.
      modal.current?.close(modal.current.reset);
      onCancel();
    },
    onSubmitFail: onError,
    onSubmitSuccess() {
      modal.current?.close();
      onSuccess();
    },
  };

  if (edit.type === UPDATE_CONTENT_CAPTION) {
    const { type, albumId, itemId } = edit;
    return (
      <ModalForm
        {...common}
        form={`${route}UpdateCaption`}
        initialValues={{ caption: edit.caption }}
        submitText={t('common.ok')}
        onSubmit={({ caption = '' }) =>
          send({ type, payload: { albumId, itemId, caption: String(caption) } })
        }
      >
        <Dialogue.Title>{t('contents.editCaption')}</Dialogue.Title>
        <Dialogue.Additional>
          <TextInput2
            name="caption"
            testID="Caption"
            placeholder={t('contents.caption')}
            maxLength={LONGEST_CAPTION}
            multiline
            autoFocus
          />
        </Dialogue.Additional>
      </ModalForm>
    );
  }
  return (
    <ModalNameForm
      {...common}
      form={`${route}NameForm`}
      formTitle={t(edit.type === CREATE_ALBUM ? 'albums.addNewAlbum' : 'albums.renameAlbum')}
      placeholder={t('albums.albumName')}
      initialValues={{ name: edit.name }}
      onSubmit={async values => {
        const name = String(values.name);
        await send(
          edit.type === CREATE_ALBUM
            ? { type: CREATE_ALBUM, payload: { name } }
            : { type: RENAME_ALBUM, payload: { albumId: edit.albumId, name } },
        );
        analytics.logEvent(NAME_ALBUM_ANALYTICS);
      }}
    />
  );
}
