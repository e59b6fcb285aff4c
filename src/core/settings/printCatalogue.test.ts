/*
 * Checks how catalogue records are filtered, joined with the list of what is shown and put in
 * order, and how an override outranks a drawn variant. The expected arrays fix the order as well
 * as the content.
 */
import {
  categoriesHasSaleProduct,
  getCategorySpecs,
  getSubCategorySpecs,
  getUnitPrices,
  sortCollectionByMap,
} from './printCatalogue';
import { getTreatment } from './treatments';

/**
 * The second tier is null, so that a tier without a price is covered too.
 */
const priced = (typeId: number | string, IsSalePrice: boolean) => ({
  PricingGroups: [
    {
      PricingGroupDataTypeID: typeId,
      PricingTierSets: [{ IsSalePrice, PricingTierSetName: 'Web', PricingTiers: [{ UnitPrice: 2 }, null] }],
    },
  ],
});

it('reads the prices of the groups that price by the piece', () => {
  // The text '1' passes as group type 1 and '2' is dropped; the null tier keeps its place with an
  // undefined price.
  expect(getUnitPrices([priced('1', true), priced('2', false)])).toEqual([
    { IsSalePrice: true, UnitPrice: 2, PricingTierSetName: 'Web' },
    { IsSalePrice: true, UnitPrice: undefined, PricingTierSetName: 'Web' },
  ]);
  expect(categoriesHasSaleProduct([{ ID: 1, ShippingMethods: [priced(2, true)] }])).toBe(false);
  expect(categoriesHasSaleProduct([{ ID: 1, ShippingMethods: [priced(1, true)] }])).toBe(true);
});

it('shows the listed categories in the order of the list', () => {
  const categories = [{ ID: 'B' }, { ID: 'A' }, { ID: 'C' }];
  const specs = [
    { ID: 'A', isParetnCategory: true, Assets: 'a' },
    { ID: 'C', isParetnCategory: false, Assets: 'c' },
    { ID: 'B', isParetnCategory: true, Assets: 'b' },
  ];
  // A is at index 0 of the specs and B at 2, so A leads although the categories start with B.
  expect(getCategorySpecs(categories, specs).map(({ Assets }) => Assets)).toEqual(['a', 'b']);
  expect(getSubCategorySpecs(categories, specs)).toEqual([specs[1]]);
});

it('puts what has no rank last, in its own order', () => {
  const sizes = ['M', 'XL', 'S', 'XS'].map(size => ({ size }));
  // XL and XS both rank as Number.MAX_VALUE; their difference is 0 and the stable sort keeps XL
  // first.
  const sorted = sortCollectionByMap(sizes, 'size', { S: 0, M: 1 });
  expect(sorted.map(({ size }) => size)).toEqual(['S', 'M', 'XL', 'XS']);
});

// An override of 0 still decides; null leaves the choice to the variant.
test.each([
  [1, 0, 'treatmentA'],
  [0, 1, 'treatmentB'],
  [null, 1, 'treatmentA'],
  [null, 0, 'treatmentB'],
])('the override %j and the drawn variant %j give %s', (override, categoryOrder, treatment) => {
  expect(getTreatment(override, { ann: { categoryOrder } }, 'ann')).toBe(treatment);
});
