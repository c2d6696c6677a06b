import { dateOf } from '#/core/commonUtils';
import type { Id } from '#/core/widgetItems';
import type { CourseSyncStatus } from '../courseRecords';

export type ServerSyncStatus = {
  course: { status: string; completion_date?: string | null };
  chapters?:
    | {
        lo_id: Id;
        status: string;
        trackings?: { bookmark?: number; cmi?: Record<string, string> } | null;
      }[]
    | null;
};

export const toSyncronizes = ({ course, chapters }: ServerSyncStatus): CourseSyncStatus => ({
  course: { status: course.status, completionDate: dateOf(course.completion_date) },
  chapters: chapters?.map(({ lo_id, status, trackings }) => ({
    loId: String(lo_id),
    status,
    trackings: trackings ? { bookmark: trackings.bookmark, cmi: trackings.cmi } : undefined,
  })),
});
