import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { AllEmptyIllustration, FrameEmptyIllustration } from '@/assets/pictures/emptyIllustrations';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { tabTitles } from '@/navigation/routeTable';

const tabPictures: Partial<Record<string, ComponentType<SvgProps>>> = {
  Frames: FrameEmptyIllustration,
};

/** Stands in for a page that is still to come: a tab, or one that a link names. */
export function MissingScreen({ route }: { route: { name: string } }) {
  const { goBack } = useAppNavigation();
  const Picture = tabPictures[route.name] ?? AllEmptyIllustration;
  const title: TextKey | undefined = tabTitles[route.name as keyof typeof tabTitles];
  return (
    <View style={styles.page} testID="pageToCome">
      <Picture width={160} height={160} />
      {title && <NText tl={title} typeScale="heading3" align="center" accessibilityRole="header" />}
      <NText tl="common.pageToCome" color="grey500" align="center" />
      {!title && <ButtonCTA tl="common.goBack" onPress={goBack} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 40,
    backgroundColor: color.white,
  },
});
