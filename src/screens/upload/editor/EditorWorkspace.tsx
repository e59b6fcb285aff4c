import { type Dispatch, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import i18n from '@/i18n/i18n';
import type { Size } from '@/platform/photoEditing/types';
import { AdjustPanel } from './AdjustPanel';
import { CropFrame } from './CropFrame';
import { EditorChip } from './EditorChip';
import { type EditorTool, EditorTools } from './EditorTools';
import { FilterPanel } from './FilterPanel';
import { LabelField } from './LabelField';
import { PenPanel } from './PenPanel';
import { PhotoStage } from './PhotoStage';
import { cropShape, type PhotoEdits, unitOf } from './photoEdits';
import { TouchSurface } from './TouchSurface';
import { TransformPanel } from './TransformPanel';
import { useBrush } from './useBrush';
import { useLabels } from './useLabels';
import type { WorkingCopies } from './useWorkingCopies';

interface EditorWorkspaceProps extends WorkingCopies {
  edits: PhotoEdits;
  setEdits: Dispatch<SetStateAction<PhotoEdits>>;
}

/** The photo, the controls of the chosen tool, and the row of tools. */
export function EditorWorkspace({ photo, thumbnail, edits, setEdits }: EditorWorkspaceProps) {
  const [tool, setTool] = useState<EditorTool>('transform');
  const unit = unitOf(edits, photo);
  const brush = useBrush(setEdits, unit);
  const labels = useLabels(edits, setEdits, unit);
  const change = (part: Partial<PhotoEdits>) => setEdits(before => ({ ...before, ...part }));

  function overPhoto(size: Size) {
    const area = { size, crop: edits.crop };
    if (tool === 'transform')
      return <CropFrame {...area} shape={cropShape(edits, photo)} onCrop={crop => change({ crop })} />;
    if (tool === 'text') return <TouchSurface {...area} onTouch={labels.grab} onMove={labels.drag} />;
    if (tool === 'brush') return <TouchSurface {...area} onTouch={brush.begin} onMove={brush.extend} />;
    return null;
  }

  return (
    <>
      {tool === 'text' && <LabelField labels={labels} />}
      <PhotoStage photo={photo} edits={edits} isWhole={tool === 'transform'}>
        {overPhoto}
      </PhotoStage>
      <View style={styles.panel}>
        {tool === 'transform' && <TransformPanel photo={photo} edits={edits} onChange={setEdits} />}
        {tool === 'filter' && (
          <FilterPanel thumbnail={thumbnail} chosen={edits.filter} onChoose={filter => change({ filter })} />
        )}
        {tool === 'adjust' && (
          <AdjustPanel adjusted={edits.adjusted} onChange={adjusted => change({ adjusted })} />
        )}
        {tool === 'text' && <PenPanel pen={labels.current} sizes={[3, 30]} onChange={labels.setPen} />}
        {tool === 'brush' && (
          <PenPanel pen={brush.pen} sizes={[1, 15]} onChange={brush.setPen}>
            <EditorChip
              icon="revert"
              label={i18n.t('imgly.undo')}
              disabled={edits.strokes.length === 0}
              onPress={brush.undo}
            />
          </PenPanel>
        )}
      </View>
      <EditorTools chosen={tool} onChoose={setTool} />
    </>
  );
}

const styles = StyleSheet.create({ panel: { height: 136, justifyContent: 'center' } });
