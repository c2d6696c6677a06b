import { FeatureToggles, type ServerFlag } from './featureToggles';

const flag: ServerFlag = 'ASSIGNMENT_ENABLED';

test.each([
  ['the platform decides', undefined, 'true', true],
  ['the build has the last word', 'false', 'true', false],
  ['the build turns on what the platform does not know', 'true', undefined, true],
  ['only the very text "true" is on', 'TRUE', undefined, false],
])('%s', (_, build, server, isOn) => {
  globalThis.__BUILD_SETTINGS__ = build ? { [flag]: build } : {};
  expect(FeatureToggles.get(flag, { toggles: server ? { [flag]: server } : undefined })).toBe(isOn);
});
