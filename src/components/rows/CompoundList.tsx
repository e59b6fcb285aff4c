/*
 * Renders sections of pressable cells, each section under a header and, where wanted, above a
 * footer that asks for more. The caller's sections are first copied with their data cut where a
 * section asks for it, and the list draws from these copies. Nothing is remembered here: presses
 * go out through `handlePress` and `showExtraItems`, and the caller answers with new props.
 */
import { SectionList, type SectionListProps, StyleSheet, TouchableOpacity } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { SectionHeader } from '@/kit/forms/SectionHeader';
import { TableCell, type TableCellLine } from '@/kit/templates/TableCell';
import { KitText } from '@/kit/text/KitText';

export interface CompoundItem {
  /**
   * Becomes the key as text, so within one section 1 and '1' would collide.
   */
  id: string | number;
  /** A text, or a function that renders it in the look of the row's first line. */
  title: TableCellLine;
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

/**
 * The list sets these itself, so callers cannot pass them; `sections` comes back below with a type
 * of its own.
 */
type OwnParts = 'sections' | 'renderItem' | 'renderSectionHeader' | 'renderSectionFooter' | 'keyExtractor';

interface CompoundListProps<Item extends CompoundItem>
  extends Omit<SectionListProps<Item, CompoundSection<Item>>, OwnParts> {
  sections: readonly CompoundSection<Item>[];
  /** Whether sections show their footers. */
  hideExtraItems?: boolean | undefined;
  /**
   * Called by a press on a footer. The caller then has to clear two flags: the one of the section,
   * which brings back its items, and the one of the list, which removes the footers.
   */
  showExtraItems: () => void;
  handlePress: (item: Item) => void;
}

/**
 * A section with 5 items starts with 3, one with 2 keeps both.
 */
const SHOWN_AT_FIRST = 3;

/** Albums and categories in sections that can start with their first few entries. */
export function CompoundList<Item extends CompoundItem>(props: CompoundListProps<Item>) {
  const { sections, hideExtraItems = true, showExtraItems, handlePress, ...rest } = props;
  // The cell's prop switches something off, hence the negation of the hook's answer.
  const mobileLegibilityDisabled = !useLargeText();
  // The copy keeps the other fields, because the header and footer renderers read `title` and
  // `footer` from it.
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
        <TouchableOpacity accessibilityRole="button" onPress={() => handlePress(item)}>
          <TableCell
            type="medium"
            image={item.coverPhotoBaseUrl ? { uri: item.coverPhotoBaseUrl } : null}
            line1={item.title}
            line2={item.line2 ?? ''}
            disabled={item.disabled ?? false}
            mobileLegibilityDisabled={mobileLegibilityDisabled}
            withDivider={false}
            withArrow
          />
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
  footer: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
});
