import { masked } from './masked';

test('no secret leaves the phone with a report, and the error stays the same to its reader', () => {
  const sent: unknown[] = [];
  const keep = (...values: unknown[]) => void sent.push(...values);
  const reports = masked({ log: keep, setUserId: keep, setAttributes: keep, recordError: keep });
  const error = new TypeError('Refused {"password":"lumora123"}');
  reports.log('GET /a?token=lumora123');
  reports.setAttributes({ errorStack: String(error.stack), uri: 'file:///a.jpg' });
  reports.recordError(error, 'upload');

  const texts = sent.map(value =>
    value instanceof Error ? `${value} ${value.stack}` : JSON.stringify(value),
  );
  expect(texts.join()).not.toContain('lumora123');
  expect(sent).toContainEqual(expect.objectContaining({ uri: 'file:///a.jpg' }));
  expect(String(sent.at(-2))).toBe('TypeError: Refused {"password":…}');
  expect((sent.at(-2) as Error).stack).toContain(__filename);
});
