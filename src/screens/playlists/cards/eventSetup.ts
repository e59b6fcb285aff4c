import type { HostedEvent, PendingEventSteps } from '@/core/records/eventRecords';

interface EventSetupFacts {
  hasPhotos: boolean;
  details: HostedEvent;
  hasGuests: boolean;
  /** Steps that were taken on this phone and are on their way to the service. */
  pending: PendingEventSteps | undefined;
}

/** What of an event's set-up is done; `doneKey` names the step that the checklist goes on from. */
export function eventSetup({ hasPhotos, details, hasGuests, pending }: EventSetupFacts) {
  const hasContributors = hasGuests || !!pending?.addContributor;
  const hasContent = hasPhotos || !!pending?.addContent;
  const hasCover = !!details.coverUrl || !!pending?.addAlbumCover;
  const doneKey: keyof PendingEventSteps | '' =
    (hasContributors && 'addContributor') ||
    (hasContent && 'addContent') ||
    (hasCover && 'addAlbumCover') ||
    '';
  return {
    hasContributors,
    hasContent,
    hasCover,
    isComplete: hasContributors && hasContent && hasCover,
    doneKey,
  };
}
