/*
 * Renders a row of equally wide tabs from the routes in the navigation state and marks the one at
 * the current index. The bar keeps no selection of its own: a press asks the navigation to change,
 * and the new index arrives with the next props. The caller supplies icons, labels and, for single
 * routes, an action that replaces the navigation.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { setTestID } from '@/kit/testIdentifier';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import type { TabNavigation } from './TabBar';

type TabRoute = TabNavigation['state']['routes'][number];

interface TopTabBarProps {
  navigation: TabNavigation;
  /**
   * An empty string leaves the icon out. The function learns whether the tab has focus, so it can
   * return another glyph for it.
   */
  renderIcon: (tab: { route: TabRoute; focused: boolean }) => GlyphName | '';
  /**
   * Called twice per tab: screen readers get the text as it is, while the visible one is put in
   * capitals.
   */
  getLabelText: (tab: { route: TabRoute }) => string;
  /** Takes the place of going to the route. */
  customAction?: Record<string, (props: TopTabBarProps) => void>;
}

/** Underlined tabs at the top of a screen. */
export function TopTabBar(props: TopTabBarProps) {
  const { navigation, renderIcon, getLabelText, customAction = {} } = props;
  return (
    <SafeAreaViewFixed style={styles.bar}>
      <View role="tablist" style={styles.row}>
        {navigation.state.routes.map((route, place) => {
          // The name serves as React key, test id and key into `customAction`, so it has to be
          // unique among the routes.
          const { routeName } = route;
          const focused = place === navigation.state.index;
          const glyph = renderIcon({ route, focused });
          const tabColor = focused ? 'mistBlue05' : 'mistBlue04';
          const action = customAction[routeName];
          return (
            <TouchableOpacity
              key={routeName}
              {...setTestID(`tabBtn${routeName}`)}
              accessibilityRole="tab"
              accessibilityLabel={getLabelText({ route })}
              aria-selected={focused}
              activeOpacity={0.7}
              onPress={() => (action ? action(props) : navigation.navigate(routeName))}
              style={styles.tab}
            >
              <View style={[styles.content, focused && styles.focused]}>
                {!!glyph && <LumoraIcon name={glyph} testID={glyph} color={tabColor} style={styles.icon} />}
                <KitText textStyle="subhead" color={tabColor}>
                  {getLabelText({ route }).toUpperCase()}
                </KitText>
              </View>
            </TouchableOpacity>
          );
        })}
      </View>
    </SafeAreaViewFixed>
  );
}

/**
 * Each tab has a transparent bottom border of 2, and focus just colours it. Adding the border on
 * focus instead would make the content jump.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: color.white },
  row: { flexDirection: 'row', height: 44, borderBottomWidth: 1, borderBottomColor: color.mistBlue03 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 7,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  focused: { borderBottomColor: color.mistBlue05 },
  icon: { marginRight: 8 },
});
