// biome-ignore lint/style/noRestrictedImports: this is what takes its place
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';

/** The platform's turning mark, with a name for screen readers. */
export const Spinner = (props: ActivityIndicatorProps) => {
  const t = useTranslate();
  return (
    <ActivityIndicator
      accessible
      accessibilityLabel={t('common.loading')}
      size="large"
      color={color.blue}
      {...props}
    />
  );
};
