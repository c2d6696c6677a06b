import type { CustomSettingsBootstrap, UrlDomainFilter, WebinarToolLinks } from '#/core/appConfig/bootstrap';

/** Any of it may be missing. */
export type ServerCustomSettings = {
  domain?: string | null;
  offline_enabled?: boolean | null;
  flag_secure?: boolean | null;
  original_domain?: string | null;
  catalog_filters?: string[] | null;
  channel_filters?: string[] | null;
  informal_filters?: string[] | null;
  max_filter_option?: number | null;
};

const ALL_FILTERS = ['filter_all'];

export const toCustomSettings = (server: ServerCustomSettings): CustomSettingsBootstrap => ({
  domain: server.domain ?? 'default_value',
  offlineEnabled: server.offline_enabled ?? true,
  flagSecure: server.flag_secure ?? false,
  originalDomain: server.original_domain ?? 'default_value',
  catalogFilters: server.catalog_filters ?? ALL_FILTERS,
  channelFilters: server.channel_filters ?? ALL_FILTERS,
  informalFilters: server.informal_filters ?? ALL_FILTERS,
  maxFilterOption: server.max_filter_option ?? 5,
});

export type ServerFilter = {
  init_data: unknown;
  unwanted_filters: string[];
  active: boolean;
  create_at: string;
  url_domain?: string;
};

export const toUrlDomainFilter = (server: ServerFilter): UrlDomainFilter => ({
  initData: server.init_data,
  unwantedFilters: server.unwanted_filters,
  active: server.active,
  createdAt: server.create_at,
  ...(server.url_domain !== undefined && { urlDomain: server.url_domain }),
});

export type ServerWebinarTools = { android_url?: string | null; apple_url?: string | null };

export const toWebinarTools = (server: ServerWebinarTools): WebinarToolLinks => ({
  androidUrl: server.android_url || '',
  appleUrl: server.apple_url || '',
});

export const toCreateFilterRequest = (urlDomain: string, unwantedFilters: string[]) => ({
  url_domain: urlDomain,
  unwanted_filters: unwantedFilters,
});
export const toDeleteFilterRequest = (urlDomain: string) => ({ url_domain: urlDomain });
