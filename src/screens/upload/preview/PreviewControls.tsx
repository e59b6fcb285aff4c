/*
 * Draws the caption, the tools, the send button and any `children` over a gradient at the bottom
 * of the preview. It keeps no state: the parent decides which tools appear by passing or leaving
 * out their handlers, and a press goes straight back through them. Caption, trim and edit open
 * something and so share one press window, while delete and send are each throttled on their own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { OverlayTitle } from '@/components/text/OverlayTitle';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { covered } from '@/kit/spoken/covered';
import { color } from '@/kit/theme/colorPalette';
import { isAndroid } from '@/platform/os';
import { selectMobileLegibilityDisabled } from '@/state/selectors';
import { PreviewTool, TOOLS_WINDOW } from './PreviewTool';

interface PreviewControlsProps {
  /**
   * Empty text draws no caption and leaves the gradient evenly spread. With text the shade is at
   * its full strength from a fifth of the height downwards.
   */
  caption: string;
  /** Absent where the item or the preview does not offer the tool. */
  onCaption?: (() => void) | undefined;
  onTrim?: (() => void) | undefined;
  /**
   * This tool wears a badge, so `PreviewTool` sets no label of its own and the spoken name comes
   * from the words shown.
   */
  onEdit?: (() => void) | undefined;
  /**
   * Throttled for only 150 ms and outside the shared window, so that several items can be removed
   * in quick succession.
   */
  onDelete?: (() => void) | undefined;
  /**
   * The one handler that is required: send stays in the row even when no tool is offered.
   */
  onSend: () => void;
  /**
   * `UploadPreview` sets this while items are being prepared or sent, and while a tool lies over
   * the picture.
   */
  isCovered: boolean;
  /**
   * Goes beneath the row of buttons, still above the bottom inset; the preview puts its thumbnails
   * here.
   */
  children?: ReactNode;
}

const shade = `rgba(0, 0, 0, ${isAndroid ? 0.4 : 0.6})`;

/** What lies over the lower edge of the picture; touches between the buttons reach the picture. */
export function PreviewControls(props: PreviewControlsProps) {
  const { caption, onCaption, onTrim, onEdit, onDelete, onSend, isCovered, children } = props;
  const t = useTranslate();
  const { bottom, left, right } = useSafeAreaInsets();
  const mobileLegibilityDisabled = useSelector(selectMobileLegibilityDisabled);
  return (
    <LinearGradient
      {...covered(isCovered)}
      colors={['transparent', shade]}
      // White words over a white picture need the whole shade.
      locations={caption ? [0, 0.2] : undefined}
      style={[styles.overlay, { paddingBottom: bottom + 12, paddingLeft: left, paddingRight: right }]}
    >
      {!!caption && (
        <OverlayTitle
          withShadow
          numberOfLines={3}
          mobileLegibilityDisabled={mobileLegibilityDisabled}
          style={styles.caption}
          testID="previewCaption"
        >
          {caption}
        </OverlayTitle>
      )}
      <View style={styles.row}>
        {onCaption && (
          <PreviewTool
            {...TOOLS_WINDOW}
            icon="caption"
            label={t('contents.caption')}
            testID="Caption"
            onPress={onCaption}
          />
        )}
        {onTrim && (
          <PreviewTool
            {...TOOLS_WINDOW}
            icon="video-trim"
            label={t('contents.trim')}
            testID="Trim"
            onPress={onTrim}
          />
        )}
        {onEdit && (
          <PreviewTool
            {...TOOLS_WINDOW}
            icon="edit"
            label={t('common.edit')}
            testID="Edit"
            onPress={onEdit}
            badge={
              <LinearGradient colors={[color.blueGradientStart, color.blueGradientEnd]} style={styles.badge}>
                <NText tl="common.new" typeScale="bodyxss" color="white" />
              </LinearGradient>
            }
          />
        )}
        {onDelete && (
          <PreviewTool
            throttleTime={150}
            icon="trash"
            label={t('common.delete')}
            testID="Delete"
            onPress={onDelete}
          />
        )}
        <GuardedButton
          throttleTime={1000}
          accessibilityLabel={t('common.send')}
          testID="PhotoSend"
          onPress={onSend}
          style={styles.send}
        >
          <LumoraIcon name="back" size={28} color="white" style={styles.turned} />
        </GuardedButton>
      </View>
      {children}
    </LinearGradient>
  );
}

/**
 * `box-none` is needed on the row as well as on the overlay, since either one would catch the
 * touches between the buttons by itself. The caption takes no touches, as up to three lines of it
 * cover the picture. The automatic left margin keeps send at the right edge however many tools
 * come before it, and `turned` makes the back arrow point forward.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 12,
    paddingTop: 32,
    pointerEvents: 'box-none',
  },
  caption: { marginHorizontal: 16, lineHeight: 26, pointerEvents: 'none' },
  row: { flexDirection: 'row', gap: 4, paddingHorizontal: 12, pointerEvents: 'box-none' },
  send: {
    width: 56,
    height: 56,
    marginLeft: 'auto',
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.blue,
  },
  badge: {
    position: 'absolute',
    top: -4,
    right: -8,
    paddingHorizontal: 5,
    borderRadius: 8,
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
