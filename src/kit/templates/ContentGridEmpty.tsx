/*
 * Lays out a centred column for an empty grid from four optional pieces given as children. Each
 * piece is looked up by its component and put in its fixed place, whatever the order of the
 * children. The pieces set their own look after spreading the caller's props, so callers decide
 * the content but not the styling.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LumoraIcon, type LumoraIconProps } from '@/kit/icons/LumoraIcon';
import { KitText, type KitTextProps } from '@/kit/text/KitText';
import { lastOfKind } from './slotChildren';

/** What a grid shows when it has nothing; the order of the pieces is always the same. */
export function ContentGridEmpty({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.column}>
      {lastOfKind(children, Icon)}
      {lastOfKind(children, Title)}
      {lastOfKind(children, Description)}
      {lastOfKind(children, Additional)}
    </View>
  );
}

/**
 * The glyph's name doubles as the test ID, replacing one passed by the caller.
 */
function Icon(props: LumoraIconProps) {
  return <LumoraIcon {...props} testID={props.name} size={64} color="mistBlue03" style={styles.icon} />;
}

function Title(props: KitTextProps) {
  return <KitText {...props} textStyle="title1" color="black" textAlign="center" style={styles.title} />;
}

function Description(props: KitTextProps) {
  // The explicit `undefined` drops a `style` from the caller, which the spread would otherwise let
  // through.
  return <KitText {...props} textStyle="subhead" color="grey03" textAlign="center" style={undefined} />;
}

function Additional(props: ViewProps) {
  return <View {...props} style={styles.additional} />;
}

// The layout searches for these same functions, so a piece must be used through these properties.
ContentGridEmpty.Icon = Icon;
ContentGridEmpty.Title = Title;
ContentGridEmpty.Description = Description;
ContentGridEmpty.Additional = Additional;

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 72, paddingBottom: 44 },
  icon: { marginBottom: 14 },
  title: { marginBottom: 4 },
  additional: { marginTop: 20 },
});
