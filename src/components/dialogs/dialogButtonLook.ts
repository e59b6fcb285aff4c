import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { GuardedButtonProps } from '@/components/buttons/GuardedButton';
import type { TypeScale } from '@/components/text/typeScales';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';

export interface ActionLook {
  textColor?: ColorValueOrName | undefined;
  /** For a row that needs the connection, while there is none. */
  offlineTextColor?: ColorValueOrName | undefined;
  textComponent?: ReactElement | undefined;
  iconName?: GlyphName | undefined;
  iconSize?: number | undefined;
  iconComponent?: ReactElement | undefined;
  iconPosition?: 'left' | 'right' | undefined;
  iconStyle?: StyleProp<TextStyle>;
  typeScale?: TypeScale | undefined;
}

// Route parameters lie below the design system, which therefore completes their type from here.
declare module '@/navigation/params/dialogButton' {
  interface DialogButton extends ActionLook, Omit<GuardedButtonProps, 'onPress' | 'children'> {
    /** Counts where `textColor` is absent. */
    color?: ColorValueOrName | undefined;
  }
}
