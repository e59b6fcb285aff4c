/*
 * Sends a greeting draft to the service, the text before the media, because an upload needs the id
 * of an existing greeting. `upload` asks for the policies, and `post` sends each file as a form to
 * the address in its policy. An error in an awaited step stops the later ones, but what was stored
 * before it stays stored.
 */
import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { GreetingUploadPolicy } from '@/core/records/giftRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import type { GreetingDraft } from '@/navigation/params/giftsRouteParams';
import { formPost } from '@/platform/formPost';
import type { FilePost } from '@/platform/formPost/types';
import { dispatchPromise } from '@/state/dispatchPromise';
import { toastsOf } from '@/state/notifications/toastHooks';
import { isPickedVideo } from './greetingMedia';

const PHOTO = { name: 'filename.jpg', type: 'image/jpeg' };
const VIDEO = { name: 'filename.mp4', type: 'video/mp4' };

/**
 * The policy's members become form fields, as text, except for the address and the batch id.
 * Without a policy it throws before anything is sent.
 */
async function post(policy: GreetingUploadPolicy | undefined, file: FilePost['file']) {
  if (!policy) throw new Error(i18n.t('contents.uploadFailed'));
  const { s3UploadUrl, batchUploadId: _notSent, ...members } = policy;
  const fields = Object.fromEntries(Object.entries(members).map(([name, value]) => [name, String(value)]));
  const status = await formPost.send({ url: s3UploadUrl, fields, file });
  // `send` can also resolve for a refusal: a 403 arrives here as a plain status and has to be
  // turned into an error.
  if (status < 200 || status > 299) throw new Error(i18n.t('contents.uploadFailed'));
}

async function upload(giftId: number, greetingId: number, item: UploadItem, dispatch: Dispatch<Action>) {
  const isVideo = isPickedVideo(item);
  const payload = { giftId, greetingId, type: isVideo ? 'video' : 'photo' } as const;
  const { uploadInfo } =
    (await dispatchPromise({ type: types.GET_GREETINGS_UPLOAD_URL, payload }, dispatch)) ?? {};
  // A photo fills just the image slot; a video puts its still there and the film in the video
  // slot. The still goes first, so if it fails the film is not sent.
  await post(uploadInfo?.image, { ...PHOTO, path: isVideo ? (item.thumbnail ?? '') : item.fullFilePath });
  if (isVideo) await post(uploadInfo?.video, { ...VIDEO, path: item.fullFilePath });
}

async function saveText(
  { giftId, txtLabel: message }: GreetingDraft,
  storedId: number | undefined,
  dispatch: Dispatch<Action>,
) {
  // An earlier try may have created the greeting, even one whose response never came.
  const lookUp = () => dispatchPromise({ type: types.GET_GIFT_GREETINGS, payload: { giftId } }, dispatch);
  // The lookup is made only when the caller has no id. The first greeting found is then updated;
  // if there is none, a new one is created.
  const greetingId = storedId ?? (await lookUp())?.greetings?.[0]?.greetingId;
  const saved = await (greetingId
    ? dispatchPromise(
        { type: types.UPDATE_GIFT_GREETINGS, payload: { giftId, greetingId, message } },
        dispatch,
      )
    : dispatchPromise({ type: types.CREATE_GIFT_GREETINGS, payload: { giftId, message } }, dispatch));
  // If the response names no id, the one used for the update holds. After a creation it can stay
  // undefined, which matters only when media follows.
  return saved?.greetings?.greetingId ?? greetingId;
}

/** Stores the text, then the media. Only the removal of media is not waited for; it reports its own failure. */
export async function saveGreeting(
  draft: GreetingDraft,
  storedId: number | undefined,
  dispatch: Dispatch<Action>,
): Promise<'saved' | 'removing'> {
  const {
    giftId,
    assets: [picked],
  } = draft;
  const greetingId = draft.hasTxtChange ? await saveText(draft, storedId, dispatch) : storedId;
  // A new pick takes precedence over `removeImage`. A wish to remove media without a stored
  // greeting sends nothing and ends as 'saved'.
  if (picked) {
    if (!greetingId) throw new Error(i18n.t('common.errorOccured'));
    await upload(giftId, greetingId, picked, dispatch);
  } else if (draft.removeImage && storedId) {
    dispatch({
      type: types.DELETE_GIFT_GREETING_MEDIA,
      payload: {
        giftId,
        greetingId: storedId,
        // The refetch waits for the deletion to succeed; an earlier one could still bring back the
        // removed media.
        resolve: () => dispatch({ type: types.GET_GIFT_GREETINGS, payload: { giftId } }),
        reject: toastsOf(dispatch).fail,
      },
    });
    // Tells the caller that the request is still running, so it cannot count on the result yet.
    return 'removing';
  }
  return 'saved';
}
