import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { nameFormat } from '@/i18n/forms/validators';
import { color } from '@/kit/theme/colorPalette';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { AssignFrameList } from '@/screens/frames/shared/AssignFrameList';
import { useChosenFrames } from '@/screens/frames/shared/useChosenFrames';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import { isForeignFrame } from './newAlbumSteps';
import { PlaylistForm } from './PlaylistForm';
import { useCreatePlaylist } from './useCreatePlaylist';

/** Makes an empty album for what a friend sends; the screen that asked for it finds it chosen. */
export function AddNewPlaylist() {
  const store = useStore<RootState, Action>();
  const { goBack, navigate } = useAppNavigation();
  const { frameIds, choose } = useChosenFrames();

  function answerTodo() {
    const onboardingKey = SHARED_FRAME_ADD_PLAYLIST_TODO;
    const todo = getTodoOnboardingData(store.getState(), onboardingKey);
    if (!todo.isShowMobileOnboardingDialog || !frameIds.some(id => isForeignFrame(store, id))) return;
    gettingStarted.openListSoon({ onboardingKey, onboardingType: todo.mobileOnboardingType });
  }

  const { onSubmit, ...outcome } = useCreatePlaylist({
    onCreated(playlistId) {
      if (frameIds.length > 0) {
        store.dispatch({
          type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT,
          key: `addPlaylist${frameIds.join('')}${playlistId}`,
          payload: { frameIds, playlistIds: [playlistId], operation: 'add' },
        });
      }
      const { lookupKey, friendName } = store.getState().addFriend;
      store.dispatch({
        type: types.UPDATE_ADD_FRIEND,
        payload: { lookupKey, friendName, playlistId, hasError: '', isNewPlaylist: 1 },
      });
      goBack();
      answerTodo();
    },
    onNameTaken: () => navigate('PlaylistNameExistDialog'),
  });
  return (
    <PlaylistForm
      {...outcome}
      field={{ maxLength: 64, autoCapitalize: 'none', selectionColor: color.mistBlue04 }}
      onSubmit={({ name }) => onSubmit({ name: nameFormat(String(name)) })}
    >
      <AssignFrameList chosen={{ frameIds, choose }} />
    </PlaylistForm>
  );
}
