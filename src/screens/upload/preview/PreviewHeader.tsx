/*
 * Lays a back button and a one-line title over the top of the preview, below the top inset. It
 * only shows what it is given and reports the press through `onBack`; what going back means is
 * decided by the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { OverlayTitle } from '@/components/text/OverlayTitle';
import { useTranslate } from '@/i18n/useTranslate';
import { covered } from '@/kit/spoken/covered';
import { selectMobileLegibilityDisabled } from '@/state/selectors';

interface PreviewHeaderProps {
  /**
   * When empty, the title element is still drawn but is kept from screen readers.
   */
  title: string;
  isCovered: boolean;
  onBack: () => void;
}

export function PreviewHeader({ title, isCovered, onBack }: PreviewHeaderProps) {
  const t = useTranslate();
  const { top, left, right } = useSafeAreaInsets();
  const mobileLegibilityDisabled = useSelector(selectMobileLegibilityDisabled);
  return (
    <View {...covered(isCovered)} style={[styles.header, { top, left, right }]}>
      <HeaderButton
        icon="arrow-left-thick-small"
        label={t('common.goBack')}
        color="white"
        testID="headerBack"
        onPress={onBack}
        style={styles.back}
      />
      <OverlayTitle
        // A photo has none.
        accessible={title ? undefined : false}
        withShadow
        mobileLegibilityDisabled={mobileLegibilityDisabled}
        numberOfLines={1}
        style={styles.title}
        testID="previewTitle"
      >
        {title}
      </OverlayTitle>
    </View>
  );
}

/**
 * The back button is positioned absolutely and takes no room in the row, so the title stays
 * centred; within the row it would push the title aside.
 */
const styles = StyleSheet.create({
  // Above the loader: a long preparation can be left.
  header: {
    position: 'absolute',
    height: 60,
    zIndex: 10_000,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  back: { position: 'absolute', left: 18, padding: 4 },
  title: { pointerEvents: 'none' },
});
