import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { isReplaced } from '@/core/replaced';
import { generalFailureText } from '@/i18n/failureText';
import type { SocialAlbumParams } from '@/navigation/params/uploadRouteParams';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { hasMorePages, pageRequest, selectCollection } from './socialCollection';

/** Loads a collection of an outside source page after page; after a failure it waits to be asked again. */
export function useSocialPages(params: SocialAlbumParams) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const collection = useSelector((state: RootState) => selectCollection(state, params));
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('loading');
  const isEmpty = !collection.mediaItems?.length;
  const hasMore = hasMorePages(collection);

  function load(pageToken?: string) {
    const request = pageRequest(params, pageToken, {
      resolve: () => setStatus('idle'),
      reject(reason) {
        setStatus(isReplaced(reason) ? 'idle' : 'failed');
        if (isReplaced(reason)) return;
        toast.fail(generalFailureText(reason));
      },
    });
    setStatus(request ? 'loading' : 'idle');
    if (request) dispatch(request);
  }
  const goOn = () => load(hasMore ? collection.nextPageToken : undefined);

  const loadPage = useEffectEvent(goOn);
  // Google's collections go on where the last visit ended; Facebook's start afresh.
  const open = useEffectEvent(() => (params.source === 'google' ? goOn() : load()));
  useEffect(() => open(), []);

  // A page of videos leaves no grid whose end could be reached, and a late list of albums drops what was loaded.
  const isDropped = !!collection.id && collection.type === 'album' && !collection.mediaItems;
  const needsPage = status === 'idle' && isEmpty && (hasMore || isDropped);
  useEffect(() => {
    if (needsPage) loadPage();
  }, [needsPage]);

  return { collection, status, canLoadMore: hasMore && status === 'idle', goOn, refresh: () => load() };
}
