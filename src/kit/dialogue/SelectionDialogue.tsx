import { StyleSheet, View } from 'react-native';
import { screenWidth } from '@/platform/screenSize';
import { DialogueFrame, type DialogueProps, lastPart, partsOf } from './DialogueFrame';
import { Additional, ButtonAction } from './dialogueParts';

/** A wide card with free content and buttons, over a lighter ground. */
export function SelectionDialogue(props: DialogueProps) {
  const { children, contentStyle } = props;
  return (
    <DialogueFrame
      {...props}
      needBlurBg={false}
      cardStyle={styles.card}
      actionRowStyle={styles.actions}
      actions={partsOf(children, ButtonAction)}
      body={<View style={[styles.content, contentStyle]}>{lastPart(children, Additional)}</View>}
    />
  );
}

SelectionDialogue.Additional = Additional;
SelectionDialogue.Action = ButtonAction;

const styles = StyleSheet.create({
  card: { width: screenWidth * 0.9, borderRadius: 4 },
  content: { paddingTop: 6, paddingHorizontal: 16, paddingBottom: 20 },
  actions: { width: screenWidth / 2, alignSelf: 'center', marginVertical: 20 },
});
