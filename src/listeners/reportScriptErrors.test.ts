/*
 * Checks, with the platform modules mocked, that console output reaches the crash log and that an
 * uncaught error is recorded with its severity and user.
 */
import { crashReports } from '@/platform/crashReports';
import { scriptErrors } from '@/platform/scriptErrors';
import { reportScriptErrors } from './reportScriptErrors';

jest.mock('@/platform/crashReports', () => ({
  crashReports: { log: jest.fn(), setUserId: jest.fn(), recordError: jest.fn() },
}));
jest.mock('@/platform/scriptErrors', () => ({ scriptErrors: { listen: jest.fn() } }));

test('the console reaches the crash log', () => {
  // The spy has to be in place first: reportScriptErrors wraps the function it finds, and a later
  // spy would replace the wrapper.
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  reportScriptErrors(() => 7);
  console.warn('Refused', { username: 'ann' });
  expect(crashReports.log).toHaveBeenCalledWith('Refused {"username":"ann"}');
});

test('an uncaught error is recorded with its severity and its user', () => {
  reportScriptErrors(() => 7);
  jest.mocked(scriptErrors.listen).mock.lastCall?.[0](new Error('Boom'), false);
  expect(crashReports.setUserId).toHaveBeenCalledWith('7');
  expect(crashReports.recordError).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Global handler: handled non-fatal error: Boom' }),
    'root-non-fatal',
  );
});
