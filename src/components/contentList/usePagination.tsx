import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppDispatch } from '@/state/useAppDispatch';
import { nextPage } from './contentPaging';

interface Paging {
  playlistId: number;
  hasNext: boolean;
  offset: number | undefined;
  /** How many items are held. */
  held: number;
}

/** Asks for one page after the other; after a failure it waits for the very end of the list or for a press. */
export function usePagination({ playlistId, hasNext, offset, held }: Paging) {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');
  const isLoading = useRef(false);

  const loadMore = useCallback(() => {
    if (isLoading.current || !hasNext || offset === undefined) return;
    const settle = (next: 'idle' | 'failed') => () => {
      isLoading.current = false;
      setStatus(next);
    };
    isLoading.current = true;
    setStatus('loading');
    dispatch({
      type: types.GET_PLAYLIST_CONTENT,
      key: `getPlaylistContent-paginate-${playlistId}-${offset}`,
      payload: { playlistId, ...nextPage(offset, held), resolve: settle('idle'), reject: settle('failed') },
    });
  }, [dispatch, playlistId, hasNext, offset, held]);

  return {
    loadMore,
    paginationFailed: status === 'failed',
    PaginationComponent: <PageFooter status={hasNext ? status : 'idle'} onRetry={loadMore} />,
  };
}

function PageFooter({ status, onRetry }: { status: 'idle' | 'loading' | 'failed'; onRetry: () => void }) {
  return (
    <View style={styles.footer}>
      {status === 'loading' && <Spinner color={color.mistBlue04} />}
      {status === 'failed' && (
        <GuardedButton onPress={onRetry} hitSlop={15} style={styles.retry}>
          <LumoraIcon name="refresh" testID="Refresh" size={21} color="grey700" />
          <NText tl="common.retry" color="grey700" />
        </GuardedButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { height: 200, paddingTop: 50, alignItems: 'center' },
  retry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
