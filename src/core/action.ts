import type * as types from './actionTypes';
import type { AccountPayloads } from './payloads/accountPayloads';
import type { ActivityPayloads } from './payloads/activityPayloads';
import type { AlbumsPayloads } from './payloads/albumsPayloads';
import type { CastingPayloads } from './payloads/castingPayloads';
import type { EmailSendersPayloads } from './payloads/emailSendersPayloads';
import type { EventsPayloads } from './payloads/eventsPayloads';
import type { FrameSettingsPayloads } from './payloads/frameSettingsPayloads';
import type { FrameSetupPayloads } from './payloads/frameSetupPayloads';
import type { FramesPayloads } from './payloads/framesPayloads';
import type { FriendsPayloads } from './payloads/friendsPayloads';
import type { GiftsPayloads } from './payloads/giftsPayloads';
import type { MembersPayloads } from './payloads/membersPayloads';
import type { NotificationsPayloads } from './payloads/notificationsPayloads';
import type { OnboardingPayloads } from './payloads/onboardingPayloads';
import type { PlaylistsPayloads } from './payloads/playlistsPayloads';
import type { SettingsPayloads } from './payloads/settingsPayloads';
import type { UploadPayloads } from './payloads/uploadPayloads';
import type { ViewerPayloads } from './payloads/viewerPayloads';
import type { PlaylistContentPage } from './records/playlistRecords';

export type ActionName = keyof typeof types;

/**
 * The two halves of the promise that a screen waits on; one of them is called, once. A request that a newer one
 * replaces is rejected with `Replaced`; the end of the session answers nobody.
 */
export interface Callbacks<Value = void> {
  resolve?: (value: Value) => void;
  reject?: (reason?: unknown) => void;
}

export interface ErrorPayload {
  error: unknown;
  errorMessage?: string;
}

/** What each action carries, by the name of its type; undefined where it carries nothing. */
export interface Payloads
  extends AccountPayloads,
    PlaylistsPayloads,
    AlbumsPayloads,
    UploadPayloads,
    ViewerPayloads,
    FramesPayloads,
    FrameSetupPayloads,
    FrameSettingsPayloads,
    FriendsPayloads,
    MembersPayloads,
    ActivityPayloads,
    EmailSendersPayloads,
    OnboardingPayloads,
    GiftsPayloads,
    EventsPayloads,
    CastingPayloads,
    NotificationsPayloads,
    SettingsPayloads {}

/** Fields that a few actions carry beside their payload. */
interface Extras {
  ADD_BENEFICIARY: Callbacks;
  UPDATE_BENEFICIARY: Callbacks;
  INVITE_EVENT_SUCCESS: { response?: unknown };
}

export type ActionOf<Name extends ActionName> = {
  type: (typeof types)[Name];
  /** Tells apart the requests of one type that may run side by side. */
  key?: string;
  /** Takes the response to a request with the same key that is on its way, where it would otherwise replace that one. */
  joins?: true;
} & (Name extends keyof Payloads
  ? undefined extends Payloads[Name]
    ? { payload?: Payloads[Name] }
    : { payload: Payloads[Name] }
  : { payload?: undefined }) &
  (Name extends keyof Extras ? Extras[Name] : unknown);

/** Sent once, when the saved state has been read; carries the stored slices. */
export const STATE_RESTORED = 'STATE_RESTORED';

/** Brings back stored contents of albums by their ids, which the first screen did not wait for. */
export const CONTENTS_RESTORED = 'CONTENTS_RESTORED';

export type Action =
  | { [Name in ActionName]: ActionOf<Name> }[ActionName]
  | { type: typeof STATE_RESTORED; payload: Record<string, unknown>; key?: undefined }
  | {
      type: typeof CONTENTS_RESTORED;
      payload: Readonly<Record<string, PlaylistContentPage>>;
      key?: undefined;
    };

type ResponseIn<Payload> = Payload extends { resolve?: (response: infer Result) => void } ? Result : never;

/** What the workflow of a request answers its waiting caller with; never where nobody can wait. */
export type ResponseTo<Name extends ActionName> = Name extends keyof Payloads
  ? ResponseIn<Payloads[Name]>
  : never;

type Responses = {
  [Name in ActionName & keyof Payloads as (typeof types)[Name]]: ResponseIn<Payloads[Name]>;
};

/** The same by the type of the action. */
export type ResponseOf<Type extends Action['type']> = Type extends keyof Responses ? Responses[Type] : never;
