import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import i18n from '@/i18n/i18n';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsNameTaken } from '@/state/playlists/lostAlbum';
import type { RootState } from '@/state/rootState';

interface CreateOptions {
  onCreated: (playlistId: number) => void;
  /** Tells the user in place of a toast. */
  onNameTaken?: () => void;
}

/** The submission of a form that asks for an album's name, and what is said when it fails. */
export function useCreatePlaylist({ onCreated, onNameTaken }: CreateOptions) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  return {
    onSubmit({ name }: { name?: unknown }) {
      const wanted = String(name);
      if (selectIsNameTaken(getState(), wanted)) {
        onNameTaken?.();
        throw onNameTaken ? undefined : new Error(i18n.t('playlists.playlistNamesExists'));
      }
      const payload = { name: wanted };
      return dispatchPromise({ type: types.CREATE_PLAYLIST, payload }, dispatch);
    },
    onSubmitSuccess: (response: unknown) => onCreated((response as { playlist: Playlist }).playlist.id),
    onSubmitFail(_errors: unknown, _dispatch: unknown, error?: unknown) {
      if (error) toast.fail(error);
    },
  };
}
