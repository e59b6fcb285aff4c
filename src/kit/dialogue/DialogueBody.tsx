import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lastOfKind } from '@/kit/templates/slotChildren';
import { Icon, ImageBanner } from './dialogueParts';

interface DialogueBodyProps {
  /** Where the banner and the icon are looked for. */
  parts: ReactNode;
  customBanner?: ReactNode;
  spaceAbove: number;
  contentStyle: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What stands above the actions of a dialogue: its banner, then its icon beside the texts. */
export function DialogueBody(props: DialogueBodyProps) {
  const { parts, customBanner, spaceAbove, contentStyle, children } = props;
  const banner = lastOfKind(parts, ImageBanner);
  const icon = lastOfKind(parts, Icon);
  return (
    <>
      {banner}
      {customBanner}
      <View style={[styles.line, { paddingTop: banner || customBanner ? 12 : spaceAbove }]}>
        {icon && <View style={styles.icon}>{icon}</View>}
        <View style={[styles.column, contentStyle]}>{children}</View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', paddingBottom: 20 },
  icon: { marginLeft: 16 },
  column: { flex: 1, paddingHorizontal: 16 },
});
