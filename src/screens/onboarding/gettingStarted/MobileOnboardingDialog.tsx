import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FO_ONBOARDING, MIX_INVITED_ONBOARDING, type OnboardingKind } from '@/core/featureConstants';
import { RecentMap } from '@/core/recentMap';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { TodoList } from './TodoList';

/** A step that leads back to its list does not know the title which the list was opened with. */
const titles = new RecentMap<OnboardingKind, TextKey>(1);

/** The getting-started list that fits the user. */
export function MobileOnboardingDialog() {
  const {
    onboardingType: kind = FO_ONBOARDING,
    onboardingKey,
    title,
  } = useRouteParams<'MobileOnboardingDialog'>();
  const { top } = useSafeAreaInsets();
  if (title && kind === MIX_INVITED_ONBOARDING) titles.set(kind, title);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <TodoList key={kind} kind={kind} onboardingKey={onboardingKey} titleTl={titles.get(kind)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
