import { Pressable, StyleSheet } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { keepCaret, keepFocus } from './keepFocus';

interface PasswordEyeProps {
  isMasked: boolean;
  size: number;
  onToggle: () => void;
}

/** Shows and hides what was typed into a password field; it is as high as the field. */
export function PasswordEye({ isMasked, size, onToggle }: PasswordEyeProps) {
  const t = useTranslate();
  return (
    <Pressable
      {...keepFocus}
      onPress={() => {
        keepCaret();
        onToggle();
      }}
      role="switch"
      aria-checked={!isMasked}
      accessibilityLabel={t('common.showPassword')}
      style={styles.area}
    >
      <LumoraIcon
        name={isMasked ? 'eye' : 'eye-slash'}
        testID={isMasked ? 'Eye' : 'EyeSlash'}
        size={size}
        color="mistBlue04"
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { width: 44, minHeight: 38, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
