/*
 * Saves an event's cover in a fixed order: message, upload policy, photo, activation, and last the
 * pending-event record. Each step is awaited, and the uploadId that comes with the policy ties the
 * posted photo to its activation.
 */
import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { UploadItem } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { formPost } from '@/platform/formPost';
import { dispatchPromise } from '@/state/dispatchPromise';

/** Stores the message, posts the photo to the object storage and makes it the cover; rejects at the first failure. */
export async function saveCover(
  eventId: number,
  message: string,
  photo: UploadItem,
  dispatch: Dispatch<Action>,
) {
  const event = { coverMessage: message, locationCoordinateX: 0, locationCoordinateY: 0 };
  await dispatchPromise({ type: types.UPDATE_EVENT, payload: { eventId, event } }, dispatch);

  const { uploadPolicy, uploadId } = await dispatchPromise(
    { type: types.EVENT_COVER_URL_POLICY, payload: { eventId } },
    dispatch,
  );
  const file = {
    path: photo.fullFilePath,
    name: photo.fileName ?? 'cover.jpg',
    type: photo.mime ?? 'image/jpeg',
  };
  const fieldsAfterFile = { fileSize: String(photo.fileSize ?? 0) };
  // A missing policy, a failed request and a status outside 200 to 299 all end in the same
  // translated error: 204 passes, 403 throws. Throwing here keeps a photo that never arrived from
  // being activated.
  const status =
    uploadPolicy && (await formPost.send({ ...uploadPolicy, file, fieldsAfterFile }).catch(() => undefined));
  if (!status || status < 200 || status > 299) throw new Error(i18n.t('contents.uploadFailed'));

  await dispatchPromise({ type: types.EVENT_ACTIVATE_COVER, payload: { eventId, uploadId } }, dispatch);
  dispatch({
    type: types.UPDATE_PENDING_EVENT,
    payload: { eventHostId: eventId, key: 'addAlbumCover', value: { uploadId, message } },
  });
}
