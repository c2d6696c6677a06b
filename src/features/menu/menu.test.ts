import { getMenu } from './getMenu';

const item = (route: string) => ({ id: route, code: '', icon: 'star', label: route, route });

type Case = {
  toggles?: object;
  own?: string[];
  legacy?: string[];
  plugins?: string[];
  offlineEnabled?: boolean;
  offline?: boolean;
  downloaded?: string[];
};
const menuFor = ({
  toggles = {},
  own = [],
  legacy = [],
  plugins = [],
  downloaded = [],
  ...settings
}: Case) => {
  const customSettings = { offlineEnabled: settings.offlineEnabled };
  const bootstrap = { activePlugins: plugins, settings: { customSettings } };
  const state = {
    appConfigReducer: { featureToggles: toggles, offlineMode: settings.offline, bootstrap },
    sessionReducer: { user: { menuItemsMobile: own.map(item), menuItems: legacy.map(item) } },
    downloadReducer: { losCompleted: downloaded },
  } as unknown as Parameters<typeof getMenu>[0];
  return getMenu(state).map(({ pageId }) => pageId);
};

const CUSTOM_PAGES = { CUSTOM_PAGES_ENABLED: 'true' };
const PLAIN = ['AllChannelsPID', 'MyCourseAndLpPID'];
test.each<[string, Case, string[]]>([
  ['a platform without pages of its own', {}, PLAIN],
  [
    'one with a catalogue and shared content',
    { legacy: ['/learn/catalog'], plugins: ['SharevexaApp'] },
    [...PLAIN, 'MyChannelPID', 'CatalogPID'],
  ],
  [
    'one with pages of its own, of which the app knows not all',
    {
      toggles: CUSTOM_PAGES,
      own: ['/pages/7/x', '/learn/dashboard', '/learn/mycourses'],
      offlineEnabled: true,
    },
    ['/pages/7/x', 'MyCourseAndLpPID', 'OfflineContentPID'],
  ],
  [
    'somebody with downloads, whose company has ended offline learning',
    { downloaded: ['3'] },
    [...PLAIN, 'OfflineContentPID'],
  ],
  ['a learner who works offline', { offlineEnabled: true, offline: true }, ['OfflineContentPID']],
])('the menu of %s', (_, platform, pageIds) => {
  expect(menuFor(platform)).toEqual(pageIds);
});
