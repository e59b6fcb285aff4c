/*
 * Opens a full-screen gallery over the catalogue, either with 2,000 generated photos or with files
 * chosen on the device. One state value decides both whether the window is open and what it shows.
 * Chosen files also get a strip of thumbnails that stays in step with the pager.
 */
import { useRef, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { CloseButton } from '@/components/buttons/CloseButton';
import { AssetThumbnail } from '@/components/gallery/AssetThumbnail';
import { GalleryPager, type GalleryPagerHandle } from '@/components/gallery/GalleryPager';
import type { PickedAsset } from '@/core/records/assetRecords';
import { mediaPicker } from '@/platform/mediaPicker';
import { samplePhoto } from './samplePhoto';

const photos = Array.from({ length: 2000 }, (_, index) => {
  // Cycles through 1 to 8: index 0 gives 1, index 7 gives 8 and index 8 gives 1 again. The same
  // number goes into the photo's address and its record, so the two agree.
  const orientation = (index % 8) + 1;
  return { id: index, previewUrl: samplePhoto(index, orientation), orientation };
});

/**
 * Mounted only for a non-empty list. The second thumbnail is marked broken on purpose.
 */
function Picked({ assets }: { assets: PickedAsset[] }) {
  const pager = useRef<GalleryPagerHandle>(null);
  // Starts at 0 to match the pager's initialIndex. Pressing a thumbnail only scrolls the pager;
  // the highlight moves when the pager reports its page.
  const [current, setCurrent] = useState(0);
  return (
    <>
      <GalleryPager ref={pager} photos={assets} initialIndex={0} onPageChange={setCurrent} />
      <ScrollView horizontal style={styles.strip}>
        {assets.map((item, index) => (
          <AssetThumbnail
            key={item.uri}
            item={item}
            index={index}
            selected={index === current}
            broken={index === 1}
            maxVideoLength={5}
            thumbPressHandle={place => pager.current?.scrollToIndex(place)}
          />
        ))}
      </ScrollView>
    </>
  );
}

const permissionDenied = { title: 'No access', text: '', reTryTitle: 'Retry', okTitle: 'OK' };

export function GallerySamples() {
  // Undefined means closed, an empty array means open with the generated photos, and a filled
  // array means open with those files. An empty array is truthy, so the window does open for it.
  const [assets, setAssets] = useState<PickedAsset[]>();
  const close = () => setAssets(undefined);
  // A rejected pick runs close, which leaves the window shut and the rejection handled.
  const choose = () =>
    mediaPicker
      .launchImageLibrary({ pickerOptions: { multiple: true }, permissionDenied })
      .then(setAssets, close);
  return (
    <View style={styles.row}>
      <ButtonCTA size="small" text="2,000 photos" onPress={() => setAssets([])} />
      <ButtonCTA size="small" text="Choose files" onPress={choose} />
      <Modal visible={!!assets} onRequestClose={close} animationType="fade">
        <GestureHandlerRootView style={styles.gallery}>
          {assets?.length ? <Picked assets={assets} /> : <GalleryPager photos={photos} initialIndex={3} />}
          <CloseButton color="white" style={styles.close} onPress={close} />
        </GestureHandlerRootView>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  gallery: { flex: 1, backgroundColor: 'black' },
  strip: { position: 'absolute', left: 12, right: 0, bottom: 24, flexGrow: 0 },
  close: { position: 'absolute', top: 24, left: 16 },
});
