import { Fragment, type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { useTranslate } from '@/i18n/useTranslate';
import { color as palette } from '@/kit/theme/colorPalette';
import type { DialogButton, DialogTexts } from '@/navigation/params/dialogButton';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { ActionButtonText } from './ActionButtonText';
import type { ActionDescriptionProps } from './ActionDescription';
import { answersFitBeside } from './answersFitBeside';
import { DialogBox } from './DialogBox';
import { DialogContainer } from './DialogContainer';
import { DialogHeader, useDialogLabel } from './DialogHeader';
import { useDialogWidth } from './dialogWidths';

export interface ActionDialogProps extends DialogTexts {
  /** Shown as it is when there is no `descriptionTl`. */
  description?: string | undefined;
  descriptionColor?: ActionDescriptionProps['textColor'];
  descriptionStyle?: ActionDescriptionProps['textStyle'];
  isVertical?: boolean | undefined;
  /** Takes the place of closing the route. */
  onDismiss?: (() => void) | undefined;
  /** False: only the buttons close the dialog. */
  dismissable?: boolean | undefined;
  containerKey?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

function ColumnLine() {
  return (
    <View style={styles.column}>
      <View style={styles.share} />
      <View style={styles.line} />
      <View style={styles.share} />
    </View>
  );
}

/** Words that are too long for the card scroll; only then does a keyboard stop at them. */
function Words({ children }: { children: ReactNode }) {
  const heights = useRef({ room: Infinity, content: 0 });
  const [scrolls, setScrolls] = useState(false);
  function measured(part: 'room' | 'content', height: number) {
    heights.current[part] = height;
    setScrolls(heights.current.content > heights.current.room + 1);
  }
  return (
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      {...(scrolls && { tabIndex: 0 })}
      onLayout={({ nativeEvent }) => measured('room', nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => measured('content', height)}
      style={styles.content}
    >
      {children}
    </ScrollView>
  );
}

/** A question or a message in the middle of the screen. It belongs into a route over the previous screen. */
export function ActionDialog(props: ActionDialogProps) {
  const { buttons = [], dismissable, containerKey, style } = props;
  const t = useTranslate();
  const dialogWidth = useDialogWidth();
  const isVertical = props.isVertical || !answersFitBeside(t, buttons, dialogWidth);
  const close = useCloseScreen();
  const dismiss = props.onDismiss ?? close;

  const answer = ({ key, color, textColor, onPress, ...button }: DialogButton) => (
    <ActionButtonText
      align="center"
      {...button}
      textColor={textColor ?? color}
      onPress={() => (onPress ? onPress(close) : dismiss())}
      style={[!isVertical && styles.besides, button.style]}
    />
  );
  return (
    <DialogContainer
      label={useDialogLabel(props) ?? props.description ?? t('common.dialog')}
      onDismiss={dismiss}
      dismissable={dismissable}
      containerKey={containerKey}
    >
      <DialogBox style={style}>
        <Words>
          <DialogHeader {...props} />
        </Words>
        {buttons.length > 0 && <ButtonDivider />}
        <View style={!isVertical && styles.row}>
          {buttons.map((button, index) => (
            <Fragment key={button.key ?? button.tl ?? index}>
              {index > 0 && (isVertical ? <ButtonDivider /> : <ColumnLine />)}
              {answer(button)}
            </Fragment>
          ))}
        </View>
      </DialogBox>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'stretch' },
  besides: { flex: 1, paddingHorizontal: 8 },
  column: { width: StyleSheet.hairlineWidth },
  share: { flex: 1 },
  line: { flex: 2, backgroundColor: palette.mistBlue03 },
});
