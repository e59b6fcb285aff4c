import type { CastRequest, ListedTvSession, TvSettings } from '@/core/records/castRecords';
import { config } from '@/platform/appConfig';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';
import { requireRecords } from './recordLists';
import { sendRequest } from './sendRequest';

/** The TV answers for its own token; it knows neither the session nor the application's headers. */
async function readTvSettings(tvLoginToken: string): Promise<TvSettings> {
  const response = await sendRequest(`${config.urls.smartTv}${path`/v1/wait?token=${tvLoginToken}`}`);
  if (!response.ok) throw new Error(`The TV host answered ${response.status}`);
  return response.json();
}

/** The requests of playlists that play on a TV. */
export const createCastRequests = (callApi: CallApi) => ({
  getTvSessions: (token: string) =>
    callApi<ListedTvSession[]>('GET', path`/v3/users/smart-tv-sessions`, { token })
      .then(list => requireRecords(list, 'token'))
      .catch(wrapped),
  getTvSessionSettings: (tvLoginToken: string) => readTvSettings(tvLoginToken).catch(wrapped),
  linkPlaylistToTv: (token: string, request: CastRequest) => {
    const {
      tvLoginToken,
      playlistId,
      duration = 300,
      transitionType = 'crossFade',
      transitionInterval = 10,
      musicUrl = 'ambient-piano',
      volume = 100,
      shuffle = false,
      phoneName,
    } = request;
    return callApi<{ linkedDevice?: string } | undefined>('POST', path`/v3/users/link-smart-tv`, {
      token,
      data: {
        tvLoginToken,
        playlistId,
        duration,
        transitionType,
        transitionInterval,
        musicUrl,
        volume,
        shuffle,
        phoneName,
      },
    }).catch(wrapped);
  },
  quitTvSession: (token: string, { tvLoginToken }: Pick<CastRequest, 'tvLoginToken'>) =>
    callApi('DELETE', path`/v3/users/smart-tv-sessions/${tvLoginToken}`, { token }).catch(wrapped),
});
