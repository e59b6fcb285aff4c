import { getFeatureFlag } from '@/core/account/accountFeatures';
import type { UserConfig } from '@/core/records/accountRecords';
import { releaseNotes, releaseNotesToggled } from './releaseNotes';

/** One section a version; the notes of features that the account has come first. */
export const releaseSections = (userConfig: UserConfig | undefined) =>
  releaseNotes.map(({ RELEASE_VERSION: version, RELEASE_NOTE: notes }) => ({
    version,
    data: [
      ...(releaseNotesToggled[version] ?? [])
        .filter(({ FEATURE_TOGGLE_KEY }) => getFeatureFlag(FEATURE_TOGGLE_KEY, userConfig))
        .flatMap(({ RELEASE_NOTE }) => RELEASE_NOTE),
      ...notes,
    ],
  }));
