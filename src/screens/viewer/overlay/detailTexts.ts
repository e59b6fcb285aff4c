import type { SocialCaption } from '@/core/records/socialRecords';
import type { Translate } from '@/i18n/i18n';
import type { PhotoLikedBy } from '@/state/viewer/contentViewerSelectors';
import { getTruncatedText } from './getTruncatedText';

export interface CaptionedContent {
  category?: string | undefined;
  caption?: string | undefined;
}

/** An item from elsewhere keeps its caption there; it is read apart from the item. */
export const hasOwnCaption = ({ category }: CaptionedContent) => !category || category === 'zyr';

export const captionOf = (item: CaptionedContent = {}, snsComment: SocialCaption = {}) =>
  (hasOwnCaption(item) ? item.caption : snsComment.caption) || '';

/** "Me, Ann, Bob" */
export const likeTextOf = (t: Translate, isLiked: boolean, { likedByFriends }: PhotoLikedBy) =>
  [isLiked && t('common.me'), likedByFriends].filter(Boolean).join(', ');

export interface MeasuredLines {
  text: string;
  lines: readonly string[];
}

interface DetailTexts {
  caption: string;
  likers: string;
  /** "show more" or "show less", with the text that it follows. */
  toggle?: { text: string; after: 'caption' | 'likers' };
}

const isExcess = ({ lines }: MeasuredLines) => lines.length > 2;

const twoLines = (
  { lines: [first = '', text = ''] }: MeasuredLines,
  truncateText: string,
  allowance: number,
) => first + getTruncatedText({ line: { text }, truncateText, allowance });

/** The caption and the names as they are shown: two lines each, or whole. */
export function foldDetails(
  t: Translate,
  caption: MeasuredLines,
  likers: MeasuredLines,
  showAll: boolean,
): DetailTexts {
  const text = t(showAll ? 'common.showLess' : 'common.showMore');
  const allowance = 3 + Math.ceil(text.length * 1.5);
  if (isExcess(likers)) {
    return {
      caption: isExcess(caption) && !showAll ? twoLines(caption, '...', 3) : caption.text,
      likers: showAll
        ? `${likers.text}   `
        : twoLines(likers, '...  ', allowance + t('common.likeByText').length),
      toggle: { text, after: 'likers' },
    };
  }
  if (!isExcess(caption)) return { caption: caption.text, likers: likers.text };
  return {
    caption: showAll ? `${caption.text}  ` : twoLines(caption, '...  ', allowance),
    likers: likers.text,
    toggle: { text, after: 'caption' },
  };
}
