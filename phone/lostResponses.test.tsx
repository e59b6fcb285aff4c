import { callApi } from '@/api/callApi';
import { path } from '@/api/path';
import { config } from '@/platform/appConfig';
import { runApplication } from './support/application';

const service = runApplication();

test('requests whose responses never come keep no later one from leaving', async () => {
  jest.replaceProperty(config.network, 'fetchTimeout', 1500 as never);
  const answerAll = service().desk.holdBack('/v1/lost/');
  const lost = Array.from({ length: 5 }, (_, index) => callApi('GET', path`/v1/lost/${index}`));
  await Promise.allSettled(lost);
  await expect(callApi('GET', path`/v1/things`)).rejects.not.toMatchObject({ kind: 'lost' });
  answerAll();
});
