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
import { escapeText } from './escapePath';
import { requireRecord, wrapped } from './failures';
import { requireRecords } from './recordLists';

interface GreetingKey {
  giftId: number;
  greetingId: number;
}

export function createGiftingMember(callApi: CallApi) {
  const request = <Result = unknown>(method: string, path: string, token: string, data?: unknown) =>
    callApi<Result>(method, path, data === undefined ? { token } : { token, data }).catch(wrapped);
  const read = <Result extends object>(...args: Parameters<typeof request>) =>
    request<Result>(...args).then(requireRecord);
  const readList = <Entry extends object>(path: string, token: string, key?: keyof Entry) =>
    request<Entry[]>('GET', path, token).then(list => requireRecords(list, key));
  const accepted = () => true;
  const greeting = ({ giftId, greetingId }: GreetingKey) => `/v3/gifts/${giftId}/greetings/${greetingId}`;
  const answerInvite = (isAccept: boolean) => (token: string, contributorCode: string) =>
    request('POST', '/v3/gifts/my-invitations', token, { contributorCode, isAccept });

  return {
    getGifts: (token: string) => readList<Gift>('/v3/gifts', token),
    createGift: (token: string, details: GiftSetupDraft) => {
      const { recipientEmail, recipientName, relationship, occasion, occasionTimezone } = details;
      return read<CreatedGift>('POST', '/v3/gifts', token, {
        recipientEmail,
        recipientName,
        relationship,
        occasion,
        occasionTimezone,
      });
    },
    updateGift: (token: string, giftId: number, changes: GiftChanges) =>
      request('POST', `/v3/gifts/${giftId}/`, token, { ...changes }).then(accepted),
    deleteGift: (token: string, giftId: number) =>
      request('DELETE', `/v3/gifts/${giftId}/`, token).then(accepted),

    createGreetings: (token: string, { giftId, message }: { giftId: number; message: string }) =>
      read<Greeting>('POST', `/v3/gifts/${giftId}/greetings`, token, { message }),
    getGreetings: (token: string, giftId: number) =>
      readList<Greeting>(`/v3/gifts/${giftId}/greetings`, token),
    getUploadURL: (token: string, { type, ...key }: GreetingKey & { type: GreetingMediaType }) =>
      read<GreetingUploadInfo>('GET', `${greeting(key)}/${type}-upload-url`, token),
    updateGreetings: (token: string, { message, ...key }: GreetingKey & { message: string }) =>
      read<Greeting>('POST', greeting(key), token, { message }),
    deleteGreetings: (token: string, key: GreetingKey) => request('DELETE', greeting(key), token),
    deleteGreetingMedia: (token: string, key: GreetingKey) =>
      request('DELETE', `${greeting(key)}/media`, token),

    getGiftContributors: (token: string, giftId: number) =>
      readList<GiftContributor>(`/v3/gifts/${giftId}/contributors`, token, 'contributorId'),
    addGiftContributor: (
      token: string,
      giftId: number,
      body: { usernames?: string[] } | { email?: string },
    ) =>
      request<ContributorResult | ContributorResult[]>(
        'POST',
        `/v3/gifts/${giftId}/contributors`,
        token,
        body,
      ),
    removeGiftContributor: (token: string, giftId: number, contributorId: number) =>
      request('DELETE', `/v3/gifts/${giftId}/contributors/${contributorId}`, token).then(accepted),

    getGiftInvites: (token: string) =>
      readList<GiftInvitation>('/v3/gifts/my-invitations', token, 'contributorCode'),
    /** The code comes from a link. */
    getGiftInvite: (token: string, contributorCode: string) =>
      read<GiftInvitation>('GET', `/v3/gifts/contributors/${escapeText(contributorCode)}`, token),
    acceptGiftInvite: answerInvite(true),
    declineGiftInvite: answerInvite(false),

    redeemGiftCode: (
      token: string,
      { frameId, giftEmail, giftCode }: { frameId: string; giftEmail: string; giftCode: string },
    ) => request('POST', '/v3/gifts/redeem', token, { frameId, giftEmail, giftCode }),
    getFrameGift: (token: string, frameId: string) =>
      read<Gift>('GET', `/v3/frames/${escapeText(frameId)}/gifts`, token),
    getFrameGreetings: (token: string, frameId: string) =>
      readList<Greeting>(`/v3/frames/${escapeText(frameId)}/greetings`, token),

    getGiftFlags: (token: string, giftId: number) =>
      read<GiftFlags>('GET', `/v3/gifts/${giftId}/flags`, token),
    setGiftFlags: (token: string, giftId: number, flags: GiftFlags | undefined) =>
      request('POST', `/v3/gifts/${giftId}/flags`, token, flags),
    getFramesNoGiftingSupport: (token: string) =>
      request<string[]>('GET', '/v3/gifts/frames/unsupported', token),
  };
}
