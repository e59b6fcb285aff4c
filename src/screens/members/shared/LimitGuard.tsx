import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';

interface LimitGuardProps {
  isMaxMember: boolean;
  /** Says that there is no room. */
  onPressFull: () => void;
  /** Takes the whole height that is left. */
  fills?: boolean;
  children: ReactNode;
}

/** Takes every touch of the controls that invite while nobody else can be invited; they keep what they hold. */
export function LimitGuard({ isMaxMember, onPressFull, fills, children }: LimitGuardProps) {
  const t = useTranslate();
  return (
    <View style={[styles.aboveList, fills && styles.fill]}>
      <View aria-hidden={isMaxMember} style={fills && styles.fill}>
        {children}
      </View>
      {isMaxMember && (
        <GuardedButton
          buttonComponent={Pressable}
          accessibilityLabel={t('playlists.inviteMembers')}
          disabled
          onPressDisabled={onPressFull}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ aboveList: { zIndex: 1 }, fill: { flex: 1 } });
