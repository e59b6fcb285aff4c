import type { Translate } from '@/i18n/i18n';
import { buildInfo, config } from '@/platform/appConfig';
import { deviceInfo } from '@/platform/deviceInfo';

export const versionText = (t: Translate) => `${t('common.version')} ${deviceInfo.appVersion}`;

export const copyrightText = () => `© ${new Date().getFullYear()} Lumora`;

export const rightsNotice = (t: Translate) => `${copyrightText()}. ${t('common.allRightsReserved')}`;

/** What a press on a footer reveals; the branch is for testers and stays out of the released application. */
export const buildLines = (describeBranch: (branch: string) => string) => [
  `${deviceInfo.buildNumber} - ${buildInfo.commit}`,
  ...(config.env === 'prod' ? [] : [describeBranch(buildInfo.branch)]),
];
