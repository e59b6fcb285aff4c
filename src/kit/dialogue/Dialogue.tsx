import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { DialogueFrame, type DialogueProps, lastPart, partsOf } from './DialogueFrame';
import { Action, Additional, Description, Icon, ImageBanner, Title } from './dialogueParts';

interface BannerDialogueProps extends DialogueProps {
  renderCustomBanner?: () => ReactNode;
}

/** A card that its screen keeps mounted and opens; its parts are children and always stand in the same order. */
export function Dialogue({ renderCustomBanner, ...props }: BannerDialogueProps) {
  const { children, contentStyle } = props;
  const banner = lastPart(children, ImageBanner);
  const icon = lastPart(children, Icon);
  return (
    <DialogueFrame
      {...props}
      cardStyle={styles.card}
      actionRowStyle={styles.actions}
      actions={partsOf(children, Action)}
      body={
        <>
          {banner}
          {renderCustomBanner?.()}
          <View style={[styles.content, (banner || renderCustomBanner) && styles.belowBanner]}>
            {icon && <View style={styles.icon}>{icon}</View>}
            <View style={[styles.column, contentStyle]}>
              {lastPart(children, Title)}
              {lastPart(children, Description)}
              {lastPart(children, Additional)}
            </View>
          </View>
        </>
      }
    />
  );
}

Dialogue.Title = Title;
Dialogue.Description = Description;
Dialogue.Additional = Additional;
Dialogue.Icon = Icon;
Dialogue.Action = Action;
Dialogue.ImageBanner = ImageBanner;

const styles = StyleSheet.create({
  card: { width: 280, borderRadius: 12 },
  content: { flexDirection: 'row', alignItems: 'center', paddingTop: 20, paddingBottom: 20 },
  belowBanner: { paddingTop: 12 },
  icon: { marginLeft: 16 },
  column: { flex: 1, paddingHorizontal: 16 },
  actions: { borderTopWidth: 1, borderTopColor: color.mistBlue03 },
});
