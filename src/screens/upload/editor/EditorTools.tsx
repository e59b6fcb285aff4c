/*
 * Draws the horizontally scrolling row of tool tabs. One fixed list gives each tab its name, icon
 * and text key, and the tool type is derived from that list, so the two cannot drift apart. The
 * row keeps no choice of its own: a press hands the name to the parent, and the name that comes
 * back as chosen decides which tab is white and marked as selected.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useInMiddle } from './useInMiddle';

/**
 * The order here is the order on the screen. A new name also needs a case in ToolPanel, whose
 * switch has no default.
 */
const tools = [
  { name: 'transform', icon: 'photo-crop-rotate', tl: 'imgly.transform' },
  { name: 'filter', icon: 'filter', tl: 'imgly.filter.title' },
  { name: 'adjust', icon: 'brightness', tl: 'imgly.adjust' },
  { name: 'focus', icon: 'checkbox-radiobtn-on', tl: 'imgly.focus.title' },
  { name: 'sticker', icon: 'feedback-smile-slight', tl: 'imgly.sticker.title' },
  { name: 'text', icon: 'text-size', tl: 'imgly.text' },
  { name: 'design', icon: 'chat', tl: 'imgly.design.title' },
  { name: 'overlay', icon: 'photos', tl: 'imgly.overlay.title' },
  { name: 'frame', icon: 'frame-small', tl: 'imgly.frame.title' },
  { name: 'brush', icon: 'scribble', tl: 'imgly.brush' },
] as const;

/**
 * Works only because of the const assertion above; without it the names would widen to plain
 * strings.
 */
export type EditorTool = (typeof tools)[number]['name'];

interface EditorToolsProps {
  chosen: EditorTool;
  onChoose: (tool: EditorTool) => void;
}

export function EditorTools({ chosen, onChoose }: EditorToolsProps) {
  // Both halves belong together: row goes on the scroll view, and placeOf on each tab with the
  // same name that chosen uses.
  const { row, placeOf } = useInMiddle(chosen);
  return (
    <ScrollView
      {...row}
      horizontal
      keyboardShouldPersistTaps="handled"
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.tools}
      contentContainerStyle={styles.row}
    >
      {tools.map(({ name, icon, tl }) => (
        <GuardedButton
          key={name}
          accessibilityRole="tab"
          aria-selected={name === chosen}
          onPress={() => onChoose(name)}
          {...placeOf(name)}
          testID={`tool-${name}`}
          style={styles.tool}
        >
          <LumoraIcon name={icon} size={24} color={name === chosen ? 'white' : 'grey03'} />
          <NText tl={tl} typeScale="bodyxs" color={name === chosen ? 'white' : 'grey03'} numberOfLines={1} />
        </GuardedButton>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps this one as high as its tabs.
 */
const styles = StyleSheet.create({
  tools: { flexGrow: 0 },
  row: { paddingHorizontal: 8 },
  tool: { minWidth: 66, alignItems: 'center', gap: 4, paddingVertical: 8, paddingHorizontal: 8 },
});
