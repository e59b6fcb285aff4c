import i18n from '@/i18n/i18n';
import { quotas } from './quotas';

test.each([
  [{}, {}, ['0% of 0 GB / 10 GB', '0 of 0 / 5']],
  [{ storage: 1.5, frames: 5 }, {}, ['15% of 1.5 GB / 10 GB', '5 of 5 / 5, full']],
  [{ storage: 12 }, {}, ['100% of 12 GB / 10 GB, full', '0 of 0 / 5']],
  [{}, { max_storage: 0, max_frames: 0 }, ['0% of 0 GB / 0 GB', '0 of 0 / 0, full']],
])('the use %j of %j', (stats, permissions, expected) => {
  const [storage, frames] = quotas(i18n.t, { stats: { paired_frames: 0, ...stats }, permissions }, {}, 0).map(
    ({ figure, amount, isFull }) => `${figure} of ${amount}${isFull ? ', full' : ''}`,
  );
  expect([storage, frames]).toEqual(expected);
});
