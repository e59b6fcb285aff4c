/*
 * Puts a full-screen pager of photos, an overlay and a download dialog together. The overlay and
 * the dialog are steered through refs: a tap toggles the overlay, a zoom hides it, and the
 * overlay's download button starts the dialog. The caller owns the position: it passes the index
 * in and hears of a page change through onPageChange, and the item at that index goes to both the
 * overlay and the dialog.
 */
import { type ReactNode, useRef } from 'react';
import type { GalleryItem } from '@/components/gallery/galleryItem';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import {
  ContentOverlay,
  type ContentOverlayHandle,
  type ContentOverlayProps,
} from '@/screens/viewer/overlay/ContentOverlay';
import { DownloadDialogue, type DownloadDialogueHandle } from '@/screens/viewer/saving/DownloadDialogue';
import type { SavableItem } from '@/screens/viewer/shared/fileToSave';
import { ViewerPage } from '@/screens/viewer/shared/ViewerPage';

/**
 * Props of the overlay that are set here, so a caller can't pass them through; onPressClose
 * returns below as an optional one.
 */
type OwnedByViewer = 'ref' | 'content' | 'contents' | 'onPressDownload' | 'onPressClose';

interface ContentViewerProps<Item> extends Omit<ContentOverlayProps<Item>, OwnedByViewer> {
  items: readonly Item[];
  onPageChange: (index: number) => void;
  hasNext?: boolean | undefined;
  outdated?: number | undefined;
  onEndReached?: () => void;
  /** Only a tap hides the overlay. */
  keepsOverlayOnZoom?: boolean;
  /** The usage event of a download that has started. */
  downloadEvent: string;
  /** In place of closing the screen. */
  onPressClose?: (() => void) | undefined;
  /** The viewer's own dialogs. */
  children?: ReactNode;
}

/** A viewer with the whole overlay, which a tap shows and hides, and with saving to the phone. */
export function ContentViewer<Item extends GalleryItem & SavableItem>(props: ContentViewerProps<Item>) {
  const { items, hasNext, outdated, onEndReached, onPageChange, ...overlayProps } = props;
  // The index is not taken out, so it reaches the overlay within the rest.
  const { downloadEvent, onPressClose, children, ...rest } = overlayProps;
  const overlay = useRef<ContentOverlayHandle>(null);
  const download = useRef<DownloadDialogueHandle>(null);
  const close = useCloseScreen();
  // Undefined while the list is empty or the index lies past its end.
  const item = items[props.index];
  // A true keepsOverlayOnZoom ends the expression before the overlay is hidden. A double tap comes
  // here too, but only with the value 1.
  const onZoomStart = () => props.keepsOverlayOnZoom || overlay.current?.hideDisplay();
  return (
    <ViewerPage
      photos={items}
      initialIndex={props.index}
      hasNext={hasNext}
      outdated={outdated}
      onEndReached={onEndReached}
      onPageChange={onPageChange}
      onTap={() => overlay.current?.toggleDisplay()}
      onZoomStart={onZoomStart}
      onDoubleTap={value => value === 1 && onZoomStart()}
    >
      <ContentOverlay
        {...rest}
        ref={overlay}
        content={item}
        contents={items}
        onPressClose={onPressClose ?? close}
        onPressDownload={() => download.current?.downloadContent()}
      />
      <DownloadDialogue
        ref={download}
        currentContent={item}
        onDownloadSuccess={() => analytics.logEvent(downloadEvent)}
      />
      {children}
    </ViewerPage>
  );
}
