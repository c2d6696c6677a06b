import type { CourseFacts } from '#/features/course/courseScreen/courseFacts';
import type { CourseDetail, LearningObjectNode } from '#/features/learning/courseRecords';

/** A free course that the learner is in. */
export const courseWith = (more: Partial<CourseDetail> = {}) =>
  ({
    courseId: '12',
    type: 'elearning',
    enterStatus: { status: 'play', price: 0 },
    status: 'in_progress',
    learningPlans: [],
    sessions: [],
    tree: [],
    price: 0,
    ...more,
  }) as unknown as CourseDetail;

export const nodeWith = (loId: string, more: Partial<LearningObjectNode> = {}) =>
  ({
    loId,
    type: 'video',
    status: 'not_started',
    isFolder: false,
    locked: false,
    playable: true,
    children: [],
    ...more,
  }) as unknown as LearningObjectNode;

export const factsWith = (course: Partial<CourseDetail>, more: Partial<CourseFacts> = {}): CourseFacts => ({
  course: courseWith(course),
  offlineMode: false,
  isOfflineEnabled: true,
  enableExternalTincan: false,
  hasAssignments: false,
  losCompleted: [],
  losStatus: {},
  ...more,
});
