import { createReducer } from '#/core/state/createReducer';
import * as geocoding from './geocodingActions';

export type MapsGeocodingState = { sendingRequestMapsGeocoding: boolean; options: object; address: string };
const initialState: MapsGeocodingState = { sendingRequestMapsGeocoding: false, options: {}, address: '' };

const sent = (state: MapsGeocodingState) => ({ ...state, sendingRequestMapsGeocoding: false });

export const mapsGeocodingReducer = createReducer(initialState, on =>
  on
    .addCase(geocoding.getCoordinatesFromDescription, (_, { payload }) => ({
      ...payload,
      sendingRequestMapsGeocoding: true,
    }))
    .addCase(geocoding.getCoordinatesFromDescriptionSuccess, sent)
    .addCase(geocoding.getCoordinatesFromDescriptionFailure, sent)
    .addCase(geocoding.clearMapsGeocoding, () => initialState),
);
