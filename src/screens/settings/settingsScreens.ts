/*
 * Maps route names to screens whose modules are imported on demand. Every entry hands lateScreen a
 * function that imports one module and picks the component out of it, so loading this table does
 * not by itself load the screens. The check against ScreenTable at the end uses satisfies, which
 * keeps the exact keys in the type instead of widening them.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

/**
 * The keys are the names passed to navigate, as in navigate('AddBeneficiary'), so renaming one
 * breaks its callers. They need not match the component: Tips loads TipsContainer, and Me and More
 * lead to the same one. The paths are literal strings because the bundler has to find the modules
 * while it builds.
 */
export const settingsScreens = {
  Me: lateScreen(async () => (await import('./more/More')).More),
  More: lateScreen(async () => (await import('./more/More')).More),
  AccountSettings: lateScreen(async () => (await import('./preferences/AccountSettings')).AccountSettings),
  ProfileScreen: lateScreen(async () => (await import('./profile/ProfileScreen')).ProfileScreen),
  EditProfile: lateScreen(async () => (await import('./profile/EditProfile')).EditProfile),
  AvatarPreview: lateScreen(async () => (await import('./avatar/AvatarPreview')).AvatarPreview),
  ChangePassword: lateScreen(async () => (await import('./credentials/ChangePassword')).ChangePassword),
  ChangeEmail: lateScreen(async () => (await import('./credentials/ChangeEmail')).ChangeEmail),
  PlaylistAssignment: lateScreen(
    async () => (await import('./selection/PlaylistAssignment')).PlaylistAssignment,
  ),
  CountrySelection: lateScreen(async () => (await import('./selection/CountrySelection')).CountrySelection),
  LanguageSelection: lateScreen(
    async () => (await import('./selection/LanguageSelection')).LanguageSelection,
  ),
  UploadReminders: lateScreen(async () => (await import('./reminders/UploadReminders')).UploadReminders),
  Usage: lateScreen(async () => (await import('./usage/Usage')).Usage),
  DigitalSuccession: lateScreen(
    async () => (await import('./succession/DigitalSuccession')).DigitalSuccession,
  ),
  AddBeneficiary: lateScreen(async () => (await import('./succession/AddBeneficiary')).AddBeneficiary),
  Help: lateScreen(async () => (await import('./help/Help')).Help),
  Tips: lateScreen(async () => (await import('./help/TipsContainer')).TipsContainer),
  Feedback: lateScreen(async () => (await import('./help/FeedbackContainer')).FeedbackContainer),
  AboutUs: lateScreen(async () => (await import('./help/AboutUsContainer')).AboutUsContainer),
  ReleaseNotes: lateScreen(async () => (await import('./help/ReleaseNotesContainer')).ReleaseNotesContainer),
  GiftPrints: lateScreen(async () => (await import('./shop/AlternativePrintShop')).AlternativePrintShop),
} satisfies ScreenTable;
