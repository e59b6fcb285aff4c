export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type PermissionCode =
  | 'ios.permission.CAMERA'
  | 'ios.permission.PHOTO_LIBRARY'
  | 'ios.permission.LOCATION_WHEN_IN_USE'
  | 'android.permission.CAMERA'
  | 'android.permission.WRITE_EXTERNAL_STORAGE'
  | 'android.permission.ACCESS_MEDIA_LOCATION'
  | 'android.permission.READ_MEDIA_IMAGES'
  | 'android.permission.READ_MEDIA_VIDEO'
  | 'android.permission.ACCESS_COARSE_LOCATION'
  | 'android.permission.ACCESS_FINE_LOCATION';

export type PermissionStatuses = Partial<Record<PermissionCode, PermissionStatus>>;

export interface Permissions {
  checkMultiple(codes: PermissionCode[]): Promise<PermissionStatuses>;
  /** Whoever has refused before is told the reason first, as Android wants it; an iPhone asks once. */
  requestMultiple(
    codes: PermissionCode[],
    reason?: { title: string; message: string },
  ): Promise<PermissionStatuses>;
  request(code: PermissionCode): Promise<PermissionStatus>;
  /** The application's page in the system settings. */
  openSettings(): Promise<void>;
  checkNotifications(): Promise<PermissionStatus>;
  requestNotifications(): Promise<PermissionStatus>;
}
