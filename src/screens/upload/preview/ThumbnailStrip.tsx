/*
 * Shows the picked items as a row of thumbnails, with an optional button for adding more in front.
 * The strip does not own the selection: `position` comes from the parent, marks one thumbnail and
 * makes the row follow. A press only reports its index; the parent turns the page, and the new
 * position then comes back as a prop.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { AssetThumbnail, THUMBNAIL_SIZE, THUMBNAIL_STEP } from '@/components/gallery/AssetThumbnail';
import type { PickedAsset } from '@/core/records/assetRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useFollowingStrip } from '@/screens/upload/useFollowingStrip';
import { selectMobileLegibilityDisabled } from '@/state/selectors';
import { TOOLS_WINDOW } from './PreviewTool';

interface ThumbnailStripProps {
  /**
   * The `uri` is the list key, so no two items may share one.
   */
  assets: PickedAsset[];
  /**
   * Index into `assets`, which the parent has already kept within the list.
   */
  position: number;
  /** URLs of items that could not be exported. */
  unsupported: readonly string[];
  maxVideoLength: number;
  fromSocial: boolean;
  onPressThumbnail: (index: number) => void;
  /** Absent for items of an outside source, which the phone's own picker cannot add to. */
  onAddMore?: (() => void) | undefined;
}

/** All picked items in a row, which follows the page above and leads to it. */
export function ThumbnailStrip(props: ThumbnailStripProps) {
  const t = useTranslate();
  const { assets, position, unsupported, maxVideoLength, fromSocial, onPressThumbnail, onAddMore } = props;
  const mobileLegibilityDisabled = useSelector(selectMobileLegibilityDisabled);
  // Size and step come from the module that draws the thumbnails, so the strip reckons with the
  // same measures. The result is spread first on the list; a prop written after it wins over one
  // of the same name.
  const following = useFollowingStrip<PickedAsset>(position, THUMBNAIL_SIZE, THUMBNAIL_STEP);

  return (
    <View style={styles.row}>
      {onAddMore && (
        <GuardedButton
          {...TOOLS_WINDOW}
          accessibilityLabel={t('common.add')}
          testID="PhotoAdd"
          onPress={onAddMore}
          style={styles.add}
        >
          <LumoraIcon name="photo-add" size={32} color="white" />
        </GuardedButton>
      )}
      <FlatList
        {...following}
        keyboardShouldPersistTaps="handled"
        data={assets}
        keyExtractor={({ uri }) => uri}
        renderItem={({ item, index }) => (
          <AssetThumbnail
            item={item}
            index={index}
            selected={index === position}
            broken={unsupported.includes(item.uri)}
            fromSocial={fromSocial}
            maxVideoLength={maxVideoLength}
            mobileLegibilityDisabled={mobileLegibilityDisabled}
            thumbPressHandle={onPressThumbnail}
          />
        )}
      />
    </View>
  );
}

/**
 * The add button is as large as a thumbnail, to line up with them. It stands outside the list and
 * so stays put while the thumbnails scroll.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 8, gap: 8 },
  add: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, alignItems: 'center', justifyContent: 'center' },
});
