import type { PickerOptions } from '@/core/records/assetRecords';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import { defaultPickerOptions } from './defaultPickerOptions';

/** Asks the application that shared, not the service. */
export const shareExtensionMember = {
  getData: (options?: PickerOptions) => {
    const isGiven = options !== undefined && Object.keys(options).length > 0;
    return shareExtensionHost.data({ options: { ...(isGiven ? options : defaultPickerOptions()) } });
  },
};
