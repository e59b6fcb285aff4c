import type { FieldValue } from './formFields';

interface Change {
  value: FieldValue;
  /** What the control showed before. */
  prevValue: FieldValue;
  stored: FieldValue;
}

const isHalfATime = (value: FieldValue) => typeof value === 'string' && /^:|:$/.test(value);

/** A change goes to the frame when it replaces a value, is complete, and differs from what the frame has. */
export const isToBeSent = ({ value, prevValue, stored }: Change) =>
  prevValue !== undefined && value !== stored && !isHalfATime(value);
