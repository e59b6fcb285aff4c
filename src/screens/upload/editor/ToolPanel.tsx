/*
 * Picks the controls for the current tool and connects them to the shared editing state. Filters,
 * overlays and frames use the same preview row with different names and colours, and text and
 * brush use the same pen controls. Most choices change a single field of the edits, while focus,
 * items, texts and brush go through their own helpers.
 */
import { borderNames, PhotoBorder } from '@/assets/pictures/photoBorders';
import { overlayNames, PhotoOverlay } from '@/assets/pictures/photoOverlays';
import { duotones } from '@/core/upload/editorConfiguration';
import { AdjustPanel } from './AdjustPanel';
import { unadjusted } from './colorMatrix';
import { FocusPanel } from './focus/FocusPanel';
import { DesignPanel } from './items/DesignPanel';
import { StickerPanel } from './items/StickerPanel';
import { itemSizes } from './items/useItems';
import { LookPanel } from './LookPanel';
import { PenPanel } from './PenPanel';
import { TransformPanel } from './TransformPanel';
import type { Editing } from './useEditing';

/** The controls of one tool. */
export function ToolPanel({ editing }: { editing: Editing }) {
  const { tool, photo, thumbnail, edits, setEdits, change, focus, items, texts, brush } = editing;
  // Overlay and frame previews keep the filter and adjustments already made, so they show the
  // result as it would look now.
  const sameColors = () => edits;
  switch (tool) {
    case 'transform':
      // Gets setEdits and not change, because turning, mirroring and cropping each hand back a
      // complete set of edits.
      return <TransformPanel photo={photo} edits={edits} onChange={setEdits} />;
    // Previews leave the adjustments out, so they show the filters alone and look the same however
    // the sliders stand.
    case 'filter':
      return (
        <LookPanel
          thumbnail={thumbnail}
          names={duotones}
          chosen={edits.filter}
          onChoose={filter => change({ filter })}
          tlOf={name => `imgly.filter.${name ?? 'none'}`}
          colorsOf={filter => ({ filter, adjusted: unadjusted })}
        />
      );
    case 'adjust':
      return <AdjustPanel adjusted={edits.adjusted} onChange={adjusted => change({ adjusted })} />;
    case 'focus':
      return <FocusPanel focus={edits.focus} tool={focus} />;
    case 'sticker':
      return <StickerPanel items={items} />;
    case 'text':
      // The pen shown is that of the current text, and changes go back through the texts helper.
      return <PenPanel pen={texts.current} sizes={itemSizes} onChange={texts.setPen} />;
    case 'design':
      return <DesignPanel texts={texts} />;
    // The drawing on top is made only for a real name, so the first preview stays the photo
    // without an overlay. Choosing it sets the field to undefined.
    case 'overlay':
      return (
        <LookPanel
          thumbnail={thumbnail}
          names={overlayNames}
          chosen={edits.overlay}
          onChoose={overlay => change({ overlay })}
          tlOf={name => (name ? `imgly.overlay.${name}` : 'imgly.none')}
          colorsOf={sameColors}
        >
          {(name, area) => <PhotoOverlay name={name} area={area} />}
        </LookPanel>
      );
    // Works like the overlays, but is stored in the field called border.
    case 'frame':
      return (
        <LookPanel
          thumbnail={thumbnail}
          names={borderNames}
          chosen={edits.border}
          onChoose={border => change({ border })}
          tlOf={name => (name ? `imgly.frame.${name}` : 'imgly.none')}
          colorsOf={sameColors}
        >
          {(name, area) => <PhotoBorder name={name} area={area} />}
        </LookPanel>
      );
    case 'brush':
      // The brush has its own size range, 1 to 15, separate from that of the texts.
      return <PenPanel pen={brush.pen} sizes={[1, 15]} onChange={brush.setPen} />;
  }
}
