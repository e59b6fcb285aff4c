/** The print shop's catalogue, with the field names of the service. */
export interface PricingTierSet {
  IsSalePrice: boolean;
  PricingTierSetName: string;
  PricingTiers: ({ UnitPrice?: number } | null | undefined)[];
}

export interface PricedRecord {
  PricingGroups: { PricingGroupDataTypeID: number | string; PricingTierSets: PricingTierSet[] }[];
}

export interface PrintProduct extends PricedRecord {
  Properties?: { Name: string; Value: unknown }[];
}

export interface PrintCategory {
  ID: number | string;
  ShippingMethods: PricedRecord[];
}

/** What the application shows of the catalogue, and with which pictures. */
export interface CategorySpec {
  ID: number | string;
  isParetnCategory: boolean;
  Assets?: unknown;
}

/** Other groups price by something else than the piece. */
const UNIT_PRICES = 1;

const getIsSalePriceTier = (records: readonly PricedRecord[]): PricingTierSet[] =>
  records
    .flatMap(record => record.PricingGroups)
    .filter(group => Number(group.PricingGroupDataTypeID) === UNIT_PRICES)
    .flatMap(group => group.PricingTierSets);

/** @public */
export const getLowestPricingTierSet = getIsSalePriceTier;

const getIsSalePrice = (records: readonly PricedRecord[]) =>
  getIsSalePriceTier(records).map(set => set.IsSalePrice);

export const getUnitPrices = (records: readonly PricedRecord[]) =>
  getIsSalePriceTier(records).flatMap(({ IsSalePrice, PricingTierSetName, PricingTiers }) =>
    PricingTiers.map(tier => ({ IsSalePrice, UnitPrice: tier?.UnitPrice, PricingTierSetName })),
  );

export const categoriesHasSaleProduct = (categories: readonly PrintCategory[]) =>
  getIsSalePrice(categories.flatMap(category => category.ShippingMethods)).includes(true);

/**
 * Property values by name; an empty list for a product that has none.
 * @public
 */
export const getProductProperties = ({ Properties }: Partial<PrintProduct>): Record<string, unknown> | [] =>
  Properties ? Object.fromEntries(Properties.map(({ Name, Value }) => [Name, Value])) : [];

/** @public */
export const printableItem = (item: { mediaType?: string }) => item.mediaType === 'photo';

/** Lowest rank first; what has no rank comes last, in its own order. */
export function sortCollectionByMap<Item>(
  list: readonly Item[],
  key: keyof Item,
  ranks: Readonly<Record<string, number>>,
): readonly Item[] {
  if (Object.keys(ranks).length === 0) return list;
  const rankOf = (item: Item) => ranks[String(item[key])] ?? Number.MAX_VALUE;
  return [...list].sort((a, b) => rankOf(a) - rankOf(b));
}

/** The top-level categories that are to be shown, in the order of their list. */
export function getCategorySpecs<Category extends { ID: number | string }>(
  categories: readonly Category[],
  specs: readonly CategorySpec[],
) {
  const shown = categories.flatMap(category => {
    const spec = specs.find(({ ID, isParetnCategory }) => isParetnCategory && ID === category.ID);
    return spec ? [{ ...category, isParetnCategory: spec.isParetnCategory, Assets: spec.Assets }] : [];
  });
  const position = (category: Category) => specs.findIndex(({ ID }) => ID === category.ID);
  return shown.sort((a, b) => position(a) - position(b));
}

/** The subcategories that are to be shown, in their own order. */
export const getSubCategorySpecs = <Category extends { ID: number | string }>(
  categories: readonly Category[],
  specs: readonly CategorySpec[],
) =>
  categories.flatMap(category => {
    const spec = specs.find(({ ID, isParetnCategory }) => !isParetnCategory && ID === category.ID);
    return spec ? [{ ...category, ...spec }] : [];
  });
