import { useEffect } from 'react';
import { StepColumn } from '@/components/pages/StepColumn';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { useAppDispatch } from '@/state/useAppDispatch';
import { GooglePhotoContentSource } from './GooglePhotoContentSource';

/** Where an album that follows another service begins. */
export function NewConnectedAlbum() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch({ type: types.GET_PLAYLISTS });
    dispatch({ type: types.GET_DYNAMIC_PLAYLISTS });
  }, [dispatch]);
  return (
    <StepColumn>
      <NText tl="playlists.addAConnectedAlbum" typeScale="heading2NotoSans" mb={12} />
      <GooglePhotoContentSource />
    </StepColumn>
  );
}
