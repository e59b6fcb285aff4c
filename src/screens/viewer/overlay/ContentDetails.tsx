/*
 * Draws the caption of a viewer item and, under it, the line of its likers. Each text is first
 * laid out unseen by LineMeasure, whose report goes into the state of useLines; foldDetails then
 * turns both reports into the strings to show and one shared toggle. A text stays undrawn until
 * its own report is there, because without lines foldDetails would take a long text for a short
 * one and show it whole for a moment. Whether the texts are unfolded is decided by the parent
 * through showAll and onToggle.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type LinkTextParam, TaggedText } from '@/components/text/TaggedText';
import { useTranslate } from '@/i18n/useTranslate';
import { iconGlyphMap } from '@/kit/icons/iconGlyphMap';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { foldDetails, type MeasuredLines } from './detailTexts';
import { LineMeasure } from './LineMeasure';

interface ContentDetailsProps {
  caption?: string | undefined;
  /** The names behind the heart. */
  likeInfo?: string;
  /** The names may still change. */
  loading?: boolean;
  playlistType?: string | undefined;
  showAll: boolean;
  onToggle: () => void;
}

/**
 * The heart is a character of the icon font, so it needs that font family here; in the body font
 * the code point would not give the glyph.
 */
const heart: LinkTextParam = {
  formatText: () => String.fromCodePoint(iconGlyphMap['like-solid']),
  style: { fontFamily: 'LumoraIcons', fontSize: 9 },
};

function useLines(text: string) {
  const [measured, onLines] = useState<MeasuredLines>();
  // A report carries the text it was made for. After a change of text the old lines count as none
  // until the new report arrives, and an empty text counts as measured at once since no
  // LineMeasure is mounted for it.
  const isCurrent = measured?.text === text;
  return { text, lines: isCurrent ? measured.lines : [], isMeasured: isCurrent || !text, onLines };
}

/** The caption and who likes the item, folded to two lines each. */
export const ContentDetails = memo(function ContentDetails(props: ContentDetailsProps) {
  const { caption = '', likeInfo = '', loading, playlistType, showAll, onToggle } = props;
  const t = useTranslate();
  const hasLikeLine = playlistType !== 'favourite';
  const captionLines = useLines(caption);
  // In a 'favourite' playlist the likers are passed as an empty text, so they are not measured and
  // the toggle can follow nothing but the caption.
  const likeLines = useLines(hasLikeLine ? likeInfo : '');
  const { toggle, ...texts } = foldDetails(t, captionLines, likeLines, showAll);
  const toggleText = <Text style={styles.toggle}>{toggle?.text}</Text>;

  return (
    <View style={styles.block}>
      {!!caption && <LineMeasure text={caption} style={styles.caption} onLines={captionLines.onLines} />}
      {!!likeLines.text && <LineMeasure text={likeInfo} style={styles.likers} onLines={likeLines.onLines} />}
      <Pressable
        accessible={!!toggle}
        role={toggle && 'button'}
        focusable={!!toggle}
        onPress={onToggle}
        style={!toggle && styles.untouchable}
      >
        {!!caption && captionLines.isMeasured && (
          <TaggedText text={texts.caption} style={styles.caption} testID="viewerCaption">
            {toggle?.after === 'caption' && toggleText}
          </TaggedText>
        )}
        {hasLikeLine && (
          <Animated.View style={[styles.likeLine, loading && shimmer]}>
            {!!likeInfo && likeLines.isMeasured && (
              <TaggedText
                tl="common.likeBy"
                tp={{ likers: texts.likers }}
                linkTextParams={heart}
                style={styles.likers}
                testID="likeLine"
              >
                {toggle?.after === 'likers' && toggleText}
              </TaggedText>
            )}
          </Animated.View>
        )}
      </Pressable>
    </View>
  );
});

const white = { fontFamily: FONT_FAMILY_BODY, color: color.white };
/**
 * The block lets touches beside its texts through to what lies beneath, and the like line keeps
 * its 30 points of height while the names are still missing.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: 20, pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  caption: { ...white, fontSize: 14, lineHeight: 20 },
  likeLine: { minHeight: 30, marginTop: 10 },
  likers: { ...white, fontSize: 12, lineHeight: 17 },
  toggle: { ...white, fontSize: 12, textDecorationLine: 'underline' },
});

/**
 * One pass from full to 0.3 opacity takes 700 ms and the next runs backwards, so a whole pulse
 * lasts 1.4 seconds.
 */
const shimmer = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.3 } },
  animationDuration: '700ms',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;
