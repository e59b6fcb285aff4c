// biome-ignore lint/style/noRestrictedImports: this is what takes its place
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

/** The platform's turning mark, with a name for screen readers. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    accessible
    accessibilityLabel={i18n.t('common.loading')}
    size="large"
    color={color.blue}
    {...props}
  />
);
