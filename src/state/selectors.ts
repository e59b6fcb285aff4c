export * from './account/accountSelectors';
export * from './account/appSelectors';
export * from './account/appUpdateSelectors';
export * from './account/userStatsSelectors';
export * from './notifications/brazeSelectors';
export * from './onboarding/onboardingSelectors';
export * from './settings/abTestingSelectors';
export * from './upload/uploadSelectors';
