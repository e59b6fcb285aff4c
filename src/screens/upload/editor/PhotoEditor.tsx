import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { Loader } from '@/components/loader/Loader';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import i18n, { type TextKey } from '@/i18n/i18n';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { analytics } from '@/platform/analytics';
import { photoEditing } from '@/platform/photoEditing';
import type { PhotoEdits } from '@/platform/photoEditing/types';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AdjustPanel } from './AdjustPanel';
import { EditorHeader } from './EditorHeader';
import { FilterPanel } from './FilterPanel';
import { PhotoStage } from './PhotoStage';
import { largestCrop, mirrorCrop, turnCrop, wholePhoto } from './photoCrop';
import { lookOf, type PhotoFilter, unadjusted } from './photoLooks';

interface PhotoEditorProps {
  asset: PickedAsset;
  onClose: () => void;
}

const tools: readonly { name: 'crop' | 'filter' | 'adjust'; icon: GlyphName; tl: TextKey }[] = [
  { name: 'crop', icon: 'photo-crop-rotate', tl: 'imgly.crop' },
  { name: 'filter', icon: 'filter', tl: 'imgly.filter.title' },
  { name: 'adjust', icon: 'brightness', tl: 'imgly.adjust' },
];
const ratios = ['1:1', '16:10', '10:16', '16:9', '9:16', '4:3', '3:4'] as const;

const untouched = { turns: 0, isMirrored: false, crop: wholePhoto };

/** Cuts, turns and colours one photo; the picked list then holds the new version. */
export function PhotoEditor({ asset, onClose }: PhotoEditorProps) {
  const uri = asset.fullFilePath ?? asset.uri;
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const [tool, setTool] = useState<(typeof tools)[number]['name']>('crop');
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [shape, setShape] = useState<Omit<PhotoEdits, 'look'>>(untouched);
  const [ratio, setRatio] = useState<(typeof ratios)[number]>();
  const [filter, setFilter] = useState<PhotoFilter>('none');
  const [adjusted, setAdjusted] = useState(unadjusted);
  const [isSaving, setIsSaving] = useState(false);
  const edits = { ...shape, look: lookOf(filter, adjusted) };
  const isEdited = shape !== untouched || edits.look !== '';

  useEffect(() => {
    Image.getSize(uri, (width, height) => setSize({ width, height }), onClose);
  }, [uri, onClose]);

  /** The ratio in fractions of the photo's sides as it is turned now. */
  function shapeOf(name: (typeof ratios)[number] | undefined, turns: number) {
    if (!name || !size) return undefined;
    const [wide = 1, high = 1] = name.split(':').map(Number);
    const aspect = turns % 2 === 0 ? size.width / size.height : size.height / size.width;
    return wide / high / aspect;
  }

  function chooseRatio(name?: (typeof ratios)[number]) {
    setRatio(name);
    const wanted = shapeOf(name, shape.turns);
    setShape({ ...shape, crop: wanted ? largestCrop(wanted) : wholePhoto });
  }

  function turn() {
    setRatio(undefined);
    setShape({ ...shape, turns: (shape.turns + (shape.isMirrored ? 3 : 1)) % 4, crop: turnCrop(shape.crop) });
  }

  const mirror = () => setShape({ ...shape, isMirrored: !shape.isMirrored, crop: mirrorCrop(shape.crop) });

  async function save() {
    if (!isEdited) return onClose();
    setIsSaving(true);
    try {
      const edited = await photoEditing.apply(uri, edits);
      analytics.logEvent('imgly_success_edit_photo');
      const { key = '', caption, fileName } = asset;
      const payload = { ...edited, key, caption, fileName };
      dispatch({ type: types.UPDATE_SELECTED_ASSET_SOURCE, payload });
      onClose();
    } catch {
      setIsSaving(false);
      dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text: i18n.t('common.errorOccured') } });
    }
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 12 }]} testID="photoEditor">
      <EditorHeader tl="common.edit" onCancel={onClose} onSave={save} />
      {size ? (
        <PhotoStage
          uri={uri}
          size={size}
          edits={edits}
          isCropping={tool === 'crop'}
          shape={shapeOf(ratio, shape.turns)}
          onCrop={crop => setShape({ ...shape, crop })}
        />
      ) : (
        <View style={styles.stage} />
      )}
      <View style={styles.panel}>
        {tool === 'crop' && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
            <Chip icon="photo-rotate90" label={i18n.t('imgly.rotate')} onPress={turn} />
            <Chip text={i18n.t('imgly.mirror')} onPress={mirror} />
            <Chip text={i18n.t('imgly.free')} isChosen={!ratio} onPress={() => chooseRatio()} />
            {ratios.map(name => (
              <Chip key={name} text={name} isChosen={name === ratio} onPress={() => chooseRatio(name)} />
            ))}
          </ScrollView>
        )}
        {tool === 'filter' && <FilterPanel uri={uri} chosen={filter} onChoose={setFilter} />}
        {tool === 'adjust' && <AdjustPanel adjusted={adjusted} onChange={setAdjusted} />}
      </View>
      {photoEditing.hasLooks && (
        <View role="tablist" style={styles.tools}>
          {tools.map(({ name, icon, tl }) => (
            <GuardedButton
              key={name}
              accessibilityRole="tab"
              aria-selected={name === tool}
              onPress={() => setTool(name)}
              testID={`tool-${name}`}
              style={styles.tool}
            >
              <LumoraIcon name={icon} size={24} color={name === tool ? 'white' : 'grey03'} />
              <NText tl={tl} typeScale="bodyxs" color={name === tool ? 'white' : 'grey03'} />
            </GuardedButton>
          ))}
        </View>
      )}
      {isSaving && <Loader tl="common.preparing" withBackgroundOverlay={false} />}
    </View>
  );
}

interface ChipProps {
  icon?: GlyphName;
  text?: string;
  label?: string;
  isChosen?: boolean;
  onPress: () => void;
}

function Chip({ icon, text, label = text, isChosen = false, onPress }: ChipProps) {
  return (
    <GuardedButton
      accessibilityLabel={label}
      aria-pressed={isChosen}
      onPress={onPress}
      style={[styles.chip, isChosen && styles.chosen]}
    >
      {icon && <LumoraIcon name={icon} size={22} color="white" />}
      {text && <NText text={text} typeScale="bodySmall" color="white" />}
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 10_001, backgroundColor: color.black },
  stage: { flex: 1 },
  panel: { height: 132, justifyContent: 'center' },
  chips: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  chip: {
    minWidth: 48,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: color.grayDark,
  },
  chosen: { backgroundColor: color.blue },
  tools: { flexDirection: 'row', justifyContent: 'space-around' },
  tool: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 8 },
});
