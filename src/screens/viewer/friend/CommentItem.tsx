/*
 * Renders one comment as a bubble with its author and age above it. The user's own stand on the
 * right without an avatar, the friend's on the left with one. Which side applies is decided by the
 * caller through isOutgoing; the record itself is read only for its text and timestamp.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { splitName } from '@/components/avatar/splitName';
import type { PhotoComment } from '@/core/records/friendRecords';
import { timeFromNow } from '@/i18n/timeFromNow';
import { useTranslate } from '@/i18n/useTranslate';
import { KitAvatar } from '@/kit/display/KitAvatar';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { selectLanguageCode } from '@/state/selectors';

interface CommentItemProps {
  comment: PhotoComment;
  /** The user's own. */
  isOutgoing: boolean;
  /** Of the friend. */
  fullName: string;
}

/**
 * Memoised by its props, so typing in the field of the sheet doesn't render the whole thread
 * again. The age is worked out on rendering and doesn't advance by itself.
 */
export const CommentItem = memo(function CommentItem({ comment, isOutgoing, fullName }: CommentItemProps) {
  const t = useTranslate();
  const language = useSelector(selectLanguageCode);
  // The name is the friend's even for the user's own comments, where it goes unused.
  const { firstName, lastName } = splitName(fullName);
  const author = isOutgoing ? t('common.meAsAuthor') : firstName;
  return (
    <Pressable focusable={false} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      {!isOutgoing && <KitAvatar size="small" firstName={firstName} lastName={lastName} />}
      <View style={[styles.column, isOutgoing ? styles.own : styles.friends]}>
        <KitText textStyle="description" color="grey03" numberOfLines={1} style={styles.label}>
          {`${author} · ${timeFromNow(comment.timestamp, language)}`}
        </KitText>
        <View style={[styles.bubble, { backgroundColor: isOutgoing ? color.mistBlue02 : color.grey01 }]}>
          <KitText textStyle="subhead" color="black" textAlign={isOutgoing ? 'right' : 'left'}>
            {comment.comment}
          </KitText>
        </View>
      </View>
    </Pressable>
  );
});

/**
 * The margin of 35 on the far side keeps a long bubble from spanning the row, so the two sides
 * stay distinguishable.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingVertical: 6 },
  pressed: { opacity: 0.6 },
  column: { flex: 1, gap: 3 },
  own: { alignItems: 'flex-end', marginLeft: 35 },
  friends: { alignItems: 'flex-start', marginRight: 35 },
  label: { paddingHorizontal: 6 },
  bubble: { maxWidth: '100%', paddingHorizontal: 14, paddingVertical: 9, borderRadius: 18 },
});
