import { crashReports } from '@/platform/crashReports';
import { isAndroid } from '@/platform/os';
import { scriptErrors } from '@/platform/scriptErrors';

const asText = (value: unknown) => {
  if (typeof value !== 'object' || value === null) return String(value);
  try {
    return value instanceof Error ? value.message : JSON.stringify(value);
  } catch {
    // A record that refers to itself has no JSON form.
    return String(value);
  }
};

/** On Android a crash report carries the lines that were written before it. */
function copyConsole() {
  for (const channel of ['error', 'warn', 'log'] as const) {
    const write = console[channel];
    console[channel] = (...values: unknown[]) => {
      crashReports.log(values.map(asText).join(' '));
      write(...values);
    };
  }
}

/** Reports every error that nothing caught, with the person it happened to. Called once, at the start. */
export function reportScriptErrors(getUserProfileId: () => number | undefined) {
  if (isAndroid) copyConsole();
  scriptErrors.listen((error, isFatal) => {
    // Some errors of a browser refuse another message, which an assignment would throw for.
    Reflect.set(
      error,
      'message',
      `Global handler: handled ${isFatal ? 'fatal' : 'non-fatal'} error: ${error.message}`,
    );
    const userProfileId = getUserProfileId();
    if (userProfileId !== undefined) crashReports.setUserId(String(userProfileId));
    crashReports.log(error.stack ?? error.message);
    crashReports.recordError(error, isFatal ? 'root-fatal' : 'root-non-fatal');
  });
}
