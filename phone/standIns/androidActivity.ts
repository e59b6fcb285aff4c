import { askUser } from './permissionQuestions';

/** Returns whether it waits for no other answer. */
type Listener = (requestCode: number, permissions: string[]) => boolean;

/** Even a question that is turned down at once takes its time. */
const LEAST_MS = 50;

let isAsking = false;
let listener: Listener | undefined;

/**
 * The system takes one question at a time and ends a second one without an answer. The activity remembers the last
 * listener only, so that the first question's answer is lost then.
 */
export async function requestPermissions(permissions: string[], requestCode: number, onAnswer: Listener) {
  listener = onAnswer;
  const isSecond = isAsking;
  if (!isSecond) {
    isAsking = true;
    await Promise.all([askUser(permissions), new Promise(resolve => setTimeout(resolve, LEAST_MS))]);
    isAsking = false;
  }
  if (listener?.(requestCode, isSecond ? [] : permissions)) listener = undefined;
}
