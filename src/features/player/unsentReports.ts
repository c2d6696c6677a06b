import AsyncStorage from '@react-native-async-storage/async-storage';

import { LOStatus } from '#/core/appConstants/courses';
import type { LoStatus, LoTrackingBody } from '#/features/learning/playerRecords';

export type Owner = { originalDomain: string; userId: string };
/** How far a learner is with a learning object, as the platform has to hear it. */
export type Report = Owner & { loId: string; status: LoStatus; body?: LoTrackingBody };

const KEY = 'unsentReports';
let reports: Report[] = [];

const restored = AsyncStorage.getItem(KEY)
  .then(text => {
    if (text) reports = [...JSON.parse(text), ...reports];
  })
  .catch(error => console.error('Unsent reports could not be read', error));

let written = restored;
function write() {
  written = written
    .then(() => AsyncStorage.setItem(KEY, JSON.stringify(reports)))
    .catch(error => console.error('Unsent reports could not be kept', error));
}

const isOf = (owner: Owner, { originalDomain, userId }: Report) =>
  originalDomain === owner.originalDomain && userId === owner.userId;

type Answers = { questions?: Record<string, unknown> };
/** The place reached replaces the last one; answers add up. */
function combine(older?: LoTrackingBody, newer?: LoTrackingBody): LoTrackingBody | undefined {
  const { questions } = (older?.track ?? {}) as Answers;
  if (!questions) return newer;
  const track = (newer?.track ?? {}) as Answers;
  return { track: { ...track, questions: { ...questions, ...track.questions } } };
}

/** What the platform has not heard yet. It outlives the app, and waits for its learner's next sign-in. */
export const unsentReports = {
  /** A completion stays beside the progress that comes after it; all else gives way to what is newer. */
  async add(report: Report) {
    await restored;
    const isOutdated = (other: Report) =>
      isOf(report, other) &&
      other.loId === report.loId &&
      (other.status !== LOStatus.COMPLETED || report.status === LOStatus.COMPLETED);
    const outdated = reports.filter(isOutdated);
    const body = outdated.reduceRight((newer, { body: older }) => combine(older, newer), report.body);
    const added = { ...report, body };
    reports = [...reports.filter(other => !outdated.includes(other)), added];
    write();
    return added;
  },
  /** The learner has got on without a connection, which the platform hears in another way. */
  async forgetProgress(owner: Owner, loId: string) {
    await restored;
    const isPassed = (report: Report) =>
      isOf(owner, report) && report.loId === loId && report.status !== LOStatus.COMPLETED;
    if (!reports.some(isPassed)) return;
    reports = reports.filter(report => !isPassed(report));
    write();
  },
  has: (report: Report) => reports.includes(report),
  remove(report: Report) {
    reports = reports.filter(other => other !== report);
    write();
  },
  /** The oldest first. */
  async of(owner: Owner, loId?: string) {
    await restored;
    return reports.filter(report => isOf(owner, report) && (loId === undefined || report.loId === loId));
  },
};
