export * from './account/appHooks';
export * from './account/userHooks';
export * from './notifications/toastHooks';
export * from './settings/accountSettingsHooks';
export * from './useAppDispatch';
