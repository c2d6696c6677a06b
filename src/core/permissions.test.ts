import { alerts } from '#/device/alerts';
import { opener } from '#/device/opener';
import { permissions } from '#/device/permissions';
import { checkMultiplePermission, checkPermission } from './permissions';

const ask = jest.spyOn(alerts, 'ask').mockResolvedValue('open');
const openSettings = jest.spyOn(opener, 'openSettings').mockResolvedValue();
const action = jest.fn();
beforeEach(jest.clearAllMocks);

test.each([
  ['granted', 'none', true, []],
  ['denied', 'granted', true, []],
  ['denied', 'denied', false, []],
  ['denied', 'blocked', false, ['You need to allow access to your gallery']],
  ['blocked', 'none', false, ['You need to allow access to your gallery']],
  ['unavailable', 'none', false, ['']],
  ['limited', 'none', false, []],
])('%s, then %s: the action runs is %p', async (checked, requested, runs, titles) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(checked as never);
  jest.spyOn(permissions, 'request').mockResolvedValue(requested as never);
  await checkPermission('GALLERY', action);
  expect(action).toHaveBeenCalledTimes(Number(runs));
  expect(ask.mock.calls.map(([title]) => title)).toEqual(titles);
  expect(openSettings).toHaveBeenCalledTimes(titles.filter(Boolean).length);
});

test.each([
  [['blocked', 'blocked'], false, 2],
  [['denied', 'granted'], true, 0],
])('asked for two, the user answers %p: the action runs is %p', async (results, runs, alertCount) => {
  jest.spyOn(permissions, 'requestAll').mockResolvedValue(results as never);
  await checkMultiplePermission(['MICROPHONE', 'SPEECH_RECOGNITION'], action);
  expect(action).toHaveBeenCalledTimes(Number(runs));
  expect(ask).toHaveBeenCalledTimes(alertCount);
});
