import { action, requestFamily } from '#/core/requests/family';
import type { OpenGraphTags } from './contributeMapper';

const openGraph = requestFamily('FETCH_CONTRIBUTE_OPENGRAPH_', {
  request: (url: string) => ({ payload: { url } }),
  success: (ogTags: OpenGraphTags) => ({ payload: { ogTags } }),
});
export const {
  FETCH_CONTRIBUTE_OPENGRAPH_REQUEST,
  FETCH_CONTRIBUTE_OPENGRAPH_SUCCESS,
  FETCH_CONTRIBUTE_OPENGRAPH_FAILURE,
} = openGraph.types;
export const {
  request: getOpenGraph,
  success: getOpenGraphSuccess,
  failure: getOpenGraphFailure,
} = openGraph;

export const resetOpenGraph = action('RESET_CONTRIBUTE_OPENGRAPH_REQUEST');
export const RESET_CONTRIBUTE_OPENGRAPH_REQUEST = resetOpenGraph.type;
