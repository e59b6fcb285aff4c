/*
 * Leads from an optional choice through a confirmation to one request that removes items from a
 * playlist. The route says what was selected, `itemsToRemove` turns that into ids, and `step`
 * picks the dialog to show. `remove` serves both confirmations and sends a different action for
 * owners and guests. The outcome returns through the `resolve` and `reject` of the payload, which
 * close or unlock the dialog and call the caller's callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionDescription } from '@/components/dialogs/ActionDescription';
import { ActionDialog, type ActionDialogProps } from '@/components/dialogs/ActionDialog';
import { ActionTitle } from '@/components/dialogs/ActionTitle';
import { Loader } from '@/components/loader/Loader';
import { useNewHeading } from '@/components/useFrontAnnouncement';
import * as types from '@/core/actionTypes';
import { NORMAL } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectPlaylistById, useCreateSelectPlaylistContentById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { itemsToRemove } from './itemsToRemove';

/**
 * Only 'choice' leads on to the other two steps; there is no way back except cancelling.
 */
type Step = 'choice' | 'remove' | 'delete';

/** Takes items out of a playlist; an owner can delete the pictures themselves as well. */
export function PlaylistRemoveContentDialog() {
  const t = useTranslate();
  const params = useRouteParams<'PlaylistRemoveContentDialog'>();
  const { playlistId = -1, selectAll = false, unselectedContents = {}, onSuccess, onError } = params;
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  const loaded = useSelector(useCreateSelectPlaylistContentById({ playlistId }))?.slides ?? [];
  // The question is about what was chosen when it opened; a refresh may cut the list to its first page at any time.
  const [slides] = useState(() => [...loaded, ...Object.values(params.selectedContents ?? {})]);
  // A playlist that is not in the store or has no sharing data counts as the user's own.
  const isOwner = playlist?.sharing?.is_owner ?? true;
  // Affects the wording only. A guest always gets the shared text, an owner only for a `NORMAL`
  // playlist with sharing data.
  const isShared = !isOwner || (playlist?.type === NORMAL && !!playlist.sharing);
  // A `mode` from the route skips the choice. Without one, a guest starts at 'remove' and is never
  // offered the deletion of pictures.
  const [step, setStep] = useState<Step>(params.mode ?? (isOwner ? 'choice' : 'remove'));
  const [isRemoving, setIsRemoving] = useState(false);
  // Computed from the slides kept at opening, so the count in the question matches the ids that
  // are sent.
  const itemIds = itemsToRemove(params, slides);
  const count = itemIds.length;

  function remove() {
    if (isRemoving) return;
    // With nothing to remove the dialog just closes; neither `onSuccess` nor `onError` is called.
    if (count === 0) return close();
    // The dialog closes before `onSuccess` runs, so navigation by the caller starts after the call
    // to close it.
    const resolve = () => {
      toast.say(t('contents.itemRemoved', { count }));
      close();
      onSuccess?.();
    };
    // The dialog stays open and is unlocked, so the same removal can be tried again.
    const reject = (reason?: unknown) => {
      setIsRemoving(false);
      // The workflow of a guest says why by itself.
      if (isOwner) toast.fail(reason);
      onError?.();
    };
    setIsRemoving(true);
    // A guest's request carries only the ids. `step` is not looked at, so even a `mode` of
    // 'delete' cannot ask for the pictures to be deleted here.
    if (!isOwner) {
      dispatch({
        type: types.REMOVE_SHARED_PLAYLIST_CONTENT,
        payload: { playlistId, itemIds, resolve, reject },
      });
      return;
    }
    // `delPhoto` is what separates the two confirmations: true from 'delete', false from 'remove'.
    // The selection is passed along with the ids, as `selectAll`, the items excluded from it and
    // the slides kept at opening.
    dispatch({
      type: types.REMOVE_PLAYLIST_CONTENT,
      payload: {
        playlistId,
        itemIds,
        unselectedItems: Object.values(unselectedContents),
        isMultiple: true,
        delPhoto: step === 'delete',
        selectAll,
        slides,
        resolve,
        reject,
      },
    });
  }

  const cancel = { tl: 'common.cancel' } as const;
  // All three dialogs are built on each render and one is shown. In 'choice' the singular needs
  // exactly one item and no `selectAll`, because the ids may not be the whole selection then; in
  // 'remove' a count of 0 or 1 gives the singular.
  const steps: Record<Step, ActionDialogProps> = {
    choice: {
      contentComponent: (
        <View style={styles.choice}>
          <ActionTitle tl={count === 1 && !selectAll ? 'contents.removeItem' : 'contents.removeItems'} />
          <ActionDescription tl="playlists.removingFromPlaylist" />
          <ActionDescription tl="playlists.permanentDeleteWillAlso" />
        </View>
      ),
      isVertical: true,
      buttons: [
        { tl: 'playlists.removeFromPlaylist', textColor: 'red', onPress: () => setStep('remove') },
        { tl: 'common.permanentDelete', textColor: 'red', onPress: () => setStep('delete') },
        cancel,
      ],
    },
    remove: {
      ...(isShared
        ? { titleTl: 'contents.removeContent', descriptionTl: 'contents.removeSelectedSharedPlaylistItem' }
        : count <= 1
          ? { titleTl: 'contents.removeItem', descriptionTl: 'contents.removeSelectedItemConfirm' }
          : { titleTl: 'contents.removeItems', descriptionTl: 'contents.removeSelectedItemsConfirm' }),
      buttons: [
        cancel,
        { tl: isOwner ? 'common.remove' : 'common.confirm', textColor: 'red', onPress: remove },
      ],
    },
    delete: {
      titleTl: 'common.permanentDelete',
      descriptionTl: 'playlists.permanentDeletePlaylistItem',
      descriptionParam: { count },
      buttons: [cancel, { tl: 'common.delete', textColor: 'red', onPress: remove }],
    },
  };
  // The choice draws its title inside its content and has no `titleTl`, so its heading is empty.
  const { titleTl } = steps[step];
  useNewHeading(titleTl ? t(titleTl) : '', step);
  return (
    <>
      <ActionDialog {...steps[step]} containerKey={step} dismissable={!isRemoving} />
      {isRemoving && <Loader withBackgroundOverlay={false} />}
    </>
  );
}

const styles = StyleSheet.create({ choice: { padding: 24, gap: 12 } });
