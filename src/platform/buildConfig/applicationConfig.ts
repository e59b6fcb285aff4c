import { requireOptionalNativeModule } from 'expo';
import type { ExpoConfig } from 'expo/config';
import Constants from 'expo-constants';

interface NativeConstants {
  /** Android hands it over as text. */
  manifest: ExpoConfig | string | null;
}

function installedConfig(): ExpoConfig | undefined {
  const manifest = requireOptionalNativeModule<NativeConstants>('ExponentConstants')?.manifest;
  return (typeof manifest === 'string' ? JSON.parse(manifest) : manifest) ?? undefined;
}

/**
 * What the installed application was built with. On a phone `expoConfig` is that of the last over-the-air update, which
 * may have been made with other values or carry none.
 */
export const applicationConfig: Partial<ExpoConfig> = installedConfig() ?? Constants.expoConfig ?? {};
