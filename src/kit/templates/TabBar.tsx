import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { setTestID } from '@/kit/testIdentifier';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { BottomNotification, type BottomNotificationProps } from './BottomNotification';

interface TabRoute {
  routeName: string;
}

export interface TabNavigation {
  state: { routes: readonly TabRoute[]; index: number };
  navigate: (routeName: string) => void;
}

interface TabBarProps extends BottomNotificationProps {
  navigation: TabNavigation;
  renderIcon: (tab: { route: TabRoute; focused: boolean }) => GlyphName;
  getLabelText: (tab: { route: TabRoute }) => string | (() => string);
  /** The routes that get a tab. */
  display: readonly string[];
  /** Those with the raised round tab. */
  rounded?: readonly string[];
  isConnected: boolean;
  /** Takes the place of going to the route. */
  customAction?: Record<string, () => void>;
  /** The routes with a red dot. */
  badges?: readonly string[];
  mobileLegibilityDisabled?: boolean;
}

/** The main tabs, below the strip that tells of running work. */
export function TabBar(props: TabBarProps) {
  const {
    navigation,
    display,
    rounded = [],
    badges = [],
    customAction = {},
    mobileLegibilityDisabled,
  } = props;
  const { routes, index } = navigation.state;
  return (
    <SafeAreaViewFixed edges={['bottom']} style={styles.bar}>
      <BottomNotification {...props} />
      <View role="tablist" style={styles.row}>
        {routes.map((route, place) => {
          const { routeName } = route;
          if (!display.includes(routeName)) return null;
          const focused = place === index;
          const isRound = rounded.includes(routeName);
          const resting = isRound ? (props.isConnected ? 'blue' : 'grey03') : 'mistBlue04';
          const tabColor = focused ? 'blue' : resting;
          const glyph = props.renderIcon({ route, focused });
          const label = props.getLabelText({ route });
          const text = typeof label === 'function' ? label() : label;
          return (
            <TouchableOpacity
              key={routeName}
              {...setTestID(`tabBtn${routeName}`)}
              role="tab"
              aria-selected={focused}
              aria-label={text}
              activeOpacity={isRound ? 1 : 0.7}
              onPress={customAction[routeName] ?? (() => navigation.navigate(routeName))}
              style={[styles.tab, { height: mobileLegibilityDisabled ? 49 : 56 }]}
            >
              <View style={isRound && styles.round}>
                <LumoraIcon name={glyph} testID={glyph} size={28} color={tabColor} />
                {badges.includes(routeName) && <View style={styles.badge} />}
              </View>
              {!isRound && (
                <KitText
                  allowFontScaling={false}
                  textStyle={mobileLegibilityDisabled ? 'description' : 'subhead'}
                  color={tabColor}
                >
                  {text}
                </KitText>
              )}
            </TouchableOpacity>
          );
        })}
      </View>
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: color.white, borderTopWidth: 1, borderTopColor: color.mistBlue03 },
  row: { flexDirection: 'row', backgroundColor: color.white, zIndex: 99 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  round: {
    width: 68,
    height: 68,
    marginTop: -22,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.mistBlue03,
    backgroundColor: color.white,
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 1,
    width: 8,
    height: 8,
    borderRadius: 6,
    backgroundColor: color.red,
  },
});
