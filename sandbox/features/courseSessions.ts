import { refuse } from '../answers';
import { courseSessions, sessionLocations, sessionsFor } from '../courseSessions';
import { findCourse } from '../courses';
import { id } from '../forms';
import { enrolmentOf } from '../learning';
import type { Platform } from '../platform';

/** When and where classrooms and webinars take place, and who takes part. */
export function sessionsOfCourses({ endpoint, memory }: Platform) {
  endpoint('GET /learn/v1/courses/:id/sessions', {}, ({ params, user }) => {
    const course = findCourse(memory, params.id);
    const { sessions: joined } = enrolmentOf(memory, user, course);
    const sessions = (sessionsFor(user, course.id) ?? []).map(session => {
      const dates = session.dates();
      return {
        id: session.id,
        name: session.name,
        description: session.description,
        last_subscription_date: session.last_subscription_date,
        start_date: dates[0]?.day,
        end_date: dates.at(-1)?.day,
        is_enrolled: joined.includes(session.id),
        evaluation: session.evaluation,
        dates:
          course.type === 'webinar'
            ? dates
            : dates.map(({ start_hour, end_hour, ...date }) => ({
                ...date,
                time_begin: start_hour,
                time_end: end_hour,
              })),
      };
    });
    const places = sessions.flatMap(({ dates }) => dates.map(date => date.id_location));
    const locations = sessionLocations.filter(({ id_location }) => places.includes(id_location));
    return { sessions, ...(course.type === 'classroom' && { locations }) };
  });

  endpoint('GET /learn/v1/courses/:id/session/:session/date/:day/join', {}, ({ params }) => {
    const session = courseSessions[Number(params.id)]?.find(each => String(each.id) === params.session);
    if (!session?.dates().some(({ day }) => day === params.day)) refuse(404, 'Nothing takes place then');
    return { join_url: '  {origin}/files/page/webinar ' };
  });

  endpoint('DELETE /learn/v1/enrollments/:course/:user/session/:session', {}, ({ params, user }) => {
    const enrolment = enrolmentOf(memory, user, findCourse(memory, params.course));
    const session = Number(params.session);
    if (!enrolment.sessions.includes(session)) refuse(404, 'You are not in this session');
    enrolment.sessions = enrolment.sessions.filter(joined => joined !== session);
    return { success: true };
  });

  endpoint(
    'PUT /learn/v1/courses/switch_sessions',
    { body: { new_session_id: id, old_session_id: id, course_id: id } },
    ({ body, user }) => {
      const course = findCourse(memory, body.course_id);
      const { sessions } = enrolmentOf(memory, user, course);
      const place = sessions.indexOf(Number(body.old_session_id));
      if (place < 0) refuse(400, 'You are not in the old session');
      const next = courseSessions[course.id]?.find(each => each.id === Number(body.new_session_id));
      if (!next || next.isClosed || next.learners >= next.seats)
        refuse(400, 'This session is full or closed');
      sessions[place] = next.id;
      return { success: true };
    },
  );
}
