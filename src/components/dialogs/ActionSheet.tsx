import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { useTranslate } from '@/i18n/useTranslate';
import { color as palette } from '@/kit/theme/colorPalette';
import type { DialogButton, DialogTexts } from '@/navigation/params/dialogButton';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { ActionButtonText } from './ActionButtonText';
import { ActionSheetBox } from './ActionSheetBox';
import { arrangeActions } from './arrangeActions';
import { DialogHeader, useDialogLabel } from './DialogHeader';
import { useSheetWidth } from './dialogWidths';
import { SheetContainer } from './SheetContainer';
import { useSheetMaxHeight } from './useSheetMaxHeight';

export interface ActionSheetProps extends DialogTexts {
  /** Takes the place of closing the route. */
  onDismiss?: (() => void) | undefined;
}

const HEADER_HEIGHT = 60;

/** Actions at the bottom edge, under a title and a description. It belongs into a route over the previous screen. */
export function ActionSheet(props: ActionSheetProps) {
  const t = useTranslate();
  const { titleTl, descriptionTl, contentComponent, buttons, cancelButtonIndex } = props;
  const close = useCloseScreen();
  const dismiss = props.onDismiss ?? close;
  const { bottom } = useSafeAreaInsets();
  const { rows, cancel } = arrangeActions(buttons, cancelButtonIndex, isIOS);
  const maxHeight = useSheetMaxHeight();
  const width = useSheetWidth();
  const [heights, setHeights] = useState({ list: 0, content: 0 });
  const scrolls = heights.list > 0 && heights.content > heights.list + 1;
  const hasTexts = Boolean(titleTl || descriptionTl) && !contentComponent;

  const row = ({ key, color, textColor, onPress, ...button }: DialogButton) => (
    <ActionButtonText
      {...button}
      textColor={textColor ?? color}
      onPress={() => (onPress ? onPress(close) : dismiss())}
      style={[!isIOS && styles.startRow, button.style]}
    />
  );
  return (
    <SheetContainer
      label={useDialogLabel(props) ?? t('common.more')}
      onDismiss={dismiss}
      grabHeight={scrolls ? HEADER_HEIGHT : undefined}
    >
      <View style={{ width, maxHeight }}>
        <ActionSheetBox>
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            // A list that could scroll keeps the finger for itself, and the sheet could not be pulled down.
            scrollEnabled={scrolls}
            onLayout={({ nativeEvent }) => {
              const list = nativeEvent.layout.height;
              setHeights(({ content }) => ({ list, content }));
            }}
            onContentSizeChange={(_, content) => setHeights(({ list }) => ({ list, content }))}
            style={styles.list}
          >
            {(hasTexts || contentComponent) && <DialogHeader {...props} />}
            <View style={!isIOS && [styles.air, hasTexts && styles.underTexts]}>
              {rows.map((button, index) => (
                <Fragment key={button.key ?? button.tl ?? index}>
                  {isIOS && <ButtonDivider />}
                  {row(button)}
                </Fragment>
              ))}
            </View>
          </ScrollView>
          {!isIOS && <View style={{ height: bottom }} />}
        </ActionSheetBox>
        {cancel && <View style={styles.cancel}>{row(cancel)}</View>}
        {isIOS && <View style={{ height: bottom, backgroundColor: palette.white }} />}
      </View>
    </SheetContainer>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  startRow: { paddingHorizontal: 30, alignItems: 'flex-start' },
  air: { paddingVertical: 8 },
  // No line parts the first row from the texts, which keep their distance by themselves.
  underTexts: { marginTop: -20 },
  cancel: { borderTopWidth: 8, borderTopColor: palette.grey100, backgroundColor: palette.white },
});
