/*
 * Lists the tiles for choosing a relationship or an occasion, and looks up the picture of an
 * occasion. Each list is an array of rows, two rows of three tiles. The lookup flattens the rows
 * of `occasionTiles`, takes the first tile whose `value` passes the caller's test, and falls back
 * to the anniversary picture when none does.
 */
import * as family from '@/assets/pictures/familyPictures';
import * as occasion from '@/assets/pictures/occasionPictures';
import type { Tile } from '@/components/wizard/SelectionItem';

export const relationshipTiles: Tile[][] = [
  [
    { value: 'Daughter', source: family.DaughterPicture, labelTl: 'gifting.relationship.Daughter' },
    { value: 'Son', source: family.SonPicture, labelTl: 'gifting.relationship.Son' },
    { value: 'Mother', source: family.MotherPicture, labelTl: 'gifting.relationship.Mother' },
  ],
  [
    { value: 'Father', source: family.FatherPicture, labelTl: 'gifting.relationship.Father' },
    { value: 'Grandma', source: family.GrandmaPicture, labelTl: 'gifting.relationship.Grandma' },
    { value: 'Grandpa', source: family.GrandpaPicture, labelTl: 'gifting.relationship.Grandpa' },
  ],
];

/**
 * The greeting preview compares each `value` in lower case with the gift's occasion name, so
 * `FathersDay` fits the name "fathersday" but not "fathers day". Renaming a value therefore
 * changes which picture is found.
 */
export const occasionTiles: Tile[][] = [
  [
    { value: 'Anniversary', source: occasion.AnniversaryPicture, labelTl: 'gifting.occasion.Anniversary' },
    { value: 'Birthday', source: occasion.BirthdayPicture, labelTl: 'gifting.occasion.Birthday' },
    { value: 'Christmas', source: occasion.ChristmasPicture, labelTl: 'gifting.occasion.Christmas' },
  ],
  [
    { value: 'FathersDay', source: occasion.FathersDayPicture, labelTl: 'gifting.occasion.FathersDay' },
    { value: 'MothersDay', source: occasion.MothersDayPicture, labelTl: 'gifting.occasion.MothersDay' },
    { value: 'Thanksgiving', source: occasion.ThanksgivingPicture, labelTl: 'gifting.occasion.Thanksgiving' },
  ],
];

/** The picture of the first occasion that fits, or the one that suits any. */
export const occasionPicture = (fits: (value: string) => boolean) =>
  occasionTiles.flat().find(({ value }) => fits(value))?.source ?? occasion.AnniversaryPicture;
