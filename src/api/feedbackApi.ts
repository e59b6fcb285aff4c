/*
 * Sends a star rating and a text together with the app version, platform and device model, and
 * answers the `success` flag of the response. The stars travel as `rating` and the text as
 * `message`; a failed request is rethrown through `wrapped`.
 */
import type { Feedback } from '@/core/records/feedbackRecords';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/os';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';

export const createFeedbackMember = (callApi: CallApi) => ({
  submitFeedback: (token: string, userName: string, { starValue, feedback }: Feedback) =>
    callApi<{ success: boolean }>('POST', path`/v1/feedbacks`, {
      token,
      data: {
        appVersion: deviceInfo.appVersion,
        userName,
        rating: starValue,
        message: feedback,
        appPlatform: platformName,
        platformVersion: String(deviceInfo.platformVersion),
        deviceModel: deviceInfo.model,
        userType: 'Lumora',
      },
    }).then(response => response.success, wrapped),
});
