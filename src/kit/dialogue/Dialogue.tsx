/*
 * Builds a card from parts that the caller writes as children in any order. The parts are picked
 * out by kind: texts and extra content go into `DialogueBody`, which finds the banner and icon
 * itself, and the actions form a row below. `DialogueFrame` surrounds it all with the modal, the
 * close glyph and the busy card.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { childrenOfKind, lastOfKind } from '@/kit/templates/slotChildren';
import { color } from '@/kit/theme/colorPalette';
import { DialogueBody } from './DialogueBody';
import { DialogueFrame, type DialogueProps } from './DialogueFrame';
import { dialogueLabel } from './dialogueLabel';
import { Action, Additional, Description, Icon, ImageBanner, Title } from './dialogueParts';

interface BannerDialogueProps extends DialogueProps {
  /**
   * Called at each render of the dialogue, even while the busy card is shown, so it should be
   * cheap and free of side effects.
   */
  renderCustomBanner?: () => ReactNode;
}

/** A card that its screen keeps mounted and opens; its parts are children and always stand in the same order. */
export function Dialogue({ renderCustomBanner, contentStyle, children, ...rest }: BannerDialogueProps) {
  const t = useTranslate();
  // Actions are all kept, whereas of each other kind the last one counts.
  const actions = childrenOfKind(children, Action);
  const title = lastOfKind(children, Title);
  const description = lastOfKind(children, Description);
  // Without actions the row and its top border are left out. Three actions get two separators,
  // since none stands before the first. The `spaceAbove` of 20 gives way to 12 when there is a
  // banner.
  return (
    <DialogueFrame {...rest} label={dialogueLabel(t, title, description)} cardStyle={styles.card}>
      <DialogueBody
        parts={children}
        customBanner={renderCustomBanner?.()}
        spaceAbove={20}
        contentStyle={contentStyle}
      >
        {title}
        {description}
        {lastOfKind(children, Additional)}
      </DialogueBody>
      {actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map((action, index) => (
            <Fragment key={action.key}>
              {index > 0 && <View style={styles.separator} />}
              {action}
            </Fragment>
          ))}
        </View>
      )}
    </DialogueFrame>
  );
}

// Callers write these very components as children, and the lookups above are made with the same
// ones.
Dialogue.Title = Title;
Dialogue.Description = Description;
Dialogue.Additional = Additional;
Dialogue.Icon = Icon;
Dialogue.Action = Action;
Dialogue.ImageBanner = ImageBanner;

const styles = StyleSheet.create({
  card: { width: 280, borderRadius: 12 },
  actions: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: color.mistBlue03 },
  separator: { width: 1, height: 31, marginTop: 3, backgroundColor: color.mistBlue03 },
});
