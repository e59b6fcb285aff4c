export interface AccountRouteParams {
  Login: undefined;
  SignUpUserInfo: undefined;
  SignUpUserAccount: { firstForm?: unknown } | undefined;
  LoginLanguageSelector: undefined;
  AccountArchived: undefined;
  TermsAndConditionsPrompt: { version?: string } | undefined;
  TermsAndConditions: undefined;
  WelcomeBackPrompt: undefined;
  DeleteAccount: undefined;
}
