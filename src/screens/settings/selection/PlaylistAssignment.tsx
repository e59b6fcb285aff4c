import { useEffect, useState } from 'react';
import * as types from '@/core/actionTypes';
import { useAppDispatch, useSelectAssignablePlaylists, useSettings } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { ChoiceList } from './ChoiceList';

/** The album that e-mailed photos go to. Rows and mark stay as they were when the screen opened. */
export function PlaylistAssignment() {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { defaultPlaylistId } = useSettings();
  const offered = useSelectAssignablePlaylists()();
  const [marked] = useState(defaultPlaylistId);
  const [albums] = useState(() => offered.slice(0, -1));
  // "No album" leads this list, in the language of the moment.
  const choices = [...offered.slice(-1), ...albums].map(({ id, name }) => ({ value: id, label: name }));
  useEffect(() => void dispatch({ type: types.GET_SETTINGS }), [dispatch]);

  function selectPlaylist(id: number) {
    if (id === defaultPlaylistId) return;
    dispatch({
      type: types.SET_SETTINGS,
      payload: { settings: { defaultPlaylistId: id }, reject: toast.fail },
    });
  }
  return <ChoiceList choices={choices} marked={marked} onChoose={selectPlaylist} />;
}
