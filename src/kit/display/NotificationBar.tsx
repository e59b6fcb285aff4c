/*
 * Shows a strip fixed above the bottom edge, holding a centred row of pieces and, while something
 * is being uploaded, a progress line over its top border. The strip fills in colour, text style
 * and spacing on its direct children. The text piece also passes its words to useAnnouncement, so
 * the message is not only seen.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAnnouncement } from '@/kit/spoken/announce';
import { KitText, type KitTextProps } from '@/kit/text/KitText';
import { type ColorValueOrName, resolveColor } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';
import { isIOS } from '@/platform/os';
import { ProgressBar } from './ProgressBar';

interface NotificationBarProps {
  bgColor: ColorValueOrName;
  /** Of the line along the top edge. */
  borderColor: ColorValueOrName;
  children?: ReactNode;
  extraStyle?: StyleProp<ViewStyle>;
  /** From 0 to 1; negative while no fraction is known. */
  uploadProgress?: number;
  isAnimating?: boolean;
}

interface PieceProps {
  color?: ColorValueOrName;
  textStyle?: TextStyleName;
  style?: StyleProp<TextStyle>;
  opacity?: number;
}

/** A strip near the bottom of the screen with one short message. */
export function NotificationBar(props: NotificationBarProps) {
  const t = useTranslate();
  const { bgColor, borderColor, children, extraStyle, uploadProgress = -1, isAnimating = false } = props;
  // A bottom inset on iOS stands for the home indicator, and the strip then sits at 60 instead of
  // 30. Insets on other platforms do not move it.
  const hasHomeIndicator = useSafeAreaInsets().bottom > 0 && isIOS;
  // The default progress of -1 makes the line run without a fraction, while 0 already counts as a
  // known one. Without isAnimating no line is drawn, whatever the progress. In the row, a child's
  // own colour and text style win over the defaults, but the shared margin comes after its style
  // and wins over that. Bare strings and numbers are dropped, so words have to come inside a text
  // piece.
  return (
    <View
      role="status"
      style={[
        styles.strip,
        {
          bottom: hasHomeIndicator ? 60 : 30,
          backgroundColor: resolveColor(bgColor),
          borderTopColor: resolveColor(borderColor),
        },
        extraStyle,
      ]}
    >
      {isAnimating && (
        <ProgressBar
          label={t('contents.uploading')}
          progress={uploadProgress}
          indeterminate={uploadProgress < 0}
          style={styles.progress}
        />
      )}
      <View style={styles.row}>
        {Children.map(children, child =>
          isValidElement<PieceProps>(child)
            ? cloneElement(child, {
                color: child.props.color ?? 'mistBlue05',
                textStyle: child.props.textStyle ?? 'footnote',
                style: [child.props.style, styles.piece],
              })
            : null,
        )}
      </View>
    </View>
  );
}

/**
 * Only a single plain string is passed on to be announced. Text mixed with values or elements
 * reaches this piece as an array and is shown without an announcement.
 */
function Message({ style, ...rest }: KitTextProps) {
  useAnnouncement(typeof rest.children === 'string' ? rest.children : undefined);
  return <KitText {...rest} style={[styles.message, style]} />;
}

NotificationBar.Text = Message;
NotificationBar.Icon = LumoraIcon;

/**
 * The progress line takes no room in the strip: it is placed absolutely, and its top of -2 lifts
 * it onto the border, which is 2 thick like the line's default height. Its zero margin cancels the
 * 14 that ProgressBar has by itself.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    width: '100%',
    height: 72,
    paddingTop: 10,
    borderTopWidth: 2,
    opacity: 0.9,
  },
  progress: { marginVertical: 0, position: 'absolute', top: -2, left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginHorizontal: 16 },
  piece: { marginHorizontal: 5 },
  message: { alignSelf: 'center', flexShrink: 1 },
});
