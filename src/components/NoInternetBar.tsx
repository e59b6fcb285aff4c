import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { useTranslate } from '@/i18n/useTranslate';
import { NotificationBar } from '@/kit/display/NotificationBar';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { selectIsConnected } from '@/state/selectors';

interface NoInternetBarProps {
  /** Takes its place in the layout in place of the screen's bottom edge. */
  stack?: boolean;
  /** Leaves room for two buttons beneath the text. */
  hasTwoButtons?: boolean;
}

const yellow = transparentize(color.yellow, 5);

/** Says that the device is offline, for as long as it is. */
export function NoInternetBar({ stack = false, hasTwoButtons = false }: NoInternetBarProps) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  if (useSelector(selectIsConnected)) return null;
  const place = stack ? styles.stacked : { bottom: 0, height: (hasTwoButtons ? 144 : 48) + bottom };
  return (
    <NotificationBar bgColor={yellow} borderColor="transparent" extraStyle={place}>
      <NotificationBar.Text color="white">{t('common.noInternetConnection')}</NotificationBar.Text>
    </NotificationBar>
  );
}

const styles = StyleSheet.create({
  stacked: { position: 'relative', bottom: 'auto', height: 'auto', paddingBottom: 10 },
});
