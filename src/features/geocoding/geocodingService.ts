import { getHttpClient } from '#/core/http/client';
import type { MapsGeocodingResult } from './geocodingActions';

type ServerPlace = {
  latitude?: number | null;
  longitude?: number | null;
  place_id?: string | null;
  status?: string | null;
  error_message?: string | null;
  code?: number | null;
};

const toMapsGeocodingByResponse = (server: ServerPlace): MapsGeocodingResult => ({
  lat: server.latitude || 0,
  lng: server.longitude || 0,
  placeId: server.place_id || '',
  status: server.status || '',
  errorMessage: server.error_message || '',
  code: server.code || 0,
});

export const getGeoCoordinatesFromDescription = async (baseUrl: string, address: string) =>
  toMapsGeocodingByResponse(await getHttpClient({ baseUrl }).get('geocode', { address }));
