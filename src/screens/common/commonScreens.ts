import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const commonScreens = {
  AccessCameraPermissionGuide: lateScreen(
    async () => (await import('./AccessCameraPermissionGuide')).AccessCameraPermissionGuide,
  ),
  AccessItemPermissionGuide: lateScreen(
    async () => (await import('./AccessItemPermissionGuide')).AccessItemPermissionGuide,
  ),
  AlertDialog: lateScreen(async () => (await import('./AlertDialog')).AlertDialog),
  BlockedNotificationDialog: lateScreen(
    async () => (await import('./BlockedNotificationDialog')).BlockedNotificationDialog,
  ),
  BottomSheet: lateScreen(async () => (await import('./BottomSheet')).BottomSheet),
  BottomSheetForm: lateScreen(async () => (await import('./BottomSheetForm')).BottomSheetForm),
  CameraPermissionDialog: lateScreen(
    async () => (await import('./CameraPermissionDialog')).CameraPermissionDialog,
  ),
  CameraRollPermissionDialog: lateScreen(
    async () => (await import('./CameraRollPermissionDialog')).CameraRollPermissionDialog,
  ),
  ContentViewerBottomSheet: lateScreen(async () => (await import('./BottomSheet')).BottomSheet),
  ContentViewerDialog: lateScreen(async () => (await import('./Dialog')).Dialog),
  ContentViewerLoader: lateScreen(
    async () => (await import('@/components/loader/LoaderScreen')).LoaderScreen,
  ),
  Dialog: lateScreen(async () => (await import('./Dialog')).Dialog),
  DownloadPermissionDialog: lateScreen(
    async () => (await import('./DownloadPermissionDialog')).DownloadPermissionDialog,
  ),
  ExifDetailsDialog: lateScreen(async () => (await import('./ExifDetailsDialog')).ExifDetailsDialog),
  FrameInvitationDeclineDialog: lateScreen(
    async () => (await import('./FrameInvitationDeclineDialog')).FrameInvitationDeclineDialog,
  ),
  LimitedPermissionDialog: lateScreen(
    async () => (await import('./LimitedPermissionDialog')).LimitedPermissionDialog,
  ),
  Loader: lateScreen(async () => (await import('@/components/loader/LoaderScreen')).LoaderScreen),
  OnClickDialog: lateScreen(async () => (await import('./OnClickDialog')).OnClickDialog),
  ResyncDialog: lateScreen(async () => (await import('./ResyncDialog')).ResyncDialog),
  ResyncSuccessDialog: lateScreen(async () => (await import('./ResyncSuccessDialog')).ResyncSuccessDialog),
  StorageFullDialog: lateScreen(async () => (await import('./StorageFullDialog')).StorageFullDialog),
  UnableToJoinDialog: lateScreen(async () => (await import('./UnableToJoinDialog')).UnableToJoinDialog),
  VideoStorageFullDialog: lateScreen(
    async () => (await import('./VideoStorageFullDialog')).VideoStorageFullDialog,
  ),
  WebView: lateScreen(async () => (await import('./WebViewContainer')).WebViewContainer),
  WebViewTOS: lateScreen(async () => (await import('./WebViewContainer')).WebViewContainer),
} satisfies ScreenTable;
