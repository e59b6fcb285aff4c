import { StyleSheet, View } from 'react-native';
import { useVideoStill } from '@/components/gallery/useVideoStill';
import type { SharedItem } from '@/core/records/shareExtensionRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { KitImage } from '@/kit/image/KitImage';
import { color } from '@/kit/theme/colorPalette';
import { isVideoType } from '@/platform/mediaPicker/selectionLimits';

interface SharePreviewItemProps {
  item: SharedItem;
  index: number;
  caption: string;
  onChange: (caption: string) => void;
}

export function SharePreviewItem({ item, index, caption, onChange }: SharePreviewItemProps) {
  const t = useTranslate();
  const isVideo = isVideoType(item.type);
  const still = useVideoStill(isVideo ? item.uri : undefined);
  const uri = isVideo ? still : item.uri;
  return (
    <View style={styles.item}>
      <View style={styles.ground}>
        {!!uri && <KitImage source={{ uri }} resizeMode="contain" style={styles.picture} />}
      </View>
      <KitTextInput
        testID={`Caption${index}`}
        accessibilityLabel={`${t('contents.caption')} ${index + 1}`}
        multiline
        maxLength={160}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        selectionColor={color.mistBlue04}
        mobileLegibilityDisabled
        value={caption}
        onChangeText={onChange}
        style={styles.caption}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { marginHorizontal: 12, marginBottom: 12 },
  ground: { height: 300, backgroundColor: color.black },
  picture: { width: '100%', height: 300 },
  caption: { minHeight: 50, borderColor: color.grey02, borderRadius: 0 },
});
