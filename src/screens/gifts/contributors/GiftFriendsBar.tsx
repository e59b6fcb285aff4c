/*
 * Draws the bar above the friends list with Cancel, a heading and Add. It keeps no state: the
 * sheet passes in the number of ticks, whether adding is allowed, and both handlers.
 */
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import i18n from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { FriendsSheetBarProps } from '@/screens/members/shared/FriendsSheetBar';

/** The top of the friends sheet, whose Add button counts the ticks. */
export function GiftFriendsBar({ selectedCount, canAdd, onCancel, onAdd }: FriendsSheetBarProps) {
  const t = useTranslate();
  // A large text setting enlarges the heading in every language, but the two buttons only outside
  // German.
  const titleStyle = useLargeText() ? 'headline' : 'body';
  // The German words leave no room for the larger style.
  const buttonStyle = i18n.locale === 'de' ? 'body' : titleStyle;
  // Add has no number at 0 ticks and ends in (3) at three. Its colour and disabled state follow
  // canAdd, not the count, so it can be blocked while friends are ticked. It also checks the
  // connection, which Cancel doesn't need.
  return (
    <View style={styles.bar}>
      <GuardedButton onPress={onCancel} style={styles.button}>
        <LegacyTText tl="common.cancel" textStyle={buttonStyle} color="blue" />
      </GuardedButton>
      <LegacyTText
        role="heading"
        tl="friends.Friends"
        textStyle={titleStyle}
        color="black"
        style={styles.title}
      />
      <GuardedButton
        disabled={!canAdd}
        checkConnection
        throttleTime={800}
        onPress={onAdd}
        style={styles.button}
      >
        <LegacyTText
          text={t('common.add') + (selectedCount > 0 ? `(${selectedCount})` : '')}
          textStyle={buttonStyle}
          color={canAdd ? 'blue' : 'grey02'}
          textAlign="right"
        />
      </GuardedButton>
    </View>
  );
}

/**
 * Both buttons grow by the same share, which keeps the heading in the middle although their words
 * differ in length.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1, minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  title: { fontWeight: '600' },
});
