import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { NText, type NTextProps } from '@/components/text/NText';
import { Text } from '@/kit/text/Text';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { HeaderBack } from './HeaderBack';

interface LabelProps {
  /** False: a plain text that ignores presses. */
  touchable?: boolean;
  /** Any value lets touches through the centre. */
  pointerEvents?: ViewStyle['pointerEvents'];
}

interface LabelHeaderProps extends LabelProps {
  left?: ReactNode;
  center?: ReactNode;
  right?: ReactNode;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  /** Spoken for a label that is a glyph. */
  leftAccessibilityLabel?: string;
  rightAccessibilityLabel?: string;
  backButtonEnabled?: boolean;
  centered?: boolean;
  headerContainerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  leftLabelStyle?: StyleProp<TextStyle>;
  leftLabelProps?: NTextProps;
  rightContainerStyle?: StyleProp<ViewStyle>;
  rightLabelStyle?: StyleProp<TextStyle>;
  centerContainerStyle?: StyleProp<ViewStyle>;
  centerLabelStyle?: StyleProp<TextStyle>;
}

interface SideLabelProps extends LabelProps {
  content: ReactNode;
  spoken?: string | undefined;
  onPress?: (() => void) | undefined;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  labelProps?: NTextProps | undefined;
}

const isText = (content: ReactNode) => typeof content === 'string' || typeof content === 'number';

function SideLabel(props: SideLabelProps) {
  const { content, spoken, touchable = true, onPress, containerStyle, labelStyle, labelProps } = props;
  if (!touchable) return <Text style={[styles.plain, labelStyle]}>{content}</Text>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spoken}
      hitSlop={25}
      onPress={onPress}
      style={[styles.label, containerStyle]}
    >
      {isText(content) ? (
        <NText typeScale="heading4" {...labelProps} style={[styles.text, labelStyle]}>
          {content}
        </NText>
      ) : (
        content
      )}
    </Pressable>
  );
}

/** The top bar of screens that render their own: a label on either side and one between them. */
export function LabelHeader(props: LabelHeaderProps) {
  const { left, center, right, backButtonEnabled, centered, touchable, pointerEvents } = props;
  return (
    <View style={[styles.header, centered && styles.centered, props.headerContainerStyle]}>
      {(backButtonEnabled || left) && (
        <View style={styles.left}>
          {backButtonEnabled && (
            <View style={styles.back}>
              <HeaderBack />
            </View>
          )}
          {left && (
            <SideLabel
              content={left}
              spoken={props.leftAccessibilityLabel}
              touchable={touchable}
              onPress={props.onPressLeft}
              containerStyle={props.leftContainerStyle}
              labelStyle={props.leftLabelStyle}
              labelProps={props.leftLabelProps}
            />
          )}
        </View>
      )}
      {center && (
        <View style={[styles.center, props.centerContainerStyle, pointerEvents && styles.untouchable]}>
          {isText(center) ? (
            <NText typeScale="heading4" style={[styles.text, props.centerLabelStyle]}>
              {center}
            </NText>
          ) : (
            center
          )}
        </View>
      )}
      {right && (
        <SideLabel
          content={right}
          spoken={props.rightAccessibilityLabel}
          touchable={touchable}
          onPress={props.onPressRight}
          containerStyle={props.rightContainerStyle}
          labelStyle={props.rightLabelStyle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  centered: { alignSelf: 'center' },
  left: { flexDirection: 'row', alignItems: 'center' },
  back: { padding: 16 },
  label: { padding: 14 },
  center: { padding: 14, flexShrink: 1 },
  untouchable: { pointerEvents: 'none' },
  text: { maxWidth: '100%' },
  plain: { fontFamily: FONT_FAMILY_BODY, fontSize: 20, lineHeight: 25, letterSpacing: 0.38 },
});
