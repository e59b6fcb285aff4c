import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { withToken } from '@/state/playlists/googlePhotoUrls';
import { selectUserToken } from '@/state/selectors';

/** Makes the covers loadable that the service passes on from Google Photos. */
export function useRelayedUrl(): (url: string) => string {
  const token = useSelector(selectUserToken);
  return useCallback((url: string) => withToken(url, token), [token]);
}
