import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import type { CopiedToastHandle } from '@/components/useCopiedFade';
import { useTranslate } from '@/i18n/useTranslate';
import { clipboard } from '@/platform/clipboard';
import { ProfileEmailCopiedToast } from './ProfileEmailCopiedToast';

interface CopyAddressButtonProps {
  address: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A bar that puts the frames' e-mail address on the clipboard and says so. */
export function CopyAddressButton({ address, style, children }: CopyAddressButtonProps) {
  const t = useTranslate();
  const bubble = useRef<CopiedToastHandle>(null);
  function copy() {
    clipboard.setText(address);
    bubble.current?.show();
  }
  return (
    <View>
      <GuardedButton
        testID="copyAddress"
        accessibilityLabel={t('users.copyAddress', { address })}
        onPress={copy}
        style={[styles.bar, style]}
      >
        {children}
      </GuardedButton>
      <ProfileEmailCopiedToast ref={bubble} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
