import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { KeyboardSpace } from '@/components/pages/KeyboardSpace';
import { useHardwareBack } from '@/components/useHardwareBack';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { isRealIPhone } from '@/platform/os';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { HeaderAction, ShareHeader } from './ShareHeader';
import { SharePreviewItem } from './SharePreviewItem';
import type { ShareRoutes } from './shareRoutes';
import { useSharedItems } from './useSharedItems';

function cancel() {
  Keyboard.dismiss();
  shareExtensionHost.close();
}

/** What another application has shared, each item with a field for its caption. */
export function ShareExtPreview({ navigation }: NativeStackScreenProps<ShareRoutes, 'ShareExtPreview'>) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const shared = useSharedItems();
  const images = useSelector((state: RootState) => state.shareExtension.images);
  const albumId = useSelector((state: RootState) => state.albums.defaultAlbumId);
  const [captions, setCaptions] = useState<Record<string, string>>({});
  useHardwareBack(cancel);

  function next() {
    Keyboard.dismiss();
    const captioned = images.map(item => ({ ...item, caption: captions[item.id] ?? '' }));
    dispatch({ type: types.SET_SHARE_EXT, payload: { albumId, images: captioned } });
    navigation.navigate('ShareExtPlaylist');
  }

  return (
    <View style={styles.page}>
      <ShareHeader
        tl="contents.shareExtPreview"
        left={<HeaderAction tl="common.cancel" onPress={cancel} />}
        right={<HeaderAction tl="common.next" disabled={!shared} onPress={next} />}
      >
        {!!shared?.extraImages.length && (
          <KitText textStyle="description" color="red" textAlign="center">
            {t('contents.maxShareExtentionContents', { max: shared.maxItem })}
          </KitText>
        )}
      </ShareHeader>
      <FlatList
        data={shared ? images : []}
        extraData={captions}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        // An iPhone's list moves the caption that is being typed above the keyboard only so; Android's does by itself.
        automaticallyAdjustKeyboardInsets
        refreshControl={
          <RefreshControl refreshing={!shared} onRefresh={() => dispatch({ type: types.GET_ALBUMS })} />
        }
        renderItem={({ item, index }) => (
          <SharePreviewItem
            item={item}
            index={index}
            caption={captions[item.id] ?? ''}
            onChange={caption => setCaptions(held => ({ ...held, [item.id]: caption }))}
          />
        )}
        contentContainerStyle={styles.list}
      />
      {!isRealIPhone && <KeyboardSpace />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  list: { paddingTop: 12, paddingBottom: 40 },
});
