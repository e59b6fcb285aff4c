import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { NoInternetBar } from '@/components/NoInternetBar';
import { KeyboardSpace } from '@/components/pages/KeyboardSpace';
import { NText } from '@/components/text/NText';
import type { TextKey, TextOptions } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { TitleText } from './TitleText';

export interface WizardPageProps {
  titleTl: TextKey;
  descriptionTl?: TextKey | undefined;
  /** Fills the title and the description. */
  tp?: TextOptions | undefined;
  /** Reads "Next" unless it has a `tl`. */
  button: Partial<PrimaryButtonProps>;
  hasOfflineBar?: boolean;
  children?: ReactNode;
}

/** One question of a set-up: it scrolls, while the button stays in reach above the keyboard. */
export function WizardPage({ titleTl, descriptionTl, tp, button, hasOfflineBar, children }: WizardPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <ScrollView
        tabIndex={0}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.column}
      >
        <TitleText tl={titleTl} tp={tp} style={styles.title} />
        {descriptionTl && (
          <NText
            tl={descriptionTl}
            tp={tp}
            typeScale="bodySmall"
            color="neutralLight"
            align="center"
            mb={22}
          />
        )}
        {children}
      </ScrollView>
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
  footer: { paddingHorizontal: 24, paddingTop: 12 },
});
