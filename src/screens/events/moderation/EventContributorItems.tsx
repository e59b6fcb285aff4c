/*
 * Lets the host go through one guest's photos on two tabs, pending and approved. Pending items
 * come from the store by the guest's email and are settled through useDecisions; approved ones
 * come from useApprovedPhotos and open in the viewer. The screen also tracks whether the host has
 * seen the approved photos, which drives the dot on that tab.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { CensoredContent } from '@/core/records/eventRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import {
  selectIsConnected,
  useCreateSelectApprovedItemSeenStatus,
  useCreateSelectEventContributorsContent,
  useCreateSelectPlaylistByEventHostId,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { guestName } from '../guests/guestName';
import { AcceptAll } from './AcceptAll';
import { DecisionButtons } from './DecisionButtons';
import { ItemsHeader } from './ItemsHeader';
import { ItemsView } from './ItemsView';
import { useApprovedPhotos } from './useApprovedPhotos';
import { useDecisions } from './useDecisions';

export function EventContributorItems() {
  const t = useTranslate();
  // What is left of the params goes to guestName, which falls back to the part of the email before
  // the @.
  const { eventId = 0, eventGuestId = 0, email = '', ...names } = useRouteParams<'EventContributorItems'>();
  const guest = { eventId, eventGuestId };
  const dispatch = useAppDispatch();
  const { push, addListener } = useAppNavigation();
  const isConnected = useSelector(selectIsConnected);
  // Pending content is grouped by email, not by eventGuestId; a guest without an entry gets an
  // empty list.
  const pending = useSelector(useCreateSelectEventContributorsContent({ eventId })).contents[email] ?? [];
  const isSeen = useSelector(useCreateSelectApprovedItemSeenStatus(guest));
  const playlistId = useSelector(useCreateSelectPlaylistByEventHostId({ eventHostId: eventId }))?.id;
  const { items: approved, isGone } = useApprovedPhotos(guest, playlistId);
  const { accept, reject } = useDecisions(eventId, eventGuestId, playlistId);
  // Taken once on mounting: with nothing pending the screen starts on the approved tab. Accepting
  // the last item later neither changes this value nor switches the tab.
  const [openedOnApproved] = useState(pending.length === 0);
  const [showsApproved, setShowsApproved] = useState(openedOnApproved);
  const [isGrid, setIsGrid] = useState(true);

  const markSeen = () =>
    dispatch({
      type: types.UPDATE_APPROVED_SEEN_STATUS,
      payload: { ...guest, status: true, action: 'seen_status' },
    });
  // When the screen opened on the approved tab, the host need not press it, so the photos are
  // marked as seen on leaving. The dot can thus stay during the visit. Otherwise showApproved does
  // the marking.
  const leave = useEffectEvent(() => openedOnApproved && markSeen());
  // The effect returns what addListener returns, which unsubscribes. As an effect event, leave
  // sees the latest values without a new subscription on each render.
  useEffect(() => addListener('beforeRemove', () => void leave()), [addListener]);

  function showApproved() {
    markSeen();
    setShowsApproved(true);
  }
  // The viewer gets the whole approved list in the same order, so index points to the pressed
  // item. Order matters in the object too: an item's own previewUrl overrides the thumbnail, while
  // uniqueHtmlId is set last and wins.
  const view = (index: number) =>
    push('PlaylistContentViewer', {
      index,
      contentGroupId: playlistId,
      playlistType: 'normal',
      mode: 'view_only',
      contributorsContent: approved.map(item => ({
        previewUrl: item.thumbnailUrl,
        ...item,
        uniqueHtmlId: String(item.eventCensoredContentId),
      })),
    });
  // This list is kept nowhere else: only what the album certainly no longer has leaves it.
  const forget = (item: CensoredContent) =>
    isConnected &&
    isGone(item) &&
    dispatch({ type: types.REMOVE_APPROVED_ITEM, payload: { ...guest, item, action: 'approved' } });

  return (
    <View style={styles.page}>
      <ItemsHeader
        name={guestName({ ...names, email })}
        isGrid={isGrid}
        onChangeView={setIsGrid}
        tabs={[
          {
            label: t('events.approvedPhotos', { count: approved.length }),
            isShown: showsApproved,
            hasDot: approved.length > 0 && !isSeen,
            onPress: showApproved,
          },
          {
            label: t('events.pendingApprovals'),
            isShown: !showsApproved,
            hasDot: pending.length > 0,
            // Going back to pending marks nothing as seen.
            onPress: () => setShowsApproved(false),
          },
        ]}
      />
      {showsApproved ? (
        <ItemsView items={approved} isGrid={isGrid} gridColumns={3} onPress={view} onError={forget} />
      ) : (
        <>
          {pending.length > 0 && <AcceptAll count={pending.length} onPress={() => accept(pending)} />}
          <ItemsView
            items={pending}
            isGrid={isGrid}
            gridColumns={2}
            gridHeight={153}
            // Flush with the banner above.
            gridMargin={15}
            renderControls={item => (
              <DecisionButtons
                isCompact={isGrid}
                onAccept={() => accept([item])}
                onReject={() => reject(item)}
              />
            )}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
