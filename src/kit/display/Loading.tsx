/*
 * Chooses the mode, size and colours for a ProgressRing and puts a caption under it when asked.
 * Passing the ring no progress is what makes it turn, so the mode is settled here before anything
 * is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { KitText } from '@/kit/text/KitText';
import { TextService } from '@/kit/text/textService';
import { color } from '@/kit/theme/colorPalette';
import { ProgressRing } from './ProgressRing';

export interface LoadingProps {
  withText?: boolean | undefined;
  text?: string | undefined;
  theme?: string | undefined;
  indeterminate?: boolean | undefined;
  /** From 0 to 1. */
  progress?: number | undefined;
}

/** A turning arc, or a ring that fills, with an optional caption. */
export function Loading(props: LoadingProps) {
  // A theme other than "light" gives white on a dark ground, and text has no effect unless
  // withText is set.
  const { withText = false, text = TextService.texts.loading, theme = 'light' } = props;
  const { indeterminate = false, progress = 0 } = props;
  const isLight = theme === 'light';
  // A progress of 0 still shows the turning arc; the filling ring takes over with the first
  // fraction above 0.
  const isRing = !indeterminate && progress > 0;
  // The mark is 32 with a caption and 48 without, and a filling ring is 4 smaller: 28 or 44.
  const size = withText ? 32 : 48;
  return (
    <View style={[styles.centre, withText && styles.captioned]}>
      <ProgressRing
        size={isRing ? size - 4 : size}
        color={isLight ? color.blue : color.white}
        progress={isRing ? progress : undefined}
      />
      {withText && (
        <KitText
          textStyle="subhead"
          color={isLight ? 'black' : 'white'}
          textAlign="center"
          style={styles.caption}
        >
          {text}
        </KitText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  captioned: { paddingTop: 14, paddingBottom: 6 },
  caption: { marginTop: 4 },
});
