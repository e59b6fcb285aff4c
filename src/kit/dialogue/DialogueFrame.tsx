import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { Loading } from '@/kit/display/Loading';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitModal, type KitModalProps } from '@/kit/modals/KitModal';
import { OpeningShield } from '@/kit/modals/OpeningShield';
import { throttleWrapper } from '@/kit/press/pressGuards';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { Toast } from '@/kit/toaster/Toast';
import { isBrowser } from '@/platform/os';

export interface DialogueProps extends Omit<KitModalProps, 'centerContent' | 'accessibilityLabel'> {
  /** Shows the close glyph; what it does is up to `onRequestClose`. */
  withClose?: boolean;
  /** Shows a busy card in place of the dialogue. */
  loading?: boolean;
  withText?: boolean;
  text?: string;
  contentStyle?: StyleProp<ViewStyle>;
}

interface DialogueFrameProps extends Omit<DialogueProps, 'contentStyle'> {
  label: string;
  cardStyle: StyleProp<ViewStyle>;
  children: ReactNode;
}

const ThrottledTouchable = throttleWrapper(TouchableOpacity);

/** The card with its close glyph, and the busy card that takes its place. */
export function DialogueFrame(props: DialogueFrameProps) {
  const t = useTranslate();
  const { withClose = true, loading = false, withText = true, text = '', ...frame } = props;
  const { label, cardStyle, children, ...modal } = frame;
  const { onRequestClose } = modal;
  return (
    <KitModal {...modal} accessibilityLabel={label} centerContent isBusy={loading}>
      {loading ? (
        <Toast theme="light">
          <Loading indeterminate withText={withText} text={text} />
        </Toast>
      ) : (
        <View
          role="dialog"
          aria-modal
          accessibilityViewIsModal
          // Android would stop at it as well as at the texts.
          aria-label={isBrowser ? label : undefined}
          style={[styles.card, cardStyle]}
        >
          {withClose && (
            <ThrottledTouchable
              accessibilityRole="button"
              accessibilityLabel={t('common.close')}
              activeOpacity={0.7}
              hitSlop={14}
              onPress={() => onRequestClose?.(undefined as never)}
              style={styles.close}
            >
              <LumoraIcon name="close" testID="Close" size={16} color="mistBlue04" />
            </ThrottledTouchable>
          )}
          {children}
          {/* The card that follows the busy one may have another button in the same place. */}
          <OpeningShield />
        </View>
      )}
    </KitModal>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    backgroundColor: color.white,
    boxShadow: `0 4px 12px ${transparentize(color.mistBlue05, 70)}`,
  },
  close: { position: 'absolute', top: 10, right: 8, zIndex: 1 },
});
