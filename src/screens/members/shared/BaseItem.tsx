/*
 * Draws one row for a person: a picture or glyph, a name with an optional line below it, and an
 * optional action at the end. `BaseItem` builds that content once and puts it into a plain view
 * or, when `onPress` is given, into a touchable row. The row keeps no state of its own, so ticks
 * and actions come from its parent.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { splitName } from '@/components/avatar/splitName';
import { useLargeText } from '@/components/shownState';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { Text } from '@/kit/text/Text';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { config } from '@/platform/appConfig';

export interface BaseItemProps {
  name?: string | undefined;
  subText?: string | undefined;
  subTextStyle?: StyleProp<TextStyle>;
  /**
   * Its `url` may be missing; the avatar then still receives the parts that `splitName` makes of
   * the name.
   */
  avatar?: { url?: string | undefined; isOwner?: boolean } | null | undefined;
  /** False: a glyph stands in the circle. */
  showAvatar?: boolean;
  isEmail?: boolean;
  /** Completes a user name to its frame address, in grey. */
  addUsernameTrailer?: boolean;
  /** Says "(you)" after the name. */
  isYou?: boolean;
  nameNumberOfLines?: number;
  subTextNumberOfLines?: number;
  actionComponent?: ReactNode;
  /**
   * Leaves out `actionComponent` even when one is given.
   */
  isHideActionComponent?: boolean;
  /** The action stands below where it would leave the texts too little room. */
  wrapsAction?: boolean;
  /**
   * Handed back to `onPress`, so that one handler can serve all rows of a list.
   */
  id?: string;
  onPress?: ((id: string) => void) | undefined;
  /** Makes a pressable row a check box for screen readers. */
  isChecked?: boolean;
}

/**
 * Hidden from screen readers, since the text beside it already says the name. Only an explicit
 * `showAvatar={false}` brings the glyph, and `isEmail` then chooses which one.
 */
function Picture({ name, avatar, showAvatar = true, isEmail }: BaseItemProps) {
  return (
    <View aria-hidden style={styles.circle}>
      {showAvatar ? (
        <MemberAvatar
          size="default"
          {...splitName(name)}
          source={{ uri: avatar?.url }}
          isOwner={avatar?.isOwner}
        />
      ) : (
        <LumoraIcon name={isEmail ? 'email' : 'user'} size={24} color="mistBlue04" />
      )}
    </View>
  );
}

/** A line of its own shrinks a little before a long name or address is cut. */
const fitted = (numberOfLines: number | undefined) => ({
  numberOfLines,
  adjustsFontSizeToFit: numberOfLines === 1,
  minimumFontScale: 0.7,
});

/** One person in a list of members, guests or friends; nothing without a name. */
export function BaseItem(props: BaseItemProps) {
  const t = useTranslate();
  const { name, subText, id = '', onPress, isChecked } = props;
  const largeText = useLargeText();
  // Has to stay below the hooks: a row whose name arrives later would otherwise change the number
  // of hooks between renders, which React forbids.
  if (!name) return null;

  // With `isYou` the line limit is lifted, so a long name wraps instead of cutting off the "(you)"
  // behind it.
  const content = (
    <>
      <Picture {...props} />
      <View style={[styles.texts, props.wrapsAction && styles.widely]}>
        <KitText
          textStyle={largeText ? 'headline' : 'body'}
          color="black"
          {...fitted(props.isYou ? undefined : props.nameNumberOfLines)}
        >
          {name}
          {props.addUsernameTrailer && !props.isEmail && (
            <Text style={styles.trailer}>{`@${config.frameMailDomain}`}</Text>
          )}
          {props.isYou && ` (${t('common.you')})`}
        </KitText>
        {!!subText && (
          <KitText
            textStyle={largeText ? 'subhead' : 'footnote'}
            color="mistBlue05"
            {...fitted(props.subTextNumberOfLines)}
            style={[styles.subText, props.subTextStyle]}
          >
            {subText}
          </KitText>
        )}
      </View>
      {!props.isHideActionComponent && props.actionComponent}
    </>
  );
  // Only this plain row can wrap its action onto a second line; the touchable one below keeps a
  // single line.
  if (!onPress) return <View style={[styles.row, props.wrapsAction && styles.wrapping]}>{content}</View>;
  // `undefined` and `false` differ here: without `isChecked` the row is announced as a button,
  // with `false` as an unticked check box.
  return (
    <TouchableOpacity
      accessibilityRole={isChecked === undefined ? 'button' : 'checkbox'}
      aria-checked={isChecked}
      onPress={() => onPress(id)}
      style={styles.row}
    >
      {content}
    </TouchableOpacity>
  );
}

/**
 * `widely` and `wrapping` work together. On a screen 320 wide, 288 remain inside the padding;
 * circle, two gaps and the least text width take 56 + 24 + 150 = 230, so an action wider than 58
 * moves to the next line, at its right end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  circle: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: transparentize(color.blue, 90),
  },
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  texts: { flex: 1, gap: 2 },
  widely: { minWidth: 150 },
  trailer: { color: color.grey03 },
  subText: { fontStyle: 'italic' },
});
