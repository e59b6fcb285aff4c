import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { HeaderButton } from './HeaderButton';

interface BackParams {
  onPressBack?: () => void;
  disableBackButton?: boolean;
}

/** Goes back one step, unless the route that it is given steers or disables it. */
export function HeaderBack({ route }: { route?: { params?: object } | undefined }) {
  const t = useTranslate();
  const { goBack } = useAppNavigation();
  const { onPressBack, disableBackButton } = (route?.params ?? {}) as BackParams;
  return (
    <HeaderButton
      icon="arrow-left-thick-small"
      label={t('common.goBack')}
      testID="headerBack"
      disabled={disableBackButton ?? false}
      onPress={() => (onPressBack ?? goBack)()}
    />
  );
}
