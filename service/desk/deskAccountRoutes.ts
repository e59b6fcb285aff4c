/*
 * Lets the desk read and change the account of the person a request names. Both routes answer with
 * the same view, which gives a boolean for each known feature and switch, so that those turned off
 * can be shown as well.
 */
import { changeLocale } from '../account/changeLocale';
import { isTrue, listOf, requiredText, textOf } from '../http/fields';
import { type Call, open, type Route } from '../http/routes';
import { SWITCHES, testSwitches } from '../systemMessages/documents';
import { FEATURES } from '../world/makePerson';
import { namedPerson } from './namedPerson';

function accountView(call: Call) {
  const person = namedPerson(call);
  const switches = testSwitches(call.world, person);
  return {
    locale: person.locale,
    flags: { acceptedTerms: person.acceptedTerms, getsContentCards: person.getsContentCards ?? false },
    features: Object.fromEntries(FEATURES.map(name => [name, person.features.includes(name)])),
    switches: Object.fromEntries(SWITCHES.map(name => [name, isTrue(switches[name])])),
  };
}

function changeAccount(call: Call) {
  const { world, body } = call;
  const person = namedPerson(call);
  for (const flag of ['acceptedTerms', 'getsContentCards'] as const) {
    // A field that is missing from the body keeps its value: { getsContentCards: true } leaves
    // acceptedTerms alone.
    if (body[flag] !== undefined) person[flag] = isTrue(body[flag]);
  }
  // The list replaces the old one, so a feature left out of it is taken away.
  if (body.features !== undefined) person.features = listOf(body.features).map(textOf);
  if (body.locale !== undefined) changeLocale(world, person, requiredText(body, 'locale'));
  return accountView(call);
}

export const deskAccountRoutes: Route[] = [
  open('GET /desk/account', accountView),
  open('POST /desk/account', changeAccount),
];
