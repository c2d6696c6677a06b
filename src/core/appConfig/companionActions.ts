import { type ActionCallbacks, bareFamily } from '#/core/requests/family';
import type { CustomSettingsBootstrap, UrlDomainFilter, WebinarToolLinks } from './bootstrap';

export const {
  request: initializeFilterCollection,
  success: initializeFilterCollectionSuccess,
  failure: initializeFilterCollectionFailure,
} = bareFamily('INITIALIZE_FILTER_COLLECTION', {
  request: (callbacks?: ActionCallbacks) => ({ payload: {}, callbacks }),
});

export const {
  request: createFilter,
  success: createFilterSuccess,
  failure: createFilterFailure,
} = bareFamily('CREATE_FILTER', {
  request: (urlDomain: string, unwantedFilters: string[], callbacks?: ActionCallbacks) => ({
    payload: { urlDomain, unwantedFilters },
    callbacks,
  }),
});

export const {
  request: deleteFilter,
  success: deleteFilterSuccess,
  failure: deleteFilterFailure,
} = bareFamily('DELETE_FILTER', {
  request: (urlDomain: string, callbacks?: ActionCallbacks) => ({ payload: { urlDomain }, callbacks }),
});

export const {
  request: getFilterByUrlDomain,
  success: getFilterByUrlDomainSuccess,
  failure: getFilterByUrlDomainFailure,
} = bareFamily('GET_FILTER_BY_URL_DOMAIN', {
  request: (urlDomain: string, callbacks?: ActionCallbacks<UrlDomainFilter>) => ({
    payload: { urlDomain },
    callbacks,
  }),
  success: (filter: UrlDomainFilter) => ({ payload: { filter } }),
});

export const {
  request: getAllFilters,
  success: getAllFiltersSuccess,
  failure: getAllFiltersFailure,
} = bareFamily('GET_ALL_FILTERS', {
  request: (callbacks?: ActionCallbacks<UrlDomainFilter[]>) => ({ payload: {}, callbacks }),
  success: (filters: UrlDomainFilter[]) => ({ payload: { filters } }),
});

export const {
  request: getCustomSettingsByAliasDomain,
  success: getCustomSettingsByAliasDomainSuccess,
  failure: getCustomSettingsByAliasDomainFailure,
} = bareFamily('GET_CUSTOM_SETTINGS_BY_ALIAS_DOMAIN', {
  request: (
    aliasDomain: string,
    fallbackDomain: string,
    callbacks?: ActionCallbacks<CustomSettingsBootstrap>,
  ) => ({ payload: { aliasDomain, fallbackDomain }, callbacks }),
  success: (customSettings: CustomSettingsBootstrap) => ({ payload: { customSettings } }),
});

export const {
  request: getCustomSettingsByOriginalDomain,
  success: getCustomSettingsByOriginalDomainSuccess,
  failure: getCustomSettingsByOriginalDomainFailure,
} = bareFamily('GET_CUSTOM_SETTINGS_BY_ORIGINAL_DOMAIN', {
  request: (originalDomain: string, callbacks?: ActionCallbacks<CustomSettingsBootstrap[]>) => ({
    payload: { originalDomain },
    callbacks,
  }),
  success: (customSettings: CustomSettingsBootstrap[]) => ({ payload: { customSettings } }),
});

export const {
  request: getWebinarTools,
  success: getWebinarToolsSuccess,
  failure: getWebinarToolsFailure,
} = bareFamily('GET_WEBINAR_TOOLS', {
  request: (webinarToolId: string, callbacks?: ActionCallbacks<WebinarToolLinks>) => ({
    payload: { webinarToolId },
    callbacks,
  }),
  success: (webinarTools: WebinarToolLinks) => ({ payload: { webinarTools } }),
});
