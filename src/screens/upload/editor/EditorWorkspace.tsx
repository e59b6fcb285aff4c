import { StyleSheet, View } from 'react-native';
import { EditorTools } from './EditorTools';
import { useIsStill } from './focus/useIsStill';
import { LabelField } from './items/LabelField';
import { OverPhoto } from './OverPhoto';
import { PhotoStage } from './PhotoStage';
import { ToolPanel } from './ToolPanel';
import { type EditedPhoto, useEditing } from './useEditing';

/** The photo, the controls of the chosen tool, and the row of tools. */
export function EditorWorkspace(edited: EditedPhoto) {
  const editing = useEditing(edited);
  const { tool, choose, photo, soft, edits, texts } = editing;
  // The ring follows the fingers at once; the blur is drawn when they rest.
  const isBlurred = useIsStill(edits.focus) || tool !== 'focus';
  return (
    <>
      {(tool === 'text' || tool === 'design') && <LabelField texts={texts} />}
      <PhotoStage
        photo={photo}
        soft={soft}
        edits={isBlurred ? edits : { ...edits, focus: undefined }}
        isWhole={tool === 'transform'}
      >
        {size => <OverPhoto editing={editing} size={size} />}
      </PhotoStage>
      <View style={styles.panel}>
        {/* Filters, overlays and frames each have a row of their own. */}
        <ToolPanel key={tool} editing={editing} />
      </View>
      <EditorTools chosen={tool} onChoose={choose} />
    </>
  );
}

const styles = StyleSheet.create({ panel: { height: 136, justifyContent: 'center' } });
