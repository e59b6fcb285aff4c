/*
 * The checklist row for adding photos and videos to an event's album. A tap leads through the
 * picker to the upload preview, with the album looked up in between if its id is not known yet.
 * Finishing the preview or skipping the step both end in finish, which sets the route's doneKey
 * and records the outcome. The row's look follows from that record, the album's picture count and
 * the upload stage.
 */
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import * as types from '@/core/actionTypes';
import { UPLOAD_PREVIEW_MULTI } from '@/core/featureConstants';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { PendingEventSteps } from '@/core/records/eventRecords';
import { UP_INTENT_EVENT } from '@/core/records/uploadRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { usePickWithRoom } from '@/screens/upload/shared/usePickWithRoom';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectUploadStage, useCreateSelectStepDataByEventHostId } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useMarkStepLater } from '../useMarkStepLater';
import { contentDescription } from './contentDescription';
import type { StepProps } from './stepProps';
import { useReopenLostContent } from './useReopenLostContent';

export function AddContentStep({ eventId, doneKey, playlistId }: StepProps & { playlistId: number }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { navigate, setParams } = useAppNavigation();
  const markLater = useMarkStepLater();
  const toast = useToast();
  const { list = [], skip = false } =
    useSelector(useCreateSelectStepDataByEventHostId({ eventHostId: eventId, stepKey: 'addContent' })) ?? {};
  // An album that is not in the store, such as the -1 that stands for an unknown one, counts as
  // empty.
  const pictureCount = useSelector(
    (state: RootState) => state.playlists.playlist[playlistId]?.picture_count ?? 0,
  );
  const stage = useSelector((state: RootState) => selectUploadStage(state, playlistId));
  // Files were picked, yet the album is empty and no upload is under way: these three together are
  // passed on as the sign of lost content. The result serves as the row's key, so a change in it
  // mounts the row afresh.
  const losses = useReopenLostContent(
    eventId,
    playlistId,
    list.length > 0 && pictureCount === 0 && stage === 'idle',
  );

  // The parameter turns the row to done and starts its animation; the record is left to markLater.
  function finish(value: NonNullable<PendingEventSteps['addContent']>) {
    setParams({ doneKey: 'addContent' });
    markLater({ eventHostId: eventId, key: 'addContent', value });
  }

  // Gives the id of the album, asking for the hosted events only if the row has no positive id. An
  // event without an album in that answer is an error, as there is nowhere to upload to.
  async function findAlbum() {
    if (playlistId > 0) return playlistId;
    const events = await dispatchPromise({ type: types.LIST_HOSTED_EVENTS }, dispatch);
    const found = events.find(({ eventHostId }) => eventHostId === eventId)?.playlistId;
    if (!found) throw new Error(t('common.errorOccured'));
    // EventSetupSteps reads this parameter when the store has no album for the event, so the id
    // comes back as playlistId and a second tap needs no request.
    setParams({ playlistId: found });
    return found;
  }
  const preview = (album: number) =>
    navigate('UploadPreview', {
      previewMode: UPLOAD_PREVIEW_MULTI,
      intent: UP_INTENT_EVENT,
      playlistId: album,
      // The step is recorded in this callback and not when the preview opens, so opening it alone
      // changes nothing in the checklist.
      onFinishPreview: (picked: PickedAsset[]) => finish({ list: picked, skip: false }),
    });
  // The album is looked up after the picker has resolved. A failed lookup shows its error in a
  // toast, and no preview opens.
  const pick = usePickWithRoom(
    'event_add_content',
    useLaunchImagePicker({ resolve: () => void findAlbum().then(preview, toast.fail) }),
  );

  // Pictures in the album count even if none were picked in this row. Once there is content,
  // skipping is no longer offered.
  const hasContent = list.length > 0 || pictureCount > 0;
  const animate = doneKey === 'addContent';
  const description = contentDescription(list, pictureCount, stage === 'uploading');
  return (
    <SetupStep
      // A row that was done stays so for as long as it lives.
      key={losses}
      isDone={hasContent || animate || skip}
      isSkipped={skip}
      animate={animate}
      enableSkip={!hasContent}
      iconName="photo-add"
      titleTl={hasContent ? 'events.contentItemTitle' : 'events.addPhotosAndVideos'}
      descriptionTl={skip ? undefined : description.tl}
      descriptionTp={description.tp}
      onPress={pick}
      onPressSkip={() => finish({ list: [], skip: true })}
    />
  );
}
