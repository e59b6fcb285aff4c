import { crashReports } from '@/platform/crashReports';
import { reportScriptErrors } from './reportScriptErrors';

jest.mock('@/platform/crashReports', () => ({ crashReports: { log: jest.fn() } }));
jest.mock('@/platform/scriptErrors', () => ({ scriptErrors: { listen: jest.fn() } }));

test('the console reaches the crash log without its secrets', () => {
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  reportScriptErrors(() => 7);
  console.warn('Refused', { username: 'ann', password: 'lumora123' });
  expect(crashReports.log).toHaveBeenCalledWith('Refused {"username":"ann","password":…}');
});
