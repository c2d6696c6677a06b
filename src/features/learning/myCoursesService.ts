import { COURSE_STATUS_FILTER, LP_FILTER } from '#/core/appConstants/lists';
import { getHttpClient } from '#/core/http/client';
import { getOptionalFilterParams } from '#/features/lists/optionalFilterService';
import type { MyCoursesRequest } from '#/features/pages/myCourses/myCoursesAndLPWidgetActions';
import { type MyCoursesAndLPItem, type ServerMyCourses, toCoursesAndLPWidget } from './myCoursesMapper';

const TYPES = {
  [LP_FILTER.ALL]: {},
  [LP_FILTER.ONLY_LP]: { 'type[0]': 'learning_plan' },
  [LP_FILTER.NO_LP]: { 'type[0]': 'webinar', 'type[1]': 'elearning', 'type[2]': 'classroom' },
};

type Wanted = Pick<
  MyCoursesRequest,
  'pageSize' | 'sort' | 'excludeLp' | 'filterLP' | 'courseStatus' | 'filter'
>;

/** What a learner is enrolled in. */
export async function getMyCoursesAndLPFromWidget(
  baseUrl: string,
  accessToken: string,
  userId: string,
  { pageSize, sort, excludeLp, filterLP, courseStatus, filter }: Wanted,
): Promise<MyCoursesAndLPItem[]> {
  const path = `/vorn/widget/v1/courses/${encodeURIComponent(userId)}`;
  const query = {
    ...getOptionalFilterParams(filter.optional ?? []),
    page_size: pageSize,
    sort_by: sort.attribute,
    search_text: filter.searchText,
    exclude_courses_in_lp: excludeLp || undefined,
    ...TYPES[filterLP],
    status: courseStatus === COURSE_STATUS_FILTER.ALL ? [] : [courseStatus],
  };
  return toCoursesAndLPWidget(
    await getHttpClient({ baseUrl, accessToken }).get<ServerMyCourses>(path, query),
  );
}
