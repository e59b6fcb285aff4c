export { selectUserProfileId } from './account/accountSelectors';
export * from './account/appHooks';
export {
  selectHasAddedPhotoSuccessTutorial,
  selectHasAddedPhotoUponOnboarding,
  selectHasUpgradedTiles,
  selectHasUpgradedWhatsNew,
  selectIsConnected,
  selectLanguageCode,
  selectLocation,
  selectSettings,
  selectUploadReminder,
  selectUser,
  selectUserConfig,
} from './account/appSelectors';
export * from './account/userHooks';
export * from './activity/activityFeedHooks';
export * from './frames/frameHooks';
export * from './friends/friendHooks';
export * from './notifications/toastHooks';
export * from './playlists/playlistHooks';
export { selectPlaylists } from './playlists/playlistSelectors';
export * from './settings/accountSettingsHooks';
export * from './upload/socialAccountHooks';
export * from './useAppDispatch';
