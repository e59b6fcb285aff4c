import { SectionList, type SectionListProps, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SectionHeader } from '@/kit/forms/SectionHeader';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { KitText } from '@/kit/text/KitText';

export interface CompoundItem {
  id: string | number;
  title: string;
  line2?: string | undefined;
  coverPhotoBaseUrl?: string | undefined;
  disabled?: boolean | undefined;
}

export interface CompoundSection<Item extends CompoundItem> {
  title: string;
  data: readonly Item[];
  /** The text that asks for the rest of the items. */
  footer?: string | undefined;
  /** Leaves all but the first three items out. */
  hideExtraItems?: boolean | undefined;
}

type OwnParts = 'sections' | 'renderItem' | 'renderSectionHeader' | 'renderSectionFooter' | 'keyExtractor';

interface CompoundListProps<Item extends CompoundItem>
  extends Omit<SectionListProps<Item, CompoundSection<Item>>, OwnParts> {
  sections: readonly CompoundSection<Item>[];
  /** Whether sections show their footers. */
  hideExtraItems?: boolean | undefined;
  showExtraItems: () => void;
  handlePress: (item: Item) => void;
}

const SHOWN_AT_FIRST = 3;

/** Albums and categories in sections that can start with their first few entries. */
export function CompoundList<Item extends CompoundItem>(props: CompoundListProps<Item>) {
  const { sections, hideExtraItems = true, showExtraItems, handlePress, ...rest } = props;
  const shown = sections.map(section => ({
    ...section,
    data: section.hideExtraItems ? section.data.slice(0, SHOWN_AT_FIRST) : section.data,
  }));
  return (
    <SectionList<Item, CompoundSection<Item>>
      {...rest}
      sections={shown}
      keyExtractor={item => String(item.id)}
      renderSectionHeader={({ section }) => <SectionHeader text={section.title} />}
      renderItem={({ item }) => (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => handlePress(item)}
          style={[styles.row, item.disabled && styles.disabled]}
        >
          {!!item.coverPhotoBaseUrl && (
            <KitImage source={{ uri: item.coverPhotoBaseUrl }} style={styles.cover} />
          )}
          <View style={styles.texts}>
            <KitText color="mistBlue05" numberOfLines={1}>
              {item.title}
            </KitText>
            {!!item.line2 && (
              <KitText textStyle="footnote" color="grey04" numberOfLines={1}>
                {item.line2}
              </KitText>
            )}
          </View>
          <LumoraIcon name="arrow-right-thick-small" testID="ArrowRight" size={16} color="neutralLight" />
        </TouchableOpacity>
      )}
      renderSectionFooter={({ section }) =>
        section.footer && hideExtraItems ? (
          <TouchableOpacity accessibilityRole="button" onPress={showExtraItems} style={styles.footer}>
            <KitText color="blue">{section.footer}</KitText>
          </TouchableOpacity>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  disabled: { opacity: 0.6 },
  cover: { width: 60, height: 60, borderRadius: 5 },
  texts: { flex: 1 },
  footer: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
});
