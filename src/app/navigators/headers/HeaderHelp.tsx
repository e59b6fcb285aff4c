import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';

interface HelpParams {
  hide?: boolean;
  onPressHelp?: () => void;
}

export function HeaderHelp({ route }: { route: { params?: object } }) {
  const { hide = false, onPressHelp } = (route.params ?? {}) as HelpParams;
  if (hide) return null;
  return (
    <GuardedButton hitSlop={15} onPress={onPressHelp}>
      <NText tl="common.getHelp" color="blue" />
    </GuardedButton>
  );
}
