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
  const assignablePlaylists = useSelectAssignablePlaylists();
  const [marked] = useState(defaultPlaylistId);
  const [choices] = useState(() => {
    const all = assignablePlaylists().map(({ id, name }) => ({ value: id, label: name }));
    // "No album" leads this list.
    return [...all.slice(-1), ...all.slice(0, -1)];
  });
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
