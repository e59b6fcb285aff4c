/*
 * Fetches what another application shared, filling in the default picker options if none are
 * given.
 */
import type { PickerOptions } from '@/core/records/assetRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { shareExtensionHost } from '@/platform/shareExtensionHost';

/** Asks the application that shared, not the service. */
export const shareExtensionMember = {
  getData: (options?: PickerOptions) => {
    // An empty object counts as no options, so it gets the defaults too.
    const isGiven = options !== undefined && Object.keys(options).length > 0;
    return shareExtensionHost.data({ options: { ...(isGiven ? options : defaultPickerOptions()) } });
  },
};
