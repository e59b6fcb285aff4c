export { ButtonCTA } from './ButtonCTA';
export { GuardedButton as Button } from './GuardedButton';
export { PrimaryButton } from './PrimaryButton';
export { SecondaryButton } from './SecondaryButton';
