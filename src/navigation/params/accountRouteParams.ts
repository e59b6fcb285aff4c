import type { SignUpRequest } from '@/core/records/accountRecords';

export interface AccountRouteParams {
  Login: undefined;
  SignUpUserInfo: undefined;
  SignUpUserAccount: { firstForm: Pick<SignUpRequest, 'firstName' | 'lastName' | 'email'> };
  LoginLanguageSelector: undefined;
  AccountArchived: undefined;
  TermsAndConditionsPrompt: { version?: string | number | undefined } | undefined;
  TermsAndConditions: undefined;
  WelcomeBackPrompt: undefined;
  DeleteAccount: undefined;
}
