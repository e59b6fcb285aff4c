/*
 * Asks for the occasion of the event, either as one of six picture tiles or as free text. The
 * stored occasion is split into form values when the page opens, and on submit the form values are
 * joined into one answer again. That answer replaces the occasion in the route parameters on the
 * way to the title page.
 */
import { Keyboard } from 'react-native';
import * as pictures from '@/assets/pictures/occasionPictures';
import type { Tile } from '@/components/wizard/SelectionItem';
import { TilesOrText, tilesOrTextAnswer, tilesOrTextValues } from '@/components/wizard/TilesOrText';
import { WizardForm } from '@/components/wizard/WizardForm';
import { getTrimmedValues } from '@/core/formatText';
import type { FormValues } from '@/i18n/forms/formRules';
import { createConstrains, validator } from '@/i18n/forms/validators';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

/**
 * Two rows of three tiles, used both for the initial form values and for the tiles on show, so the
 * two cannot drift apart. Picture names do not all follow the values: Wedding uses
 * AnniversaryPicture and Holiday uses ChristmasPicture.
 */
const rows: Tile[][] = [
  [
    { value: 'Wedding', source: pictures.AnniversaryPicture, labelTl: 'events.occasion.Wedding' },
    { value: 'Holiday', source: pictures.ChristmasPicture, labelTl: 'events.occasion.Holiday' },
    { value: 'Birthday', source: pictures.BirthdayPicture, labelTl: 'events.occasion.Birthday' },
  ],
  [
    { value: 'Festival', source: pictures.FestivalPicture, labelTl: 'events.occasion.Festival' },
    { value: 'Corporate', source: pictures.CorporatePicture, labelTl: 'events.occasion.Corporate' },
    { value: 'Exhibition', source: pictures.ExhibitionPicture, labelTl: 'events.occasion.Exhibition' },
  ],
];

/**
 * A picked tile is enough, whatever the text field holds: an occasion of 'Birthday' gives no
 * errors at once. Without a tile, the trimmed text in occasionOther has to meet its constraint.
 */
const validate = (values: FormValues) =>
  values.occasion ? {} : (validator(getTrimmedValues(values), createConstrains(['occasionOther'])) ?? {});

export function EventSetupOccasion() {
  const params = useRouteParams<'EventSetupOccasion'>();
  const { navigate } = useAppNavigation();
  return (
    <WizardForm
      form="EventSetupOccasion"
      titleTl="events.qOcassion"
      initialValues={tilesOrTextValues('occasion', rows, params.occasion)}
      validate={validate}
      onSubmit={values => {
        Keyboard.dismiss();
        // The occasion comes after the spread, so the new answer overrides the stored one.
        navigate('EventSetupTitle', { ...params, occasion: tilesOrTextAnswer('occasion', values) });
      }}
    >
      <TilesOrText name="occasion" rows={rows} testID="tiOccasionOther" />
    </WizardForm>
  );
}
