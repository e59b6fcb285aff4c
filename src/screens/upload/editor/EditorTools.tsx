import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

const tools = [
  { name: 'transform', icon: 'photo-crop-rotate', tl: 'imgly.transform' },
  { name: 'filter', icon: 'filter', tl: 'imgly.filter.title' },
  { name: 'adjust', icon: 'brightness', tl: 'imgly.adjust' },
  { name: 'text', icon: 'text-size', tl: 'imgly.text' },
  { name: 'brush', icon: 'scribble', tl: 'imgly.brush' },
] as const;

export type EditorTool = (typeof tools)[number]['name'];

export function EditorTools({
  chosen,
  onChoose,
}: {
  chosen: EditorTool;
  onChoose: (tool: EditorTool) => void;
}) {
  return (
    <View role="tablist" style={styles.tools}>
      {tools.map(({ name, icon, tl }) => (
        <GuardedButton
          key={name}
          accessibilityRole="tab"
          aria-selected={name === chosen}
          onPress={() => onChoose(name)}
          testID={`tool-${name}`}
          style={styles.tool}
        >
          <LumoraIcon name={icon} size={24} color={name === chosen ? 'white' : 'grey03'} />
          <NText tl={tl} typeScale="bodyxs" color={name === chosen ? 'white' : 'grey03'} numberOfLines={1} />
        </GuardedButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row' },
  tool: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 8 },
});
