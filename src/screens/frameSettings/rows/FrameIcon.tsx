/*
 * Draws a frame as a table cell with the photo of its model and a title. The photo comes from the
 * frame record and the specs in the store, the title from the frame's colour, the given spec and
 * colour names, and the current language. The cell is marked as selected when the frame is the
 * current one.
 */
import { useSelector } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import type { FrameRecord } from '@/core/records/frameRecords';
import type { FrameColorNames, FrameModelSpec } from '@/core/records/frameSpecRecords';
import { TableCellFrame } from '@/kit/templates/TableCellFrame';
import { Line1 } from '@/kit/templates/tableCellPieces';
import { KitText } from '@/kit/text/KitText';
import { modelPhotoOf } from '@/screens/frames/shared/modelPhotoOf';
import { useSelectCurrentFrameId } from '@/state/frames/frameHooks';
import { selectFrameSpecs } from '@/state/frames/frameSelectors';
import { selectLanguageCode } from '@/state/selectors';
import { getFrameTitle } from './getFrameTitle';

interface FrameIconProps {
  frame: FrameRecord;
  spec: FrameModelSpec;
  colors: FrameColorNames;
}

export function FrameIcon({ frame, spec, colors }: FrameIconProps) {
  const photo = modelPhotoOf(frame, useSelector(selectFrameSpecs));
  const title = getFrameTitle(frame.color ?? '', spec, colors, useSelector(selectLanguageCode));
  // useSelectCurrentFrameId and useLargeText are hooks called within the JSX, so neither may move
  // behind a condition or an early return.
  return (
    <TableCellFrame customText frame={{ photo }} selected={useSelectCurrentFrameId() === frame.id}>
      <Line1>
        <KitText color="black" textStyle={useLargeText() ? 'headline' : 'body'} numberOfLines={2}>
          {title}
        </KitText>
      </Line1>
    </TableCellFrame>
  );
}
