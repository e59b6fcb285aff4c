import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { KitAvatar, type KitAvatarProps } from '@/kit/display/KitAvatar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAvatarBadge } from './useAvatarBadge';
import type { AvatarHost } from './useAvatarSources';

interface EditableAvatarProps extends Pick<KitAvatarProps, 'firstName' | 'lastName' | 'size'> {
  host: AvatarHost;
  onOffline: () => void;
  /** Where the badge sits on the picture's bottom edge. */
  badgeStyle: StyleProp<ViewStyle>;
}

export function EditableAvatar({ host, onOffline, badgeStyle, ...avatar }: EditableAvatarProps) {
  const t = useTranslate();
  const { source, glyph, onPress } = useAvatarBadge(host, onOffline);
  return (
    <GuardedButton
      testID={glyph}
      accessibilityLabel={t('avatar.changePicture')}
      onPress={onPress}
      style={styles.avatar}
    >
      <KitAvatar {...avatar} source={source} />
      <View style={[styles.badge, badgeStyle]}>
        <LumoraIcon name={glyph} size={16} color="blue" />
      </View>
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  avatar: { alignSelf: 'center' },
  badge: {
    position: 'absolute',
    bottom: -2,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
  },
});
