import { configureStore } from '#/core/state/store';
import { geocoding } from '.';
import { getCoordinatesFromDescription } from './geocodingActions';

test.each([
  ['a place', { latitude: 45.4, longitude: 9.1, status: 'OK' }, { lat: 45.4, lng: 9.1, placeId: '' }],
  ['a place without coordinates', { status: 'OK' }, { lat: 0, lng: 0 }],
  ['no place', { status: 'ZERO_RESULTS', error_message: 'None' }, { code: 0, message: 'ZERO_RESULTS' }],
])('an address leads to %s', async (_, answer, expected) => {
  let asked = '';
  globalThis.fetch = async address => {
    asked = String(address);
    return Response.json(answer);
  };
  const { dispatch, getState } = configureStore([geocoding]);
  const result = await new Promise(tell => {
    dispatch(getCoordinatesFromDescription('Via Roma 1, Milano', {}, { onSuccess: tell, onError: tell }));
  });
  expect(asked).toContain('geocode?address=Via%20Roma%201%2C%20Milano&lang=');
  expect(result).toMatchObject(expected);
  expect(getState().mapsGeocodingReducer.sendingRequestMapsGeocoding).toBe(false);
});
