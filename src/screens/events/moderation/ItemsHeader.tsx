/*
 * Draws the top of a guest's items screen: the name, two buttons that switch between grid and
 * list, and a row of tabs. It holds no state of its own. The caller says which view and tab are
 * current, and presses go back through callbacks, so nothing changes here until the caller renders
 * again with new props.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { GridSVG, ListSVG } from '@/assets/pictures/lineIcons';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { Dot } from './Dot';

export interface ItemsTab {
  /**
   * Also the React key of the tab, so labels must differ within one header.
   */
  label: string;
  /**
   * The shown tab gets no press handler, so pressing it again does not call the caller.
   */
  isShown: boolean;
  hasDot: boolean;
  onPress: () => void;
}

interface ItemsHeaderProps {
  name: string;
  isGrid: boolean;
  /**
   * Receives the view to show, not a toggle. The button of the current view is disabled, so a call
   * always asks for the other one.
   */
  onChangeView: (isGrid: boolean) => void;
  tabs: readonly ItemsTab[];
}

/**
 * The constant assertion keeps each text key a literal type instead of widening it to string.
 */
const views = [
  { showsGrid: true, Icon: GridSVG, tl: 'events.gridView' },
  { showsGrid: false, Icon: ListSVG, tl: 'events.listView' },
] as const;

export function ItemsHeader({ name, isGrid, onChangeView, tabs }: ItemsHeaderProps) {
  const t = useTranslate();
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <NText role="heading" text={name} typeScale="heading1" numberOfLines={1} style={styles.fill} />
        {views.map(({ showsGrid, Icon, tl }) => (
          <Pressable
            key={tl}
            role="button"
            aria-label={t(tl)}
            disabled={showsGrid === isGrid}
            onPress={() => onChangeView(showsGrid)}
            style={styles.view}
          >
            <Icon color={showsGrid === isGrid ? color.textDark : color.grey400} />
          </Pressable>
        ))}
      </View>
      <View role="tablist" style={styles.row}>
        {tabs.map(({ label, isShown, hasDot, onPress }) => (
          <Pressable
            key={label}
            role="tab"
            aria-selected={isShown}
            onPress={isShown ? undefined : onPress}
            style={[styles.tab, isShown && styles.shownTab]}
          >
            <NText
              text={label}
              typeScale="heading4"
              color={isShown ? 'neutralDark' : 'neutralLight'}
              align="center"
              numberOfLines={2}
              style={styles.label}
            />
            {hasDot && <Dot />}
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginHorizontal: 16, marginBottom: 12, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  view: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  tab: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: color.grey200,
  },
  label: { flexShrink: 1 },
  shownTab: { borderColor: color.neutralDark },
});
