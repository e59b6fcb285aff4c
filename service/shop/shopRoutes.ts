/*
 * Signs a customer in to the shop from the token in a link. The token is opened with either of two
 * secrets, its customer is matched to a person of the world, and its age is checked last; a
 * failure at any step gives a 403 page.
 */
import { textOf } from '../http/fields';
import { escapeHtml, htmlPage } from '../http/htmlPage';
import { type Call, open, type Route } from '../http/routes';
import { personById } from '../world/findRecords';
import { lentShopSecret } from './lentShopSecret';
import { readShopToken } from './readShopToken';

const TOKEN_LIFE_MS = 15 * 60_000;

const refusal = (reason: string) =>
  htmlPage('Lumora Shop', `<h1>You could not be signed in</h1><p>${reason}</p>`, { status: 403 });

function signInToShop({ world, query }: Call) {
  // A phone build signs with the secret that it was built with.
  const customer = [lentShopSecret, process.env.MULTIPASS_US_SECRET]
    .map(secret => (secret ? readShopToken(query.get('token') ?? '', secret) : undefined))
    .find(Boolean);
  const person = personById(world, Number(customer?.identifier));
  // The address must equal the person's present one, so a token made before a change of address is
  // refused.
  if (!customer || !person || person.email !== customer.email) return refusal('The link is not valid.');
  // The distance counts both ways: a token dated 10 minutes ahead passes, one 20 minutes ahead
  // does not. An unreadable date gives NaN, which counts as expired.
  const isFresh = Math.abs(Date.now() - Date.parse(textOf(customer.created_at))) < TOKEN_LIFE_MS;
  if (!isFresh) return refusal('The link has expired.');
  return htmlPage(
    'Lumora Shop',
    `<h1>Welcome, ${escapeHtml(person.firstName)}</h1><p>You are signed in as ${escapeHtml(person.email)}.</p>
<a class="button" href="/pages/en/shop.html">See frames and prints</a>`,
  );
}

export const shopRoutes: Route[] = [open('GET /shop/sign-in', signInToShop)];
