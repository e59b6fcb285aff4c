/*
 * Types the settings screens' parameters. Only the tips, avatar preview, beneficiary and
 * succession screens accept an object, and even there it can be left out, as can each field in it.
 */
import type { Beneficiary } from '@/core/records/settingsRecords';
import type { TextKey } from '@/i18n/i18n';

export interface SettingsRouteParams {
  Feedback: undefined;
  PlaylistAssignment: undefined;
  AccountSettings: undefined;
  Tips: { section?: string; action?: string } | undefined;
  ProfileScreen: undefined;
  More: undefined;
  AboutUs: undefined;
  EditProfile: undefined;
  AvatarPreview: { cloudAvatar?: string; galleryAvatar?: string; currentAvatar?: string } | undefined;
  Usage: undefined;
  CountrySelection: undefined;
  LanguageSelection: undefined;
  ChangePassword: undefined;
  ChangeEmail: undefined;
  Help: undefined;
  UploadReminders: undefined;
  ReleaseNotes: undefined;
  /**
   * The list is readonly, so an edit has to build a new array.
   */
  AddBeneficiary: { isEdit?: boolean; beneficiaries?: readonly Beneficiary[]; title?: TextKey } | undefined;
  DigitalSuccession: { onPressMore?: () => void; disableMoreButton?: boolean } | undefined;
  GiftPrints: undefined;
  Me: undefined;
}
