import { call, put, select } from 'typed-redux-saga';

import { FeatureToggles } from '#/core/featureToggles';
import { secureCredentialStore } from '#/core/secureCredentialStore';
import type { AppState } from '#/core/state/appState';
import { getQueryStringFromUrl } from '#/core/urlUtils';
import { type getCdnData, getCdnDataFailure, getCdnDataSuccess } from './cdnActions';
import * as cdnService from './cdnService';
import type { ActionOf } from './family';
import { requestFlow, signedIn } from './flow';

/**
 * Fetches and stores the parameters that sign media addresses, unless those fetched since the app started are
 * still valid.
 */
export const getCdnDataSagas = requestFlow(
  () => getCdnDataFailure(),
  function* ({ callbacks }: ActionOf<typeof getCdnData>) {
    const { featureToggles } = yield* select((state: AppState) => state.appConfigReducer);
    if (!FeatureToggles.get('CDN_COOKIES_ENABLED', { toggles: featureToggles })) {
      yield* put(getCdnDataFailure({}));
      return;
    }
    const { stored, expires, timestamp } = yield* select((state: AppState) => state.cdnReducer);
    const { aliasDomain, originalDomain, user, accessToken } = yield* signedIn();
    const now = Math.floor(Date.now() / 1000);

    if (stored && now - (timestamp ?? 0) <= (expires ?? 0)) {
      const known = yield* call(secureCredentialStore.getCdnUrls, originalDomain, user.username);
      yield* put(getCdnDataSuccess(expires, timestamp));
      callbacks?.onSuccess?.(known);
      return;
    }
    const fetched = yield* call(cdnService.getCdnData, aliasDomain, accessToken);
    const cdnUrls = getQueryStringFromUrl(fetched.urls.creation);
    yield* call(secureCredentialStore.updateCdnUrls, originalDomain, user.username, cdnUrls);
    yield* put(getCdnDataSuccess(fetched.expires, now));
    callbacks?.onSuccess?.(cdnUrls);
  },
);
