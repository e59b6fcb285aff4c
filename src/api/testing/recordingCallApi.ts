import type { CallApi, CallApiOptions } from '../callApi';
import type { Path } from '../path';

/** Answers every request with the given value, or refuses it, and keeps what was asked. */
export function recordingCallApi(response: unknown, refuse = false) {
  const requests: unknown[][] = [];
  const callApi = (method: string, path: Path, { token, data, ...rest }: CallApiOptions = {}) => {
    const request: unknown[] = [`${method} ${path}`];
    if (token !== undefined || data !== undefined) request.push(token);
    if (data !== undefined) request.push(data);
    if (Object.keys(rest).length) request.push(rest);
    requests.push(request);
    return refuse ? Promise.reject(response) : Promise.resolve(response);
  };
  return { callApi: callApi as CallApi, requests };
}
