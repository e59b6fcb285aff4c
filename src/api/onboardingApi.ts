import type { MobileOnboardingFlags, SharedFrameTips } from '@/core/records/onboardingRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';

const DETAILS = path`/v1/users/details`;

/** Onboarding progress is kept with the account, each record as the JSON text of one user detail. */
export function createOnboardingMember(callApi: CallApi) {
  const read = <Detail extends object>(token: string, name: string): Promise<Detail> =>
    callApi<Record<string, unknown>>('GET', path`${DETAILS}?name=${name}`, { token })
      .then(response => {
        const text = response[name];
        return typeof text === 'string' && text !== '' ? JSON.parse(text) : {};
      })
      .catch(wrapped);

  const write = (token: string, name: string, value: object) =>
    callApi('POST', DETAILS, { token, data: { name, value: JSON.stringify(value) } }).catch(wrapped);

  return {
    getSharedFrameOnboarding: (token: string) => read<SharedFrameTips>(token, 'shared_frame_onboarding'),
    setSharedFrameOnboarding: (token: string, value: SharedFrameTips) =>
      write(token, 'shared_frame_onboarding', value),
    getMobileOnboarding: (token: string) => read<MobileOnboardingFlags>(token, 'mobile_onboarding'),
    setMobileOnboarding: (token: string, value: MobileOnboardingFlags) =>
      write(token, 'mobile_onboarding', value),
  };
}
