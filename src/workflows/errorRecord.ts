import { messageOf } from '@/api/failures';
import type { ErrorPayload } from '@/core/action';

/** A failure with its message beside it; several result actions and their callers get it in this form. */
export const errorRecord = (error: unknown): ErrorPayload => ({ error, errorMessage: messageOf(error) });
