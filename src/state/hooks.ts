export * from './account/appHooks';
export * from './account/userHooks';
export * from './frames/frameHooks';
export * from './notifications/toastHooks';
export * from './playlists/playlistHooks';
export * from './settings/accountSettingsHooks';
export * from './upload/socialAccountHooks';
export * from './useAppDispatch';
