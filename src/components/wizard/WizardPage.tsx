/*
 * Builds the frame of a wizard screen: a scrolling column with the heading and the caller's
 * children, and below it a footer that does not scroll. `WizardPage` keeps the button, the bar and
 * the children and passes the rest to `Heading`, which chooses its layout by the description and
 * its style. The space for the keyboard comes last, beneath the footer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { NoInternetBar } from '@/components/NoInternetBar';
import { FieldScroll } from '@/components/pages/FieldScroll';
import { KeyboardSpace } from '@/components/pages/KeyboardSpace';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { TitleText } from './TitleText';

export interface WizardPageProps {
  titleTl: TextKey;
  descriptionTl?: TextKey | undefined;
  /** A style of the kit in place of the wizard's own; a footnote leaves the page more room. */
  descriptionStyle?: 'footnote' | 'subhead';
  /** Fills the title and the description. */
  tp?: TextOptions | undefined;
  /** Reads "Next" unless it has a `tl`. */
  button: Partial<PrimaryButtonProps>;
  /**
   * Off unless asked for; the bar stands between the scrolling part and the footer.
   */
  hasOfflineBar?: boolean;
  children?: ReactNode;
}

function Heading(props: Pick<WizardPageProps, 'titleTl' | 'descriptionTl' | 'descriptionStyle' | 'tp'>) {
  const { titleTl, descriptionTl: tl, descriptionStyle, tp } = props;
  // A title alone brings its own margin of 34. With a description the surrounding View sets the
  // distances, so the title gets no style there.
  if (!tl) return <TitleText tl={titleTl} tp={tp} style={styles.title} />;
  // Only 'footnote' tightens the heading: a gap of 2 in place of 34, and a top margin of -8 that
  // cancels the column's padding of 8. 'subhead' changes the text style and keeps the wide
  // spacing.
  return (
    <View style={descriptionStyle === 'footnote' ? styles.tightHeading : styles.heading}>
      <TitleText tl={titleTl} tp={tp} />
      {descriptionStyle ? (
        <LegacyTText tl={tl} tp={tp} textStyle={descriptionStyle} color="neutralLight" textAlign="center" />
      ) : (
        <NText tl={tl} tp={tp} typeScale="bodySmall" color="neutralLight" align="center" />
      )}
    </View>
  );
}

/** One question of a set-up: it scrolls, while the button stays in reach above the keyboard. */
export function WizardPage({ button, hasOfflineBar, children, ...heading }: WizardPageProps) {
  // Added to the footer's own 20: an inset of 34 makes 54, and a phone without one keeps 20.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <FieldScroll tabIndex={0} bounces={false} contentContainerStyle={styles.column}>
        <Heading {...heading} />
        {children}
      </FieldScroll>
      {hasOfflineBar && <NoInternetBar stack />}
      <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>
        <PrimaryButton tl="common.next" {...button} />
      </View>
      <KeyboardSpace />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  column: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 20 },
  title: { marginBottom: 34 },
  heading: { gap: 34, marginBottom: 22 },
  tightHeading: { gap: 2, marginTop: -8, marginBottom: 12 },
  footer: { paddingHorizontal: 24, paddingTop: 12 },
});
