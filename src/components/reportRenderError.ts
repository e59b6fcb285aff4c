import type { ErrorInfo } from 'react';
import { crashReports } from '@/platform/crashReports';

/** Records what kept a part of the application from being rendered. */
export function reportRenderError(error: Error, { componentStack }: ErrorInfo, name: string) {
  crashReports.setAttributes({
    errorMessage: error.message,
    errorName: error.name,
    errorStack: error.stack ?? '',
    componentStack: componentStack ?? '',
  });
  crashReports.recordError(error, name);
}
