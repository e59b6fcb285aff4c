import type { PhotoComment } from '@/core/records/friendRecords';

/** What stands in the field of one item. */
export interface CommentDraft {
  text: string;
  /** Comments that did not get through, as far as the phone knows, and how often they were in the thread before. */
  returned: readonly { comment: string; known: number }[];
}

export const emptyDraft: CommentDraft = { text: '', returned: [] };

/** How often the user has said this already. */
export const timesSaid = (comments: readonly PhotoComment[], comment: string, friend: string) =>
  comments.filter(said => said.username !== friend && said.comment === comment).length;

const joined = (...texts: string[]) => texts.filter(Boolean).join(' ');

/** The comments that still stand at the beginning, each as a whole, and what follows them. */
function partsOf({ text, returned }: CommentDraft) {
  let typed = text;
  const untouched = returned.filter(({ comment }) => {
    const { length } = comment;
    if (!typed.startsWith(comment) || /\S\S/.test(typed.slice(length - 1, length + 1))) return false;
    typed = typed.slice(length).trimStart();
    return true;
  });
  return { untouched, typed };
}

/** Several refused comments come back in their order, before whatever was typed since. */
export function takeBack(draft: CommentDraft, comment: string, known: number): CommentDraft {
  const { untouched, typed } = partsOf(draft);
  const returned = [...untouched, { comment, known }];
  return { text: joined(...returned.map(entry => entry.comment), typed), returned };
}

/** A draft that could not be sent yet is as it was, before whatever was typed since. */
export const giveBack = (since: CommentDraft, { text, returned }: CommentDraft): CommentDraft => ({
  text: joined(text, since.text),
  returned: [...returned, ...since.returned],
});

/** Takes out what the thread has by now: only the response to it was lost, and it would be sent again. */
export function withoutArrived(
  draft: CommentDraft,
  comments: readonly PhotoComment[],
  friend: string,
): CommentDraft {
  const isMissing = ({ comment, known }: CommentDraft['returned'][number]) =>
    timesSaid(comments, comment, friend) <= known;
  const returned = draft.returned.filter(isMissing);
  if (returned.length === draft.returned.length) return draft;
  const { untouched, typed } = partsOf(draft);
  return { text: joined(...untouched.filter(isMissing).map(({ comment }) => comment), typed), returned };
}
