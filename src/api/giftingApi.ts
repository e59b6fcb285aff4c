/*
 * Covers the life of a gift: creating it, its greetings and their media, its contributors and
 * invitations, redeeming it and its flags. The members are thin and rest on a few local helpers:
 * request sends and wraps failures, while read and readList add a check of the answer. A member
 * that calls request directly returns the answer unchecked, or true where only success matters.
 */
import type {
  ContributorResult,
  CreatedGift,
  Gift,
  GiftChanges,
  GiftContributor,
  GiftFlags,
  GiftInvitation,
  GiftSetupDraft,
  Greeting,
  GreetingMediaType,
  GreetingUploadInfo,
} from '@/core/records/giftRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { type Path, path } from './path';
import { requireRecords } from './recordLists';

interface GreetingKey {
  giftId: number;
  greetingId: number;
}

export function createGiftingMember(callApi: CallApi) {
  // Data that is undefined leaves the key out of the options altogether. Failures are wrapped at
  // this point, so an error from the checks in read and readList is added later and reaches the
  // caller as it was thrown.
  const request = <Result = unknown>(method: string, path: Path, token: string, data?: unknown) =>
    callApi<Result>(method, path, data === undefined ? { token } : { token, data }).catch(wrapped);
  const read = <Result extends object>(...args: Parameters<typeof request>) =>
    request<Result>(...args).then(requireRecord);
  // The optional key is passed on to requireRecords; the members for contributors and invitations
  // name the field that identifies their entries.
  const readList = <Entry extends object>(path: Path, token: string, key?: keyof Entry) =>
    request<Entry[]>('GET', path, token).then(list => requireRecords(list, key));
  const accepted = () => true;
  // Returns a Path, not a string, so it can be put into a longer path with its slashes intact, as
  // for /v3/gifts/4/greetings/8/media. A plain string such as 'a/../b' would be encoded.
  const greeting = ({ giftId, greetingId }: GreetingKey) => path`/v3/gifts/${giftId}/greetings/${greetingId}`;
  // Called once for each answer while the members are built; what it returns is the member itself,
  // waiting for token and code.
  const answerInvite = (isAccept: boolean) => (token: string, contributorCode: string) =>
    request('POST', path`/v3/gifts/my-invitations`, token, { contributorCode, isAccept });

  return {
    getGifts: (token: string) => readList<Gift>(path`/v3/gifts`, token),
    createGift: (token: string, details: GiftSetupDraft) => {
      // Picks the five fields by name because the draft may carry more at run time, even
      // functions, which do not belong in the body.
      const { recipientEmail, recipientName, relationship, occasion, occasionTimezone } = details;
      return read<CreatedGift>('POST', path`/v3/gifts`, token, {
        recipientEmail,
        recipientName,
        relationship,
        occasion,
        occasionTimezone,
      });
    },
    // Sends just the changes it is given. An empty string counts as a change: { occasionDate: '' }
    // goes out as it is.
    updateGift: (token: string, giftId: number, changes: GiftChanges) =>
      request('POST', path`/v3/gifts/${giftId}/`, token, { ...changes }).then(accepted),
    deleteGift: (token: string, giftId: number) =>
      request('DELETE', path`/v3/gifts/${giftId}/`, token).then(accepted),

    createGreetings: (token: string, { giftId, message }: { giftId: number; message: string }) =>
      read<Greeting>('POST', path`/v3/gifts/${giftId}/greetings`, token, { message }),
    getGreetings: (token: string, giftId: number) =>
      readList<Greeting>(path`/v3/gifts/${giftId}/greetings`, token),
    // Taking type out leaves the two ids in key. A type of 'video' ends the path in
    // /video-upload-url.
    getUploadURL: (token: string, { type, ...key }: GreetingKey & { type: GreetingMediaType }) =>
      read<GreetingUploadInfo>('GET', path`${greeting(key)}/${type}-upload-url`, token),
    // Uses request rather than read because the service may answer with nothing, so callers have
    // to expect undefined.
    updateGreetings: (token: string, { message, ...key }: GreetingKey & { message: string }) =>
      request<Greeting | undefined>('POST', greeting(key), token, { message }),
    deleteGreetings: (token: string, key: GreetingKey) => request('DELETE', greeting(key), token),
    deleteGreetingMedia: (token: string, key: GreetingKey) =>
      request('DELETE', path`${greeting(key)}/media`, token),

    getGiftContributors: (token: string, giftId: number) =>
      readList<GiftContributor>(path`/v3/gifts/${giftId}/contributors`, token, 'contributorId'),
    // The body names either usernames or one email, and the answer may be one result or a list;
    // the caller has to handle both forms.
    addGiftContributor: (
      token: string,
      giftId: number,
      body: { usernames?: string[] } | { email?: string },
    ) =>
      request<ContributorResult | ContributorResult[]>(
        'POST',
        path`/v3/gifts/${giftId}/contributors`,
        token,
        body,
      ),
    removeGiftContributor: (token: string, giftId: number, contributorId: number) =>
      request('DELETE', path`/v3/gifts/${giftId}/contributors/${contributorId}`, token).then(accepted),

    getGiftInvites: (token: string) =>
      readList<GiftInvitation>(path`/v3/gifts/my-invitations`, token, 'contributorCode'),
    /** The code comes from a link. */
    getGiftInvite: (token: string, contributorCode: string) =>
      read<GiftInvitation>('GET', path`/v3/gifts/contributors/${contributorCode}`, token),
    acceptGiftInvite: answerInvite(true),
    declineGiftInvite: answerInvite(false),

    redeemGiftCode: (
      token: string,
      { frameId, giftEmail, giftCode }: { frameId: string; giftEmail: string; giftCode: string },
    ) => request('POST', path`/v3/gifts/redeem`, token, { frameId, giftEmail, giftCode }),
    getFrameGift: (token: string, frameId: string) =>
      read<Gift>('GET', path`/v3/frames/${frameId}/gifts`, token),
    getFrameGreetings: (token: string, frameId: string) =>
      readList<Greeting>(path`/v3/frames/${frameId}/greetings`, token),

    getGiftFlags: (token: string, giftId: number) =>
      read<GiftFlags>('GET', path`/v3/gifts/${giftId}/flags`, token),
    // With undefined flags the request is still sent, but without data.
    setGiftFlags: (token: string, giftId: number, flags: GiftFlags | undefined) =>
      request('POST', path`/v3/gifts/${giftId}/flags`, token, flags),
    // The entries are plain strings, which readList does not accept as its entry type has to be an
    // object, so the list comes back unchecked.
    getFramesNoGiftingSupport: (token: string) =>
      request<string[]>('GET', path`/v3/gifts/frames/unsupported`, token),
  };
}
