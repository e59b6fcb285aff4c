import { isIOS } from '../../os';

/**
 * What an iPhone's library knows of a picked item. Android's picker does not name the item; and whoever has granted only
 * some photos, or none, would be asked for more by the mere look.
 */
async function libraryItem(assetId: string | null | undefined) {
  if (!isIOS || !assetId) return undefined;
  const { Asset, getPermissionsAsync } = await import('expo-media-library');
  if ((await getPermissionsAsync()).accessPrivileges !== 'all') return undefined;
  return new Asset(`ph://${assetId}`);
}

/** When the library got an item, whose file may hold no date. */
export async function keptSince(assetId: string | null | undefined): Promise<number | undefined> {
  const item = await libraryItem(assetId);
  return (await item?.getCreationTime().catch(() => null)) ?? undefined;
}

/** Whether the library itself has only a preview, and had to fetch the item. */
export async function isKeptInCloud(assetId: string | null | undefined): Promise<boolean> {
  const item = await libraryItem(assetId);
  return (await item?.getIsInCloud().catch(() => false)) ?? false;
}
