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

/** Several refused comments come back in their order, before whatever was typed since. */
export function takeBack({ text, returned }: CommentDraft, comment: string, known: number): CommentDraft {
  const earlier = joined(...returned.map(before => before.comment));
  const kept = text.startsWith(earlier) ? earlier : '';
  return {
    text: joined(kept, comment, text.slice(kept.length).trimStart()),
    returned: [...returned, { comment, known }],
  };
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
  const arrived = draft.returned.filter(({ comment, known }) => timesSaid(comments, comment, friend) > known);
  if (arrived.length === 0) return draft;
  return {
    text: arrived.reduce((text, { comment }) => text.replace(comment, '').trim(), draft.text),
    returned: draft.returned.filter(entry => !arrived.includes(entry)),
  };
}
