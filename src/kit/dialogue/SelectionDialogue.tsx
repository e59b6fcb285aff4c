/*
 * Builds a wide card whose buttons stand below one another, from parts picked out of the children
 * by kind. It shares `DialogueFrame` and `DialogueBody` with `Dialogue` but has no title, so its
 * spoken label rests on the description alone.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { childrenOfKind, lastOfKind } from '@/kit/templates/slotChildren';
import { screenWidth } from '@/platform/screenSize';
import { DialogueBody } from './DialogueBody';
import { DialogueFrame, type DialogueProps } from './DialogueFrame';
import { dialogueLabel } from './dialogueLabel';
import {
  ButtonAction,
  type DialogueTextProps,
  Icon,
  ImageBanner,
  Description as Text,
} from './dialogueParts';

/** A wide card with free content above buttons, over a lighter ground. */
export function SelectionDialogue({ contentStyle, children, ...rest }: DialogueProps) {
  const t = useTranslate();
  const actions = childrenOfKind(children, ButtonAction);
  // This is the grey `Description` declared below, not the shared one, which is imported as
  // `Text`.
  const description = lastOfKind(children, Description);
  // Texts begin below the close glyph.
  const spaceAbove = rest.withClose === false ? 6 : 22;
  // A `withClose` that is left out counts as shown, so 22 applies, and an explicit false gives 6;
  // with a banner the body uses 12 instead. `needBlurBg` follows the spread, so a caller cannot
  // change it.
  return (
    <DialogueFrame {...rest} label={dialogueLabel(t, description)} needBlurBg={false} cardStyle={styles.card}>
      <DialogueBody parts={children} spaceAbove={spaceAbove} contentStyle={contentStyle}>
        {description}
        {lastOfKind(children, Additional)}
      </DialogueBody>
      {actions.length > 0 && <View style={styles.actions}>{actions}</View>}
    </DialogueFrame>
  );
}

/**
 * The colour comes after the props and therefore cannot be overridden.
 */
function Description(props: Omit<DialogueTextProps, 'color'>) {
  return <Text {...props} color="grey03" />;
}

function Additional({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.additional, style]} />;
}

SelectionDialogue.Description = Description;
SelectionDialogue.Additional = Additional;
SelectionDialogue.Icon = Icon;
SelectionDialogue.Action = ButtonAction;
SelectionDialogue.ImageBanner = ImageBanner;

/**
 * The widths are worked out once, when the module loads: a screen width of 400 gives a card of 360
 * and a button column of 200.
 */
const styles = StyleSheet.create({
  card: { width: screenWidth * 0.9, borderRadius: 4 },
  additional: { marginTop: 10 },
  // Two of these buttons do not fit beside each other.
  actions: { width: screenWidth / 2, alignSelf: 'center', marginVertical: 20, gap: 8 },
});
