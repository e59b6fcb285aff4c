/*
 * Draws the row of main tabs with the notification strip above it and, if content is given, a
 * dialogue. The navigation state supplies the routes, their order and the focused one; `display`
 * merely filters them. For each tab the bar works out colour, label and dot and hands them to a
 * round or a flat variant. A press runs the owner's custom action for that route, or else
 * navigates there.
 */
import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { setTestID } from '@/kit/testIdentifier';
import { KitText } from '@/kit/text/KitText';
import { type ColorName, color, transparentize } from '@/kit/theme/colorPalette';
import { BottomNotification, type BottomNotificationProps } from './BottomNotification';
import { TabBarDialogue, type TabBarDialogueContent } from './TabBarDialogue';

export interface TabRoute {
  routeName: string;
}

export interface TabNavigation {
  /**
   * `index` counts in the full list of routes, including those without a tab.
   */
  state: { routes: readonly TabRoute[]; index: number };
  navigate: (routeName: string) => void;
}

interface TabBarProps extends BottomNotificationProps {
  navigation: TabNavigation;
  renderIcon: (tab: { route: TabRoute; focused: boolean }) => GlyphName;
  /**
   * May return a function, which is then called on each render to get the text.
   */
  getLabelText: (tab: { route: TabRoute }) => string | (() => string);
  /** The routes that get a tab. */
  display: readonly string[];
  /** Those with the raised round tab. */
  rounded?: readonly string[];
  /**
   * Affects only the resting colour of round tabs.
   */
  isConnected: boolean;
  /** Takes the place of going to the route; it may open the dialogue, if there is one. */
  customAction?: Record<string, (dialogue: ModalHandle | null) => void>;
  friendBadge?: boolean;
  photosBadge?: boolean;
  shopBadge?: boolean;
  moreBadge?: boolean;
  /** Hears of a press on the shop. */
  onTrack?: () => void;
  dialogue?: TabBarDialogueContent | undefined;
  /**
   * Called when the dialogue asks to be closed; it has no effect without `dialogue`.
   */
  onRequestClose?: () => void;
  /** True while the user's large text is off. */
  mobileLegibilityDisabled?: boolean;
}

interface TabProps {
  glyph: GlyphName;
  label: string;
  color: ColorName;
  hasBadge: boolean;
  isSmall: boolean;
}

/**
 * Shows no text and leaves `label` unused; the touchable around it still carries the label for
 * screen readers.
 */
function RoundTab({ glyph, color: tabColor, hasBadge }: TabProps) {
  return (
    <View style={styles.disc}>
      <View style={styles.ring}>
        <TabIcon glyph={glyph} color={tabColor} hasBadge={hasBadge} />
      </View>
    </View>
  );
}

/**
 * Font scaling is off because the tab has a fixed height of 49 or 56, which enlarged text could
 * outgrow.
 */
function FlatTab({ glyph, label, color: tabColor, hasBadge, isSmall }: TabProps) {
  return (
    <>
      <TabIcon glyph={glyph} color={tabColor} hasBadge={hasBadge} />
      <KitText
        allowFontScaling={false}
        textStyle={isSmall ? 'description' : 'subhead'}
        textSize="default"
        color={tabColor}
        numberOfLines={1}
      >
        {label}
      </KitText>
    </>
  );
}

function TabIcon({ glyph, color: tabColor, hasBadge }: Pick<TabProps, 'glyph' | 'color' | 'hasBadge'>) {
  return (
    <View>
      <LumoraIcon name={glyph} testID={glyph} size={28} color={tabColor} />
      {hasBadge && <View testID="tabBadge" style={styles.badge} />}
    </View>
  );
}

/** The main tabs, below the strip that tells of running work. */
export function TabBar(props: TabBarProps) {
  const { navigation, display, rounded = [], isConnected, customAction = {}, dialogue } = props;
  const { mobileLegibilityDisabled: isSmall = false } = props;
  // Stays null as long as no `dialogue` is rendered, and custom actions have to expect that.
  const defaultDialogue = useRef<ModalHandle>(null);
  // The keys are route names. A route that is not listed here gets no dot.
  const badges: Record<string, boolean | undefined> = {
    Friends: props.friendBadge,
    Photos: props.photosBadge,
    Shop: props.shopBadge,
    MoreTab: props.moreBadge,
  };

  function press({ routeName }: TabRoute) {
    // Comes before the choice below, so a press on the shop is reported whether it navigates or
    // runs a custom action.
    if (routeName === 'Shop') props.onTrack?.();
    const action = customAction[routeName];
    // The ref is read at the time of the press, when the dialogue is mounted; during rendering it
    // could still be null.
    if (action) action(defaultDialogue.current);
    else navigation.navigate(routeName);
  }

  // The bottom inset becomes padding inside the bar, so its white reaches the screen's edge. The
  // strip receives all the props, which means that a `style` given to the bar ends up on the
  // strip's inner row.
  return (
    <SafeAreaViewFixed edges={['bottom']} style={styles.bar}>
      <BottomNotification {...props} />
      <View role="tablist" style={styles.row}>
        {navigation.state.routes.map((route, place) => {
          const { routeName } = route;
          if (!display.includes(routeName)) return null;
          // Must use the place in the unfiltered list. With Photos, Frames, Friends and Shop, and
          // Friends not displayed, index 3 is still Shop, although it is the third tab on screen.
          const focused = place === navigation.state.index;
          const isRound = rounded.includes(routeName);
          // A connected round tab is blue at rest as well as in focus. Offline it rests in grey,
          // but turns blue when focused.
          const resting = isRound ? (isConnected ? 'blue' : 'grey03') : 'mistBlue04';
          const text = props.getLabelText({ route });
          const label = typeof text === 'function' ? text() : text;
          // Both variants are defined outside the component, so a new render updates the tab
          // instead of remounting it.
          const Tab = isRound ? RoundTab : FlatTab;
          return (
            <TouchableOpacity
              key={routeName}
              {...setTestID(`tabBtn${routeName}`)}
              accessibilityRole="tab"
              aria-selected={focused}
              aria-label={label}
              activeOpacity={isRound ? 1 : 0.7}
              onPress={() => press(route)}
              style={[styles.tab, { height: isSmall ? 49 : 56 }, isRound && styles.raised]}
            >
              <Tab
                glyph={props.renderIcon({ route, focused })}
                label={label}
                color={focused ? 'blue' : resting}
                hasBadge={!!badges[routeName]}
                isSmall={isSmall}
              />
            </TouchableOpacity>
          );
        })}
      </View>
      {dialogue && (
        <TabBarDialogue ref={defaultDialogue} {...dialogue} onRequestClose={props.onRequestClose} />
      )}
    </SafeAreaViewFixed>
  );
}

/**
 * The disc's negative margin lifts it 11 above the row. `raised` aligns it to the top of the tab;
 * centring would shift it by the difference in height.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: color.white, borderTopWidth: 1, borderTopColor: color.mistBlue03 },
  row: { flexDirection: 'row', backgroundColor: color.white, zIndex: 99 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  raised: { justifyContent: 'flex-start' },
  disc: {
    width: 68,
    height: 68,
    marginTop: -11,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: `0 -1px 4px ${transparentize(color.mistBlue03, 20)}`,
  },
  ring: {
    width: 62,
    height: 62,
    paddingTop: 14,
    borderRadius: 31,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    alignItems: 'center',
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
