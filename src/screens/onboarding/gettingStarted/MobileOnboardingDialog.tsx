import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FO_ONBOARDING, MIX_INVITED_ONBOARDING, type OnboardingKind } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { TodoList } from './TodoList';

/** A step that leads back to its list does not know the title which the list was opened with. */
const titles = new Map<OnboardingKind, TextKey>();

/** The getting-started list that fits the user. */
export function MobileOnboardingDialog() {
  const {
    onboardingType: kind = FO_ONBOARDING,
    onboardingKey,
    title,
  } = useRouteParams<'MobileOnboardingDialog'>();
  const { top, bottom } = useSafeAreaInsets();
  if (title && kind === MIX_INVITED_ONBOARDING) titles.set(kind, title);
  return (
    <ScrollView
      bounces={false}
      style={styles.page}
      contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}
    >
      {/* The close button is placed from this view's edge, below the status bar. */}
      <View>
        <TodoList key={kind} kind={kind} onboardingKey={onboardingKey} titleTl={titles.get(kind)} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: color.white } });
