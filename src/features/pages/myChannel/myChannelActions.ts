import type { ActionCallbacks, ActionOf } from '#/core/requests/family';
import { widgetFamily } from '#/core/requests/widgetFamily';
import type { MyAssetItem } from '#/features/asset/myAssetMapper';
import type { SortSpec, WidgetFilter } from '#/features/lists/WidgetFilter';

export const myChannel = widgetFamily('FETCH_MY_CHANNEL_FROM_WIDGET_', {
  request: (
    uidPage: string,
    uidWidget: string,
    refresh: boolean,
    page: number,
    pageSize: number,
    filter: WidgetFilter,
    sort: SortSpec,
    callbacks?: ActionCallbacks<MyAssetItem[]>,
  ) => ({ payload: { uidPage, uidWidget, refresh, page, pageSize, filter, sort }, callbacks }),
  success: (uidPage: string, uidWidget: string, refresh: boolean, shared: MyAssetItem[]) => ({
    payload: { uidPage, uidWidget, refresh, myChannel: shared },
  }),
});
export const {
  FETCH_MY_CHANNEL_FROM_WIDGET_REQUEST,
  FETCH_MY_CHANNEL_FROM_WIDGET_SUCCESS,
  FETCH_MY_CHANNEL_FROM_WIDGET_FAILURE,
  FETCH_MY_CHANNEL_FROM_WIDGET_CANCEL,
} = myChannel.types;
export const {
  request: getMyChannelFromWidget,
  success: getMyChannelFromWidgetSuccess,
  failure: getMyChannelFromWidgetFailure,
  cancel: getMyChannelFromWidgetCancel,
} = myChannel;

export type MyChannelRequest = ActionOf<typeof getMyChannelFromWidget>['payload'];
