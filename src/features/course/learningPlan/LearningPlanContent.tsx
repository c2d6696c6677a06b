import { useWindowDimensions, View } from 'react-native';
import { EMPTY_SLATE_HEIGHT } from '#/core/appConstants';
import { COMPLETED_COURSE, CourseEnterStatusValue } from '#/core/appConstants/courses';
import { DetailProgress } from '#/features/detail/DetailProgress';
import { DetailSection } from '#/features/detail/DetailSection';
import { countedHeading, t } from '#/i18n';
import { EmptySlate } from '#/ui/slates/EmptySlate';
import type { LearningPlanDetail } from '../learningPlanRecords';
import { LearningPlanCourseList } from './LearningPlanCourseList';

/** The courses of a plan. */
export function LearningPlanContent({ plan }: { plan: LearningPlanDetail }) {
  const { width } = useWindowDimensions();
  const { courses, enterStatus } = plan;
  if (!courses.length) {
    return (
      <View style={{ justifyContent: 'center', height: 2 * EMPTY_SLATE_HEIGHT }}>
        <EmptySlate width={width} height={EMPTY_SLATE_HEIGHT} />
      </View>
    );
  }
  return (
    <>
      {enterStatus.status === CourseEnterStatusValue.PLAY && (
        <DetailProgress
          numberOfItems={courses.length}
          numberOfCompletedItems={courses.filter(({ status }) => status === COMPLETED_COURSE).length}
          percentageOfCompletion={plan.completionPercentage}
        />
      )}
      <DetailSection title={countedHeading(courses.length, t('learn.Courses'))} />
      <LearningPlanCourseList items={courses} status={enterStatus.status} />
    </>
  );
}
