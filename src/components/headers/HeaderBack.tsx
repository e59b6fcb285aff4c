import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { HeaderButton } from './HeaderButton';

interface BackParams {
  onPressBack?: () => void;
  disableBackButton?: boolean;
}

/** Goes back one step, unless the route that it is given steers or disables it. */
export function HeaderBack({ route }: { route?: { params?: object } | undefined }) {
  const { goBack } = useAppNavigation();
  const { onPressBack, disableBackButton } = (route?.params ?? {}) as BackParams;
  return (
    <HeaderButton
      icon="arrow-left-thick-small"
      label={i18n.t('common.goBack')}
      testID="headerBack"
      disabled={disableBackButton ?? false}
      onPress={() => (onPressBack ?? goBack)()}
    />
  );
}
