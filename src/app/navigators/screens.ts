import { type ComponentType, createElement } from 'react';
import type { RouteName } from '@/navigation/routeParams';
import { LoginContainer } from '@/screens/account/LoginContainer';
import { Onboarding } from '@/screens/entry/Onboarding';
import { OnboardingLanguage } from '@/screens/entry/OnboardingLanguage';
import { SplashScreen } from '@/screens/entry/SplashScreen';
import { PhotosTab } from '@/screens/playlists/tab/PhotosTab';
import { lateScreen as screen } from './lateScreen';

/** Comes with the application because a start leads to it: a fetched one would follow an empty page. */
const firstScreen =
  (find: () => ComponentType): ComponentType =>
  props =>
    createElement(find(), props);

/** The screens by route. A route that gets its first one here leaves `routesWithoutScreen`. */
export const screens: Partial<Record<RouteName, ComponentType>> = {
  AccessCameraPermissionGuide: screen(
    async () => (await import('@/screens/common/AccessCameraPermissionGuide')).AccessCameraPermissionGuide,
  ),
  AccessItemPermissionGuide: screen(
    async () => (await import('@/screens/common/AccessItemPermissionGuide')).AccessItemPermissionGuide,
  ),
  BlockedNotificationDialog: screen(
    async () => (await import('@/screens/common/BlockedNotificationDialog')).BlockedNotificationDialog,
  ),
  CameraPermissionDialog: screen(
    async () => (await import('@/screens/common/CameraPermissionDialog')).CameraPermissionDialog,
  ),
  CameraRollPermissionDialog: screen(
    async () => (await import('@/screens/common/CameraRollPermissionDialog')).CameraRollPermissionDialog,
  ),
  DownloadPermissionDialog: screen(
    async () => (await import('@/screens/common/DownloadPermissionDialog')).DownloadPermissionDialog,
  ),
  ExifDetailsDialog: screen(
    async () => (await import('@/screens/common/ExifDetailsDialog')).ExifDetailsDialog,
  ),
  FrameInvitationDeclineDialog: screen(
    async () => (await import('@/screens/common/FrameInvitationDeclineDialog')).FrameInvitationDeclineDialog,
  ),
  LimitedPermissionDialog: screen(
    async () => (await import('@/screens/common/LimitedPermissionDialog')).LimitedPermissionDialog,
  ),
  ResyncDialog: screen(async () => (await import('@/screens/common/ResyncDialog')).ResyncDialog),
  ResyncSuccessDialog: screen(
    async () => (await import('@/screens/common/ResyncSuccessDialog')).ResyncSuccessDialog,
  ),
  StorageFullDialog: screen(
    async () => (await import('@/screens/common/StorageFullDialog')).StorageFullDialog,
  ),
  UnableToJoinDialog: screen(
    async () => (await import('@/screens/common/UnableToJoinDialog')).UnableToJoinDialog,
  ),
  VideoStorageFullDialog: screen(
    async () => (await import('@/screens/common/VideoStorageFullDialog')).VideoStorageFullDialog,
  ),
  AlertDialog: screen(async () => (await import('@/screens/common/AlertDialog')).AlertDialog),
  BottomSheet: screen(async () => (await import('@/screens/common/BottomSheet')).BottomSheet),
  BottomSheetForm: screen(async () => (await import('@/screens/common/BottomSheetForm')).BottomSheetForm),
  ContentViewerBottomSheet: screen(async () => (await import('@/screens/common/BottomSheet')).BottomSheet),
  ContentViewerDialog: screen(async () => (await import('@/screens/common/Dialog')).Dialog),
  ContentViewerLoader: screen(async () => (await import('@/components/loader/Loader')).Loader),
  Dialog: screen(async () => (await import('@/screens/common/Dialog')).Dialog),
  FrameLoader: screen(async () => (await import('@/screens/entry/loaders/FrameLoader')).FrameLoader),
  GiftInviteLoader: screen(
    async () => (await import('@/screens/entry/loaders/GiftInviteLoader')).GiftInviteLoader,
  ),
  GiftSetupLoader: screen(
    async () => (await import('@/screens/entry/loaders/GiftSetupLoader')).GiftSetupLoader,
  ),
  InvalidDeeplinkDialog: screen(
    async () => (await import('@/screens/entry/InvalidDeeplinkDialog')).InvalidDeeplinkDialog,
  ),
  Loader: screen(async () => (await import('@/components/loader/Loader')).Loader),
  Login: firstScreen(() => LoginContainer),
  LoginLanguageSelector: screen(
    async () => (await import('@/screens/entry/LoginLanguageSelector')).LoginLanguageSelector,
  ),
  OnClickDialog: screen(async () => (await import('@/screens/common/OnClickDialog')).OnClickDialog),
  Onboarding: firstScreen(() => Onboarding),
  OnboardingLanguage: firstScreen(() => OnboardingLanguage),
  PlaylistAddPhotoSheet: screen(
    async () => (await import('@/screens/playlists/addSheet/PlaylistAddPhotoSheet')).PlaylistAddPhotoSheet,
  ),
  PlaylistContent: screen(
    async () => (await import('@/screens/playlists/content/PlaylistContent')).PlaylistContent,
  ),
  PlaylistContentActionSheet: screen(
    async () =>
      (await import('@/screens/playlists/moreSheet/PlaylistContentActionSheet')).PlaylistContentActionSheet,
  ),
  PlaylistSortActionSheet: screen(
    async () =>
      (await import('@/screens/playlists/moreSheet/PlaylistSortActionSheet')).PlaylistSortActionSheet,
  ),
  PlaylistNameExistDialog: screen(
    async () => (await import('@/screens/playlists/dialogs/PlaylistNameExistDialog')).PlaylistNameExistDialog,
  ),
  PlaylistOwnershipDialog: screen(
    async () => (await import('@/screens/playlists/dialogs/PlaylistOwnershipDialog')).PlaylistOwnershipDialog,
  ),
  SharedPlaylistDeclineDialog: screen(
    async () =>
      (await import('@/screens/playlists/dialogs/SharedPlaylistDeclineDialog')).SharedPlaylistDeclineDialog,
  ),
  PlaylistContentViewer: screen(
    async () => (await import('@/screens/viewer/PlaylistContentViewer')).PlaylistContentViewer,
  ),
  PlaylistRenameDialog: screen(
    async () => (await import('@/screens/playlists/dialogs/PlaylistRenameDialog')).PlaylistRenameDialog,
  ),
  PlaylistRemoveContentDialog: screen(
    async () =>
      (await import('@/screens/playlists/dialogs/PlaylistRemoveContentDialog')).PlaylistRemoveContentDialog,
  ),
  PlaylistInviteLoader: screen(
    async () => (await import('@/screens/entry/loaders/PlaylistInviteLoader')).PlaylistInviteLoader,
  ),
  PlaylistLoader: screen(async () => (await import('@/screens/entry/loaders/PlaylistLoader')).PlaylistLoader),
  SplashScreen: firstScreen(() => SplashScreen),
  SignUpUserAccount: screen(
    async () => (await import('@/screens/account/SignUpUserAccount')).SignUpUserAccount,
  ),
  SignUpUserInfo: screen(async () => (await import('@/screens/account/SignUpUserInfo')).SignUpUserInfo),
  AccountArchived: screen(async () => (await import('@/screens/account/AccountArchived')).AccountArchived),
  DeleteAccount: screen(async () => (await import('@/screens/account/DeleteAccount')).DeleteAccount),
  TermsAndConditions: screen(
    async () => (await import('@/screens/account/TermsAndConditions')).TermsAndConditions,
  ),
  TermsAndConditionsPrompt: screen(
    async () => (await import('@/screens/account/TermsAndConditionsPrompt')).TermsAndConditionsPrompt,
  ),
  WelcomeBackPrompt: screen(
    async () => (await import('@/screens/account/WelcomeBackPrompt')).WelcomeBackPrompt,
  ),
  FramePlayingPlaylistPicker: screen(
    async () => (await import('@/screens/playlists/FramePlayingPlaylistPicker')).FramePlayingPlaylistPicker,
  ),
  FrameAssignPlaylistsActionSheet: screen(
    async () =>
      (await import('@/screens/playlists/FrameAssignPlaylistsActionSheet')).FrameAssignPlaylistsActionSheet,
  ),
  PlaylistViewerActionSheet: screen(
    async () => (await import('@/screens/playlists/PlaylistViewerActionSheet')).PlaylistViewerActionSheet,
  ),
  Photos: firstScreen(() => PhotosTab),
  WebView: screen(async () => (await import('@/screens/common/WebViewContainer')).WebViewContainer),
  WebViewTOS: screen(async () => (await import('@/screens/common/WebViewContainer')).WebViewContainer),
  AddOrUpdateCaption: screen(
    async () => (await import('@/screens/upload/AddOrUpdateCaption')).AddOrUpdateCaption,
  ),
  Destinations: screen(async () => (await import('@/screens/upload/Destinations')).Destinations),
  UploadPreview: screen(async () => (await import('@/screens/upload/UploadPreview')).UploadPreview),
  UploadingMonitor: screen(async () => (await import('@/screens/upload/UploadingMonitor')).UploadingMonitor),
  AddNewPlaylist: screen(
    async () => (await import('@/screens/playlists/create/AddNewPlaylist')).AddNewPlaylist,
  ),
  AssignToFrame: screen(async () => (await import('@/screens/playlists/create/AssignToFrame')).AssignToFrame),
  CreatePlaylist: screen(
    async () => (await import('@/screens/playlists/create/CreatePlaylist')).CreatePlaylist,
  ),
  CreatePlaylistLoader: screen(
    async () => (await import('@/screens/playlists/create/CreatePlaylistLoader')).CreatePlaylistLoader,
  ),
  FrameCreatePlaylist: screen(
    async () => (await import('@/screens/playlists/create/FrameCreatePlaylist')).FrameCreatePlaylist,
  ),
  Me: screen(async () => (await import('@/screens/settings/More')).More),
  More: screen(async () => (await import('@/screens/settings/More')).More),
  MobileOnboardingDialog: screen(
    async () =>
      (await import('@/screens/onboarding/gettingStarted/MobileOnboardingDialog')).MobileOnboardingDialog,
  ),
  NewAlbumName: screen(async () => (await import('@/screens/playlists/create/NewAlbumName')).NewAlbumName),
  NewConnectedAlbum: screen(
    async () => (await import('@/screens/playlists/create/NewConnectedAlbum')).NewConnectedAlbum,
  ),
  NewPlaylist: screen(async () => (await import('@/screens/playlists/create/NewPlaylist')).NewPlaylist),
  NewPlaylistSource: screen(
    async () => (await import('@/screens/playlists/create/NewPlaylistSource')).NewPlaylistSource,
  ),
  PlaylistSelection: screen(
    async () => (await import('@/screens/upload/PlaylistSelection')).PlaylistSelection,
  ),
};
