/*
 * Tests how `saveGreeting` uploads a picked video, with `formPost.send` replaced by a spy.
 * `issuePolicies` plays the store: it answers the request for upload policies through the
 * `resolve` in the payload and lets other actions pass. The draft has no change of text, so the
 * upload is the only step that runs.
 */
import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import { GET_GREETINGS_UPLOAD_URL } from '@/core/actionTypes';
import { formPost } from '@/platform/formPost';
import { saveGreeting } from './saveGreeting';

/**
 * `batchUploadId` is included to show that it does not reach the posted form fields.
 */
const policy = (name: string) => ({
  key: name,
  s3UploadUrl: `https://storage.example/${name}`,
  batchUploadId: '7',
  acl: 'private',
});
const issuePolicies: Dispatch<Action> = action => {
  const request: Action = action;
  if (request.type === GET_GREETINGS_UPLOAD_URL) {
    request.payload.resolve?.({
      giftId: 1,
      greetingId: 2,
      uploadInfo: { image: policy('still'), video: policy('film') },
    });
  }
  return action;
};
const video = { fullFilePath: '/clip.mp4', thumbnail: '/clip.jpg', mime: 'video/mp4' };
const saveVideo = () =>
  saveGreeting(
    { giftId: 1, txtLabel: 'Hi', assets: [video], removeImage: false, hasTxtChange: false },
    2,
    issuePolicies,
  );

test('a video is posted after its still, each with the form fields of its own policy', async () => {
  const send = jest.spyOn(formPost, 'send').mockResolvedValue(204);
  await saveVideo();
  // `flat` turns the list of argument lists into a plain list of posts, in the order they were
  // sent.
  expect(send.mock.calls.flat()).toEqual([
    {
      url: 'https://storage.example/still',
      fields: { key: 'still', acl: 'private' },
      file: { path: '/clip.jpg', name: 'filename.jpg', type: 'image/jpeg' },
    },
    {
      url: 'https://storage.example/film',
      fields: { key: 'film', acl: 'private' },
      file: { path: '/clip.mp4', name: 'filename.mp4', type: 'video/mp4' },
    },
  ]);
});

test('a refused still fails the greeting before the video is posted', async () => {
  const send = jest.spyOn(formPost, 'send').mockResolvedValue(403);
  await expect(saveVideo()).rejects.toThrow('Upload Failed.');
  // The one call is the still; a second would mean that the film was posted in spite of the
  // refusal.
  expect(send).toHaveBeenCalledTimes(1);
});
