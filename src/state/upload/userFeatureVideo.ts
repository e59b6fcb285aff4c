import { getFeatureFlag } from '@/core/account/accountFeatures';
import { EXTENDED_VIDEO } from '@/core/featureConstants';
import type { UserConfig } from '@/core/records/accountRecords';
import { config } from '@/platform/appConfig';

/** The longest video that the account may pick, in seconds. */
export function getUserFeatureVideo(userConfig: UserConfig | undefined) {
  const ownLength = getFeatureFlag(EXTENDED_VIDEO, userConfig) && userConfig?.config?.max_video_length;
  return { isEnabled: !!ownLength, videoLength: ownLength || config.defaultVideoLength };
}
