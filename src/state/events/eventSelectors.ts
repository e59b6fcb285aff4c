import dayjs from 'dayjs';
import { useMemo } from 'react';
import { createSelector } from 'reselect';
import { EVENT_CLOSED, EVENT_ONGOING, EVENT_OPEN, EVENT_PENDING } from '@/core/commonConstants';
import type {
  DecidedContent,
  EventMember,
  HostedEvent,
  PendingEventSteps,
} from '@/core/records/eventRecords';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { selectUserProfileId } from '../account/accountSelectors';
import type { RootState } from '../rootState';
import { decidedUnder, moderationKey, waitingOf } from './eventModeration';

export const selectEvents = (state: RootState) => state.events;
export const selectEventPlaylistIds = (state: RootState) => state.events.eventPlaylistIds;
export const selectEventPlaylists = (state: RootState) => state.events.eventPlaylists;
export const selectPendingEvent = (state: RootState) => state.events.pendingEvent;
export const selectContributors = (state: RootState) => state.events.contributors;
export const selectEventDetails = (state: RootState) => state.events.eventDetails;
export const selectEventCover = (state: RootState) => state.events.eventCover;
export const selectEventContributorsContent = (state: RootState) => state.events.contributorContents;

interface ByHostId {
  eventHostId: number;
}
interface ById {
  eventId: number;
}
interface ByGuest extends ById {
  eventGuestId: number;
}

export const useCreateSelectPlaylistByEventHostId =
  ({ eventHostId }: ByHostId) =>
  (state: RootState) =>
    selectEventPlaylists(state)[selectUserProfileId(state) ?? '']?.find(
      playlist => playlist.eventHostId === eventHostId,
    );

export interface LabelledEvent extends HostedEvent {
  labelStatus?: string;
  labelStringStatus?: string;
  labelStringDate?: string;
}

const shortDate = (time: string | undefined) => dateInLanguage(time, 'MMM DD, YYYY');

/** Whole minutes decide, so an event that starts within the minute is already open. */
function withLabels(t: Translate, event: HostedEvent): LabelledEvent {
  const { startAt, endAt, status } = event;
  if (status !== EVENT_OPEN || dayjs().diff(endAt, 'minute') > 0) {
    return {
      ...event,
      labelStatus: EVENT_CLOSED,
      labelStringStatus: t('events.statusClosed'),
      labelStringDate: '',
    };
  }
  return dayjs().diff(startAt, 'minute') >= 0
    ? {
        ...event,
        labelStatus: EVENT_ONGOING,
        labelStringStatus: t('events.statusOngoing'),
        labelStringDate: t('events.statusEndDisplay', { date: shortDate(endAt) }),
      }
    : {
        ...event,
        labelStatus: EVENT_PENDING,
        labelStringStatus: t('events.statusPending'),
        labelStringDate: t('events.statusOpenDisplay', { date: shortDate(startAt) }),
      };
}

const NOTHING = {};

export function useCreateSelectEventDetailsByEventHostId({ eventId }: ById) {
  const t = useTranslate();
  return useMemo(
    () =>
      createSelector(
        // The labels are about the moment, to the minute.
        [(state: RootState) => selectEventDetails(state)[eventId], () => Math.floor(Date.now() / 60_000)],
        (details): LabelledEvent =>
          details && Object.keys(details).length > 0 ? withLabels(t, details) : NOTHING,
      ),
    [t, eventId],
  );
}

const NO_GUESTS: { list?: undefined; emails?: undefined } = {};

export const useCreateSelectContributorsByEventHostId =
  ({ eventHostId }: ByHostId) =>
  (state: RootState) =>
    selectContributors(state)[eventHostId] ?? NO_GUESTS;

/**
 * The uploads that wait for a decision, by the e-mail address of their sender. The list has the event's guests and,
 * with nothing but an address, whoever has sent something and was removed since.
 */
