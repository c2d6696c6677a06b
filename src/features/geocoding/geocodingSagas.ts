import { call, put } from 'typed-redux-saga';

import type { ActionOf } from '#/core/requests/family';
import { requestFlow } from '#/core/requests/flow';
import { companionAddress } from '#/features/platform/companionAddress';
import * as geocoding from './geocodingActions';
import * as geocodingService from './geocodingService';

export const getMapCoordinatesSagas = requestFlow(
  () => geocoding.getCoordinatesFromDescriptionFailure(),
  function* ({ payload, callbacks }: ActionOf<typeof geocoding.getCoordinatesFromDescription>) {
    const baseUrl = yield* call(companionAddress);
    const place = yield* call(geocodingService.getGeoCoordinatesFromDescription, baseUrl, payload.address);
    if (place.status === 'OK') {
      yield* put(geocoding.getCoordinatesFromDescriptionSuccess(place));
      callbacks?.onSuccess?.(place);
      return;
    }
    yield* put(geocoding.getCoordinatesFromDescriptionFailure());
    callbacks?.onError?.({ code: 0, errorCaught: place.errorMessage, message: place.status });
  },
);
