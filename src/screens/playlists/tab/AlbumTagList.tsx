/*
 * Shows the legacy albums from the store in the page layout shared by the Photos tab's other
 * lists. Album records are handed to the list whole, and a tap on a card pushes the album's
 * content screen by id. The card's "more" press goes through `host`, a ref that the actions
 * component fills and the sheet hook reads, so both have to stay mounted together.
 */
import { useCallback, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { usePull } from '@/components/loader/usePull';
import { GET_ALBUMS } from '@/core/actionTypes';
import type { Album } from '@/core/records/albumRecords';
import { useAppNavigation } from '@/navigation/navigation';
import { marketing } from '@/platform/marketing';
import {
  AlbumActionsComponent,
  type AlbumActionsHandle,
} from '@/screens/albums/shared/AlbumActionsComponent';
import { useAlbumSheet } from '@/screens/albums/shared/useAlbumSheet';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/hooks';
import { AlbumItem } from '../cards/AlbumItem';
import { PlaylistTagList } from './PlaylistTagList';
import { selectLegacyAlbums } from './playlistPages';

/**
 * List keys have to be strings, while the album's id is turned into one here.
 */
const keyOf = (album: Album) => String(album.id);

/** The page of the albums that were made in the earlier edition of the service. */
export function AlbumTagList({ scroll }: { scroll: SharedValue<number> }) {
  const { push } = useAppNavigation();
  const dispatch = useAppDispatch();
  const albums = useSelector(selectLegacyAlbums);
  const host = useRef<AlbumActionsHandle>(null);
  const openActions = useAlbumSheet(host);
  // Keeps its identity as long as `push` does, so the cards get an unchanged handler.
  const open = useCallback((albumId: number) => push('AlbumContent', { albumId }), [push]);
  // The result is spread into the list, which requires `refreshing` and `onRefresh`. The content
  // cards are requested on the side; what is returned belongs to the album request alone.
  const pull = usePull(() => {
    marketing.requestContentCardsRefresh();
    return dispatchPromise({ type: GET_ALBUMS }, dispatch);
  });

  return (
    <>
      <PlaylistTagList
        tag="legacy"
        data={albums}
        renderItem={album => <AlbumItem album={album} onPress={open} onPressMore={openActions} />}
        keyOf={keyOf}
        scroll={scroll}
        {...pull}
        canAdd={false}
      />
      <AlbumActionsComponent ref={host} route="Albums" />
    </>
  );
}
