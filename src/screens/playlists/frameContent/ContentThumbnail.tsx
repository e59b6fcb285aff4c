/*
 * Draws the grid cells of the frame pages and supplies the key that tells a loaded item from one
 * that is not there yet.
 */
import { StyleSheet, View } from 'react-native';
import { PlaylistContentThumbnail } from '@/components/contentList/PlaylistContentThumbnail';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { color } from '@/kit/theme/colorPalette';

/**
 * With || an empty uniqueHtmlId also falls back to playlistItemId.
 */
export const keyOfEntry = (item: PlaylistSlide | undefined) => item?.uniqueHtmlId || item?.playlistItemId;

interface Entry {
  item: PlaylistSlide | undefined;
}

/** A cell of a frame's playlist; a grey square while its item is only counted. */
function ContentThumbnail({ item, withHeartShadow }: Entry & { withHeartShadow?: boolean }) {
  if (!item || !keyOfEntry(item)) return <View testID="placeholderCell" style={styles.placeholder} />;
  return <PlaylistContentThumbnail item={item} withLiking withHeartShadow={withHeartShadow} />;
}

/**
 * Both renderers live at module level, so lists get the same function on every render.
 */
export const renderEntry = ({ item }: Entry) => <ContentThumbnail item={item} />;
export const renderSectionEntry = ({ item }: Entry) => <ContentThumbnail item={item} withHeartShadow />;

const styles = StyleSheet.create({ placeholder: { flex: 1, margin: 1, backgroundColor: color.mistBlue03 } });