export const useCreateSelectEventContributorsContent = ({ eventId }: ById) =>
  useMemo(
    () =>
      createSelector(
        [(state: RootState) => selectContributors(state)[eventId], selectEventContributorsContent],
        (guests, all) => {
          const { emails = [], list = [] } = guests ?? {};
          const contents = waitingOf(all, eventId);
          const removed = Object.entries(contents)
            .filter(([email]) => !emails.includes(email))
            // No guest has a number below 0; what is decided about this sender needs one of its own.
            .map(
              ([email, items]): EventMember => ({
                email,
                eventGuestId: -(items.at(-1)?.eventCensoredContentId ?? 1),
              }),
            );
          return { emails, contents, list: [...list, ...removed] };
        },
      ),
    [eventId],
  );

const NO_ITEMS: DecidedContent[] = [];

/** The newest comes first. */
export const useCreateSelectApprovedItems = ({ eventId, eventGuestId }: ByGuest) =>
  useMemo(() => {
    const key = moderationKey(eventId, eventGuestId, 'approved');
    return createSelector(
      [(state: RootState) => decidedUnder(selectEventContributorsContent(state), key)],
      items => (items ? [...items].reverse() : NO_ITEMS),
    );
  }, [eventId, eventGuestId]);

export const useCreateSelectApprovedItemSeenStatus =
  ({ eventId, eventGuestId }: ByGuest) =>
  (state: RootState) =>
    selectEventContributorsContent(state)[moderationKey(eventId, eventGuestId, 'seen_status')] === true;

/** One entry a guest with approved items, by the guest's e-mail address. */
export const useCreateSelectAllApprovedItems = ({ eventId }: ById) =>
  useMemo(
    () =>
      createSelector(
        [(state: RootState) => selectContributors(state)[eventId]?.list, selectEventContributorsContent],
        (guests = [], all): Record<string, DecidedContent[]>[] =>
          guests.flatMap(({ email, eventGuestId }) => {
            const items = decidedUnder(all, moderationKey(eventId, eventGuestId, 'approved'));
            return items?.length ? [{ [email]: items }] : [];
          }),
      ),
    [eventId],
  );

export const useCreateSelectStepDataByEventHostId =
  <Key extends keyof PendingEventSteps>({ eventHostId, stepKey }: ByHostId & { stepKey: Key }) =>
  (state: RootState) =>
    selectPendingEvent(state)[eventHostId]?.[stepKey];

const isStepMarked = (step: { list: unknown[]; skip: boolean } | undefined) =>
  !!step && (step.skip || step.list.length > 0);

const hasPictures = (state: RootState, playlistId: number | undefined) =>
  !!state.playlists.playlist[playlistId ?? 0]?.picture_count;

/** The steps of the set-up checklist that are done; the details always are. */
export const useCreateSelectStepCountByEventHostId =
  ({ eventId, playlistId }: ById & { playlistId?: number }) =>
  (state: RootState): number => {
    const marks = selectPendingEvent(state)[eventId];
    const hasCover =
      !!selectEventCover(state)[eventId] ||
      !!selectEventDetails(state)[eventId]?.coverUrl ||
      !!marks?.addAlbumCover;
    const hasContent = isStepMarked(marks?.addContent) || hasPictures(state, playlistId);
    const hasGuests =
      isStepMarked(marks?.addContributor) || !!selectContributors(state)[eventId]?.emails.length;
    return 1 + [hasCover, hasContent, hasGuests].filter(Boolean).length;
  };

/** The same steps one by one, for the album's card. */
export const useCreateSelectOnboardingSteps = ({ playlistId }: { playlistId: number }) =>
  useMemo(
    () =>
      createSelector(
        [
          (state: RootState) => state.playlists.playlist[playlistId],
          selectContributors,
          selectEventCover,
          selectPendingEvent,
        ],
        (album, contributors, cover, pending) => {
          const eventHostId = album?.eventHostId ?? 0;
          const marks = pending[eventHostId];
          return {
            addDetail: !!album,
            addAlbumCover: !!cover[eventHostId],
            addContent: isStepMarked(marks?.addContent) || !!album?.picture_count,
            addContributor: isStepMarked(marks?.addContributor) || !!contributors[eventHostId],
            eventHostId: album?.eventHostId ?? null,
          };
        },
      ),
    [playlistId],
  );
