/*
 * The masks run in sequence, which explains the two marks after "Authorization:": the first pass
 * hides the value behind "Bearer", the last one then takes "Bearer" itself for the named value.
 */
import { maskSecrets } from './maskSecrets';

test.each([
  ['GET /a.jpg?size=2&token=s3cr3t&v=1', 'GET /a.jpg?size=2&token=…&v=1'],
  ['{"password":"s3 \\"cr3t","name":"Ann"}', '{"password":…,"name":"Ann"}'],
  ['{"body":"{\\"accessToken\\":\\"s3 cr3t\\"}"}', '{"body":"{\\"accessToken\\":…}"}'],
  ['Authorization: Bearer s3.cr3t', 'Authorization: … …'],
  ['refused eyJhbGci.eyJ1c2Vy.c2ln twice', 'refused … twice'],
  ['Unexpected token < in JSON', 'Unexpected token < in JSON'],
])('%s', (text, masked) => {
  expect(maskSecrets(text)).toBe(masked);
});
