/*
 * Shows a question in a dialogue with its answers as rows below the text. The owner holds the ref
 * and opens the dialogue through it; this component uses the same ref to close it. Both an answer
 * and a request to close first close the dialogue and then call the owner.
 */
import type { RefObject } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';

export interface TabBarDialogueContent {
  title?: string;
  description?: string;
  /**
   * Titles serve as React keys and so must differ within one dialogue. Without `onPress`, an
   * answer just closes it.
   */
  actions?: readonly { title: string; onPress?: () => void }[];
}

interface TabBarDialogueProps extends TabBarDialogueContent {
  /**
   * Has to be a ref object, not a callback, because `current` is read here as well.
   */
  ref: RefObject<ModalHandle | null>;
  onRequestClose?: (() => void) | undefined;
}

/** What a tab can offer in place of its screen: a question with one answer a row. */
export function TabBarDialogue(props: TabBarDialogueProps) {
  const { ref, title, description, actions = [], onRequestClose } = props;
  // Reads the ref when called, and does nothing if the dialogue is not mounted.
  const close = () => ref.current?.close();
  return (
    <Dialogue
      ref={ref}
      withClose={false}
      contentStyle={styles.content}
      onRequestClose={() => {
        close();
        onRequestClose?.();
      }}
    >
      <Dialogue.Title>{title}</Dialogue.Title>
      <Dialogue.Description>{description}</Dialogue.Description>
      <Dialogue.Additional>
        {actions.map((action, index) => (
          <TouchableOpacity
            key={action.title}
            accessibilityRole="button"
            onPress={() => {
              // Closing comes first, so the dialogue has been told to close even if the action
              // throws or opens something else.
              close();
              action.onPress?.();
            }}
            style={[styles.action, index === actions.length - 1 && styles.last]}
          >
            <KitText textStyle="title3" color="textBlue" textAlign="center">
              {action.title}
            </KitText>
          </TouchableOpacity>
        ))}
      </Dialogue.Additional>
    </Dialogue>
  );
}

/**
 * `last` follows `action` in the style list and so removes its lower padding; a single answer
 * counts as the last one, too.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  action: { paddingVertical: 15, borderTopWidth: 1, borderTopColor: color.mistBlue03 },
  last: { paddingBottom: 0 },
});
