import { Database } from '#/core/database';

/** A platform has another name now. What it has not heard of yet, of all learners, is looked for under the new one. */
export function moveWork(from: string, to: string) {
  const isWaiting = ({ originalDomain }: { originalDomain: string }) => originalDomain === from;
  const work = Database.getAll('UnsentWork').filter(isWaiting);
  const places = Database.getAll('Tracking').filter(row => isWaiting(row) && row.timestamp);
  const visits = Database.getAll('CourseStatus').filter(isWaiting);
  Database.write(() => {
    for (const row of work) Database.createUnsentWork({ ...Database.deepSnapshot(row), originalDomain: to });
    for (const row of places) Database.createTracking({ ...Database.deepSnapshot(row), originalDomain: to });
    for (const row of visits)
      Database.createCourseStatus({ ...Database.deepSnapshot(row), originalDomain: to });
    Database.delete([...work, ...places, ...visits]);
  });
}
