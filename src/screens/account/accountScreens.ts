/*
 * Maps the route names of the account area to their components. Login is imported statically and
 * is there as soon as this table is; the others sit behind dynamic imports, which run only when
 * lateScreen calls their loaders.
 */
import { lateScreen } from '@/navigation/lateScreen';
import { firstScreen, type ScreenTable } from '@/navigation/screenTable';
import { LoginContainer } from './LoginContainer';

/**
 * The keys are the names passed to navigate and returnTo. Using satisfies checks the table's shape
 * yet keeps its exact keys in the type.
 */
export const accountScreens = {
  AccountArchived: lateScreen(async () => (await import('./AccountArchived')).AccountArchived),
  DeleteAccount: lateScreen(async () => (await import('./DeleteAccount')).DeleteAccount),
  Login: firstScreen(() => LoginContainer),
  SignUpUserAccount: lateScreen(async () => (await import('./SignUpUserAccount')).SignUpUserAccount),
  SignUpUserInfo: lateScreen(async () => (await import('./SignUpUserInfo')).SignUpUserInfo),
  TermsAndConditions: lateScreen(async () => (await import('./TermsAndConditions')).TermsAndConditions),
  TermsAndConditionsPrompt: lateScreen(
    async () => (await import('./TermsAndConditionsPrompt')).TermsAndConditionsPrompt,
  ),
  WelcomeBackPrompt: lateScreen(async () => (await import('./WelcomeBackPrompt')).WelcomeBackPrompt),
} satisfies ScreenTable;
