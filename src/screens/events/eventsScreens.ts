/*
 * Maps the route names of the event screens to loaders for their components. Each entry gives
 * lateScreen a function that imports one module and picks its named export, so a module is not
 * loaded by reading this table, only when its loader runs.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

/**
 * The keys are the names that navigate and push use, as in navigate('EventSetupSteps'), so
 * renaming a key means changing its callers too. The import paths stay literal strings because the
 * bundler must resolve them at build time; a path put together at run time would not be found.
 * With satisfies, the table is checked against ScreenTable while its exact keys stay in the type,
 * which a plain annotation would widen.
 */
export const eventsScreens = {
  DiscardAlbumCoverMessageActionSheet: lateScreen(
    async () =>
      (await import('./cover/DiscardAlbumCoverMessageActionSheet')).DiscardAlbumCoverMessageActionSheet,
  ),
  EventAlbumCoverMessage: lateScreen(
    async () => (await import('./cover/EventAlbumCoverMessage')).EventAlbumCoverMessage,
  ),
  EventAlbumCoverPreview: lateScreen(
    async () => (await import('./cover/EventAlbumCoverPreview')).EventAlbumCoverPreview,
  ),
  EventContributorItems: lateScreen(
    async () => (await import('./moderation/EventContributorItems')).EventContributorItems,
  ),
  EventContributors: lateScreen(async () => (await import('./guests/EventContributors')).EventContributors),
  EventContributorsAlbum: lateScreen(
    async () => (await import('./moderation/EventContributorsAlbum')).EventContributorsAlbum,
  ),
  EventPlaylistPasswordDialog: lateScreen(
    async () => (await import('./wizard/EventPlaylistPasswordDialog')).EventPlaylistPasswordDialog,
  ),
  EventQRCode: lateScreen(async () => (await import('./EventQRCode')).EventQRCode),
  EventSchedulePicker: lateScreen(
    async () => (await import('./pickers/EventSchedulePicker')).EventSchedulePicker,
  ),
  EventSetupAbout: lateScreen(async () => (await import('./wizard/EventSetupAbout')).EventSetupAbout),
  EventSetupAlbumSecurity: lateScreen(
    async () => (await import('./wizard/EventSetupAlbumSecurity')).EventSetupAlbumSecurity,
  ),
  EventSetupContentRules: lateScreen(
    async () => (await import('./wizard/EventSetupContentRules')).EventSetupContentRules,
  ),
  EventSetupDateTimeFinish: lateScreen(
    async () => (await import('./wizard/EventSetupDateTimeFinish')).EventSetupDateTimeFinish,
  ),
  EventSetupDateTimeStart: lateScreen(
    async () => (await import('./wizard/EventSetupDateTimeStart')).EventSetupDateTimeStart,
  ),
  EventSetupLocation: lateScreen(
    async () => (await import('./wizard/EventSetupLocation')).EventSetupLocation,
  ),
  EventSetupOccasion: lateScreen(
    async () => (await import('./wizard/EventSetupOccasion')).EventSetupOccasion,
  ),
  EventSetupSteps: lateScreen(async () => (await import('./checklist/EventSetupSteps')).EventSetupSteps),
  EventSetupTitle: lateScreen(async () => (await import('./wizard/EventSetupTitle')).EventSetupTitle),
  HourPicker: lateScreen(async () => (await import('./pickers/HourPicker')).HourPicker),
} satisfies ScreenTable;
