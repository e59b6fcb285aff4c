import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Callbacks } from '@/core/action';
import type { TextKey } from '@/i18n/i18n';
import type { PermissionStatus, PermissionStatuses } from '@/platform/permissions/types';
import type { WebViewNavigation } from '@/platform/webView/types';
import type { DialogButton, DialogTexts } from './dialogButton';

interface DialogParams extends DialogTexts {
  /** Android: the answers one under the other. */
  isVertical?: boolean | undefined;
}

interface BottomSheetParams extends DialogTexts {
  /** Takes over all closing. */
  onDismiss?: (() => void) | undefined;
}

export interface PermissionGuideParams {
  /** What the check found. */
  permissionStatus?: PermissionStatuses;
  /** The interrupted task; the guide runs it once access is granted. */
  todo?: ((status: PermissionStatus) => void) | undefined;
  /** The place that asked. */
  origin?: string | undefined;
}

interface WebPageParams {
  webViewUrl?: string;
  /** The URL as links carry it, encoded; used when there is no `webViewUrl`. */
  url?: string;
  injectedJavaScript?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
  onMessage?: (text: string) => void;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  additionalStyle?: StyleProp<ViewStyle>;
  /** Nothing of this opening remains, and nothing of earlier ones is used; true unless told otherwise. */
  incognito?: boolean;
  /** Set by the screen itself, for its header. */
  onPressBack?: () => void;
}

/** Takes whatever the work ended with. */
export type Settle = (outcome?: unknown) => void;

export interface LoaderParams {
  /** Starts the work and calls one of the two, once. */
  callback?: (resolve: Settle, reject: Settle) => void;
  resolve?: Settle;
  reject?: Settle;
  withBackgroundOverlay?: boolean;
}

export interface CommonRouteParams {
  WebView: WebPageParams | undefined;
  Dialog: DialogParams | undefined;
  WebViewTOS: WebPageParams | undefined;
  Loader: LoaderParams | undefined;
  ResyncSuccessDialog: undefined;
  AccessItemPermissionGuide: PermissionGuideParams | undefined;
  AccessCameraPermissionGuide:
    | (PermissionGuideParams & {
        /** No picture will be stored. */
        cameraOnly?: boolean | undefined;
      })
    | undefined;
  StorageFullDialog: undefined;
  OnClickDialog: { tl?: TextKey } | undefined;
  AlertDialog:
    | {
        titleTl?: TextKey | undefined;
        descriptionTl?: TextKey | undefined;
        /** Shown as it is when there is no `descriptionTl`. */
        description?: string | undefined;
        confirmTl?: TextKey | undefined;
        onConfirm?: DialogButton['onPress'];
        onDismiss?: (() => void) | undefined;
      }
    | undefined;
  FrameInvitationDeclineDialog:
    | ({ memberId?: number; onStart?: () => void } & Callbacks<{ invite: unknown }>)
    | undefined;
  UnableToJoinDialog: { removeFrameMember?: () => void } | undefined;
  CameraPermissionDialog: undefined;
  ResyncDialog: { onOK?: () => void } | undefined;
  LimitedPermissionDialog:
    | { onChangeSetting?: () => void; onSelectMore?: () => void; onKeepCurrent?: () => void }
    | undefined;
  CameraRollPermissionDialog: { onEnableAccess?: () => void } | undefined;
  BottomSheet: BottomSheetParams | undefined;
  VideoStorageFullDialog: undefined;
  BlockedNotificationDialog: { onDismiss?: () => void } | undefined;
  BottomSheetForm: { form?: ReactElement; labelTl: TextKey };
  DownloadPermissionDialog:
    | { isBlocked?: boolean; isLimited?: boolean; onCancel?: () => void; onAllow?: () => void }
    | undefined;
  ExifDetailsDialog: { pictureId?: number; userFullName?: string; isUnknown?: boolean } | undefined;
  ContentViewerDialog: DialogParams | undefined;
  ContentViewerBottomSheet: BottomSheetParams | undefined;
  ContentViewerLoader: LoaderParams | undefined;
}
