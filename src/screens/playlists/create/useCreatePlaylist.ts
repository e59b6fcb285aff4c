/*
 * Supplies the three handlers of a name form: submit, success and failure. `asked` carries the
 * album from the submission to its outcome, and `isOpen` tells whether the form is still mounted
 * by then. With both, a late response goes to the store-level helpers instead of to callbacks of a
 * screen that is gone.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import type { NewAlbum } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { fillUnseen, leaveAlbum } from '@/state/playlists/fillAlbum';
import { selectIsNameTaken } from '@/state/playlists/lostAlbum';
import type { RootState } from '@/state/rootState';

interface CreateOptions {
  onCreated: (playlistId: number) => void;
  /** Tells the user in place of a toast. */
  onNameTaken?: () => void;
  /** What the album gets although the screens have gone meanwhile. */
  content?: Omit<NewAlbum, 'name'> | undefined;
}

/** The submission of a form that asks for an album's name, and what is said when it fails. */
export function useCreatePlaylist({ onCreated, onNameTaken, content }: CreateOptions) {
  const store = useStore<RootState, Action>();
  const { dispatch, getState } = store;
  const toast = useToast();
  // A ref, because handlers that outlive the screen must see the current value and not that of
  // their render.
  const isOpen = useRef(true);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );
  const asked = useRef<NewAlbum>(undefined);
  return {
    onSubmit({ name }: { name?: unknown }) {
      const wanted = String(name);
      if (selectIsNameTaken(getState(), wanted)) {
        onNameTaken?.();
        // Throwing undefined still stops the submission, but leaves `onSubmitFail` no error to
        // show, as `onNameTaken` has already told the user.
        throw onNameTaken ? undefined : new Error(i18n.t('playlists.playlistNamesExists'));
      }
      // Without `content` this stays undefined, and success then leads to `onCreated` even after
      // the form has closed.
      asked.current = content && { name: wanted, ...content };
      if (asked.current) dispatch({ type: types.KEEP_NEW_ALBUM, payload: asked.current });
      const payload = { name: wanted };
      return dispatchPromise({ type: types.CREATE_PLAYLIST, payload }, dispatch);
    },
    onSubmitSuccess(response: unknown) {
      const { id } = (response as { playlist: Playlist }).playlist;
      if (asked.current && !isOpen.current) fillUnseen(store, id, asked.current);
      else onCreated(id);
    },
    onSubmitFail(_errors: unknown, _dispatch: unknown, error?: unknown) {
      if (asked.current && !isOpen.current) return leaveAlbum(store, asked.current, error);
      // The form is still open and can be sent again, so the album put aside for this attempt is
      // dropped.
      if (asked.current) dispatch({ type: types.KEEP_NEW_ALBUM, payload: undefined });
      if (error) toast.fail(error);
    },
  };
}
