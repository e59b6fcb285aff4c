/** Browsers and phones have their own words for this; the error toast knows only these. */
export const connectionLost = () => new Error('Network request failed');

/** A request that needs none of the rules of `callApi`. */
export const sendRequest = (url: string, request?: RequestInit): Promise<Response> =>
  fetch(url, { credentials: 'omit', ...request }).catch(() => {
    throw connectionLost();
  });
