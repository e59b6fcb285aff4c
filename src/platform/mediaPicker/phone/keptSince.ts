import { isIOS } from '../../os';

/**
 * When an iPhone's library got an item, whose file may hold no date. Android's picker does not name the item; and whoever
 * has granted only some photos, or none, would be asked for more by the mere look.
 */
export async function keptSince(assetId: string | null | undefined): Promise<number | undefined> {
  if (!isIOS || !assetId) return undefined;
  const { Asset, getPermissionsAsync } = await import('expo-media-library');
  if ((await getPermissionsAsync()).accessPrivileges !== 'all') return undefined;
  const time = await new Asset(`ph://${assetId}`).getCreationTime().catch(() => null);
  return time ?? undefined;
}
