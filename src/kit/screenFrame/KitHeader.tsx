import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/i18n/useTranslate';
import { KitAvatar, type KitAvatarProps } from '@/kit/display/KitAvatar';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';
import { type HeaderButtonRecord, KitHeaderButton, overPicture } from './KitHeaderButton';
import { SafeAreaViewFixed } from './SafeAreaViewFixed';

export interface HeaderOptions {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  isSensitiveTitle?: boolean;
  subtitle?: ReactNode;
  subtitleStyle?: StyleProp<TextStyle>;
  avatar?: Pick<KitAvatarProps, 'firstName' | 'lastName' | 'size' | 'source'>;
  /** The header lies over the screen's content. */
  headerTransparent?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  hideBackButton?: boolean;
  backIcon?: GlyphName;
  onPressBack?: () => void;
  leftButtons?: readonly HeaderButtonRecord[];
  rightButtons?: readonly HeaderButtonRecord[];
}

interface KitHeaderProps {
  navigation: { goBack: () => void };
  scene: { index?: number; descriptor: { options: HeaderOptions } };
}

const NOTCH = 40;

/** The header of a stack screen, rendered from the options of its scene. */
export function KitHeader({ navigation, scene }: KitHeaderProps) {
  const t = useTranslate();
  const { options } = scene.descriptor;
  const { title, subtitle, avatar, leftButtons = [], rightButtons = [], onPressBack } = options;
  const isOver = options.headerTransparent === true;
  const hasNotch = useSafeAreaInsets().top > NOTCH;
  const [actionWidth, setActionWidth] = useState(0);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    setActionWidth(widest => Math.max(widest, width));
  };
  const goBack = () => (typeof onPressBack === 'function' ? onPressBack() : navigation.goBack());
  const hasBack = !options.hideBackButton && (scene.index ?? 0) > 0;
  const button = (record: HeaderButtonRecord) => (
    <KitHeaderButton key={record.icon || record.text} {...record} transparent={isOver} />
  );
  const onPicture = isOver && overPicture;

  return (
    <SafeAreaViewFixed style={[isOver ? styles.over : styles.solid, options.headerStyle]}>
      {isOver && (
        <LinearGradient
          colors={[`rgba(0, 0, 0, ${isIOS ? 0.6 : 0.4})`, 'transparent']}
          style={[styles.gradient, { height: isIOS ? (hasNotch ? 96 : 48) : 22 }]}
        />
      )}
      <StatusBar
        barStyle={isOver ? 'light-content' : 'dark-content'}
        backgroundColor={isOver ? 'black' : 'white'}
      />
      <View style={styles.bar}>
        <View style={[styles.actions, styles.left]} onLayout={measure}>
          {hasBack &&
            button({
              icon: options.backIcon ?? 'arrow-left-thick',
              accessibilityLabel: t('common.goBack'),
              onPress: goBack,
            })}
          {leftButtons.map(button)}
        </View>
        {avatar && (
          <View style={styles.avatar}>
            <KitAvatar {...avatar} />
          </View>
        )}
        <View style={{ paddingHorizontal: Math.max(0, actionWidth - 12) }}>
          {!!title && (
            <KitText
              accessibilityRole="header"
              textStyle="headline"
              color={isOver ? 'white' : 'black'}
              textAlign="center"
              numberOfLines={1}
              isSensitive={options.isSensitiveTitle ?? false}
              style={[onPicture, options.titleStyle]}
            >
              {title}
            </KitText>
          )}
          {typeof subtitle === 'string' ? (
            <KitText
              textStyle="caption1"
              color={isOver ? 'white' : 'grey03'}
              textAlign="center"
              numberOfLines={1}
              style={[onPicture, options.subtitleStyle]}
            >
              {subtitle}
            </KitText>
          ) : (
            subtitle && <View style={styles.subtitle}>{subtitle}</View>
          )}
        </View>
        <View style={[styles.actions, styles.right]} onLayout={measure}>
          {rightButtons.map(button)}
        </View>
      </View>
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  solid: { backgroundColor: color.white },
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: { height: 44, paddingHorizontal: 16, justifyContent: 'center' },
  actions: { position: 'absolute', top: 0, height: 44, flexDirection: 'row', zIndex: 1 },
  left: { left: 4 },
  right: { right: 4 },
  avatar: { ...StyleSheet.absoluteFill, paddingLeft: 45, justifyContent: 'center', pointerEvents: 'none' },
  subtitle: { alignItems: 'center' },
});
