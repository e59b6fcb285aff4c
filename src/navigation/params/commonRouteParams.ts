import type { Callback } from './callback';

export interface CommonRouteParams {
  WebView:
    | {
        webViewUrl?: string;
        url?: string;
        injectedJavaScript?: string;
        injectedJavaScriptBeforeContentLoaded?: string;
        onMessage?: Callback;
        onNavigationStateChange?: Callback;
        additionalStyle?: unknown;
        incognito?: boolean;
        onPressBack?: Callback;
      }
    | undefined;
  Dialog:
    | {
        titleTl?: string;
        descriptionTl?: string;
        descriptionParam?: unknown;
        buttons?: unknown;
        cancelButtonIndex?: number;
        contentComponent?: unknown;
        isVertical?: boolean;
      }
    | undefined;
  WebViewTOS:
    | {
        webViewUrl?: string;
        url?: string;
        injectedJavaScript?: string;
        injectedJavaScriptBeforeContentLoaded?: string;
        onMessage?: Callback;
        onNavigationStateChange?: Callback;
        additionalStyle?: unknown;
        incognito?: boolean;
        onPressBack?: Callback;
      }
    | undefined;
  Loader:
    | { callback?: Callback; resolve?: Callback; reject?: Callback; withBackgroundOverlay?: boolean }
    | undefined;
  ResyncSuccessDialog: undefined;
  AccessItemPermissionGuide: { permissionStatus?: unknown; todo?: Callback; origin?: string } | undefined;
  AccessCameraPermissionGuide:
    | { permissionStatus?: unknown; todo?: Callback; origin?: string; cameraOnly?: boolean }
    | undefined;
  StorageFullDialog: undefined;
  OnClickDialog: { tl?: string } | undefined;
  AlertDialog:
    | {
        titleTl?: string;
        descriptionTl?: string;
        description?: string;
        confirmTl?: string;
        onConfirm?: Callback;
        onDismiss?: Callback;
      }
    | undefined;
  FrameInvitationDeclineDialog:
    | { memberId?: number; onStart?: Callback; resolve?: Callback; reject?: Callback }
    | undefined;
  UnableToJoinDialog: { removeFrameMember?: Callback } | undefined;
  CameraPermissionDialog: undefined;
  ResyncDialog: { onOK?: Callback } | undefined;
  LimitedPermissionDialog:
    | { onChangeSetting?: Callback; onSelectMore?: Callback; onKeepCurrent?: Callback }
    | undefined;
  CameraRollPermissionDialog: { onEnableAccess?: Callback } | undefined;
  BottomSheet:
    | {
        titleTl?: string;
        descriptionTl?: string;
        descriptionParam?: unknown;
        buttons?: unknown;
        cancelButtonIndex?: number;
        contentComponent?: unknown;
        onDismiss?: Callback;
      }
    | undefined;
  VideoStorageFullDialog: undefined;
  BlockedNotificationDialog: { onDismiss?: Callback } | undefined;
  BottomSheetForm: { form?: unknown } | undefined;
  DownloadPermissionDialog:
    | { isBlocked?: boolean; isLimited?: boolean; onCancel?: Callback; onAllow?: Callback }
    | undefined;
  ExifDetailsDialog: { pictureId?: number; userFullName?: string } | undefined;
  ContentViewerDialog:
    | {
        titleTl?: string;
        descriptionTl?: string;
        descriptionParam?: unknown;
        buttons?: unknown;
        cancelButtonIndex?: number;
        contentComponent?: unknown;
        isVertical?: boolean;
      }
    | undefined;
  ContentViewerBottomSheet:
    | {
        titleTl?: string;
        descriptionTl?: string;
        descriptionParam?: unknown;
        buttons?: unknown;
        cancelButtonIndex?: number;
        contentComponent?: unknown;
        onDismiss?: Callback;
      }
    | undefined;
  ContentViewerLoader:
    | { callback?: Callback; resolve?: Callback; reject?: Callback; withBackgroundOverlay?: boolean }
    | undefined;
}
