/**
 * Pairs a star rating with text; the type doesn't enforce the range.
 */
export interface Feedback {
  /** 1 to 5 */
  starValue: number;
  feedback: string;
}
