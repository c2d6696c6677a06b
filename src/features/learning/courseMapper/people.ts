import { textOf, titleOf } from '#/core/textOf';
import type { Id, Sent } from '#/core/widgetItems';
import type { CourseInstructor } from '../courseRecords';
import { toAddress } from './toAddress';

/** A course and the list of its instructors name the same things differently. */
export type ServerInstructor = Sent<{
  userid: string;
  username: string;
  instructor_id: Id;
  idst: Id;
  firstname: string;
  lastname: string;
  avatar_url: string;
  urlAvatar: string;
}>;

export const toCourseInstructor = (server: ServerInstructor): CourseInstructor => ({
  username: textOf(server.userid || server.username).replace(/^\//, ''),
  instructorId: String(server.instructor_id || server.idst),
  firstname: titleOf(server.firstname),
  lastname: titleOf(server.lastname),
  avatarUrl: toAddress(server.avatar_url) ?? toAddress(server.urlAvatar),
});
