/*
 * Draws the collections of an outside account as a list in sections and reports the chosen one to
 * its parent. A press is not reported at once: it starts a timer, which the next press replaces
 * and unmounting cancels. Sections without rows are filtered out beforehand, so that no lone
 * headers remain and `empty` appears when nothing is left.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { SectionList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import type { TextKey } from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { TableCell } from '@/kit/templates/TableCell';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import type { SourceRow } from './sourceRows';

export interface SourceSection {
  /**
   * Has to differ between sections, as the list tells them apart by it.
   */
  key: string;
  /**
   * Without a title the section gets no header, as with the single row of the Google library.
   */
  titleTl?: TextKey;
  data: SourceRow[];
  /** Puts the link to the remaining rows beneath these. */
  onShowMore?: (() => void) | undefined;
}

interface SourceListProps {
  sections: SourceSection[];
  onChoose: (collection: PhotoSourceCollection) => void;
  /**
   * Appears only if no section has a row.
   */
  empty?: ReactElement | null;
}

/** A press on another row within this time corrects the first. */
const SETTLE_MS = 500;

/**
 * Without a cover the cell gets no image, and a placeholder is put in front of it instead. The
 * title may run over two lines only if there is no `line2` that needs the room.
 */
function Row({ row, onPress }: { row: SourceRow; onPress: () => void }) {
  const largeText = useLargeText();
  const { title, line2, disabled, collection } = row;
  const cover = collection.coverPhotoBaseUrl;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={styles.row}>
      {!cover && (
        <View style={styles.placeholder}>
          <LumoraIcon name="album" testID="NoCover" size={28} color="mistBlue04" />
        </View>
      )}
      <View style={styles.cell}>
        <TableCell
          type="medium"
          image={cover ? { uri: cover } : undefined}
          line1={look => (
            <KitText {...look} numberOfLines={line2 ? 1 : 2}>
              {title}
            </KitText>
          )}
          line2={line2}
          disabled={disabled}
          withArrow
          withDivider={false}
          mobileLegibilityDisabled={!largeText}
        />
      </View>
    </TouchableOpacity>
  );
}

/** The collections of an outside account, each with its cover; a section without rows is left out. */
export function SourceList({ sections, onChoose, empty }: SourceListProps) {
  const { bottom } = useSafeAreaInsets();
  // A ref, because the timer has to outlive redraws and setting it should not cause one.
  const choice = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a press just before leaving would still call `onChoose` up to half a second
  // after the list is gone.
  useEffect(() => () => clearTimeout(choice.current), []);
  function choose({ collection }: SourceRow) {
    clearTimeout(choice.current);
    // A press on one row at 0 ms and on another at 300 ms reports only the second, at 800 ms. Each
    // press starts the wait anew, one on the same row too.
    choice.current = setTimeout(() => onChoose(collection), SETTLE_MS);
  }
  // A collection without an id is keyed by its title, so two of those must not share one. The
  // bottom inset is added to the padding to let the last row scroll clear of the screen's edge.
  return (
    <SectionList<SourceRow, SourceSection>
      sections={sections.filter(({ data }) => data.length > 0)}
      keyExtractor={({ collection, title }) => collection.id ?? title}
      stickySectionHeadersEnabled={false}
      initialNumToRender={20}
      renderItem={({ item }) => <Row row={item} onPress={() => choose(item)} />}
      renderSectionHeader={({ section: { titleTl } }) =>
        titleTl ? (
          <NText
            tl={titleTl}
            typeScale="heading5"
            color="grey700"
            accessibilityRole="header"
            style={styles.title}
          />
        ) : null
      }
      renderSectionFooter={({ section: { onShowMore } }) =>
        onShowMore ? (
          <GuardedButton onPress={onShowMore} style={styles.more}>
            <NText tl="common.showMoreCategories" color="blue" />
          </GuardedButton>
        ) : null
      }
      ListEmptyComponent={empty}
      contentContainerStyle={{ paddingBottom: bottom + 24 }}
      style={styles.list}
    />
  );
}

/**
 * With the placeholder, 34 + 56 - 2 = 88 points lie before the cell. Titles and the link for more
 * rows start at the same 34, so that the left edges line up.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.white },
  title: { paddingHorizontal: 34, paddingTop: 20, paddingBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1 },
  // Where the cell would put a cover.
  placeholder: {
    width: 56,
    height: 56,
    marginLeft: 34,
    marginRight: -2,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.mistBlue02,
  },
  more: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 34 },
});
