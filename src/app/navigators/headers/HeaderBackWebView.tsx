import type { StyleProp, ViewStyle } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { useTranslate } from '@/i18n/useTranslate';
import { frontNavigation } from '@/navigation/navigation';

interface HeaderBackWebViewProps {
  route: { params?: object };
  style?: StyleProp<ViewStyle>;
}

/** The web page sets `onPressBack` so that the button first steps back through the page's own history. */
export function HeaderBackWebView({ route, style }: HeaderBackWebViewProps) {
  const t = useTranslate();
  const { onPressBack } = (route.params ?? {}) as { onPressBack?: () => void };
  return (
    <HeaderButton
      icon="arrow-left-thick-small"
      label={t('common.goBack')}
      testID="headerBackWebView"
      onPress={() => (onPressBack ?? frontNavigation.goBack)()}
      style={[{ left: -4 }, style]}
    />
  );
}
