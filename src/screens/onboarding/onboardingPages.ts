export { MobileOnboardingDialog } from './gettingStarted/MobileOnboardingDialog';
export { OnboardingSharedFrame } from './intros/OnboardingSharedFrame';
export { OnboardingSharedPlaylist } from './intros/OnboardingSharedPlaylist';
export { Invitation } from './invitation/Invitation';
export { SocialMediaImport } from './socialMedia/SocialMediaImport';
export { SetupFrame } from './welcome/SetupFrame';
export { WelcomeLoadingScreen } from './welcome/WelcomeLoadingScreen';
