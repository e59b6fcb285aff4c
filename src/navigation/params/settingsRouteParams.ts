import type { Callback } from './callback';

export interface SettingsRouteParams {
  Feedback: undefined;
  PlaylistAssignment: undefined;
  AccountSettings: undefined;
  Tips: { section?: string; action?: unknown } | undefined;
  ProfileScreen: undefined;
  More: undefined;
  AboutUs: undefined;
  EditProfile: undefined;
  AvatarPreview: { cloudAvatar?: unknown; galleryAvatar?: unknown; currentAvatar?: unknown } | undefined;
  Usage: undefined;
  CountrySelection: undefined;
  LanguageSelection: undefined;
  ChangePassword: undefined;
  ChangeEmail: undefined;
  Help: undefined;
  UploadReminders: undefined;
  ReleaseNotes: undefined;
  AddBeneficiary:
    | { onAddBeneficiaryFinished?: Callback; isEdit?: boolean; beneficiaries?: unknown; title?: string }
    | undefined;
  DigitalSuccession: { onPressMore?: Callback; disableMoreButton?: boolean } | undefined;
  GiftPrints: undefined;
  Me: undefined;
}
