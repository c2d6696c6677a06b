import AsyncStorage from '@react-native-async-storage/async-storage';

import { LOStatus } from '#/core/appConstants/courses';
import { tabs } from '#/device/tabs';
import type { LoStatus, LoTrackingBody } from '#/features/learning/playerRecords';

export type Owner = { originalDomain: string; userId: string };
/** How far a learner is with a learning object, as the platform has to hear it. */
export type Report = Owner & {
  loId: string;
  status: LoStatus;
  body?: LoTrackingBody;
  /** Since when the platform does not want it, in milliseconds. */
  refusedAt?: number;
};

const KEY = 'unsentReports';
const KEPT = 30 * 24 * 60 * 60 * 1000;
/** What a full device could not keep. */
let unkept: Report[] | undefined;

async function read(): Promise<Report[]> {
  if (unkept) return unkept;
  try {
    return JSON.parse((await AsyncStorage.getItem(KEY)) ?? '[]');
  } catch (error) {
    console.error('Unsent reports could not be read', error);
    return [];
  }
}

const change = (to: (reports: Report[]) => Report[]) =>
  tabs.inTurn(KEY, async () => {
    const before = await read();
    const reports = to(before);
    if (reports.length === before.length && reports.every((report, at) => report === before[at])) return;
    try {
      await AsyncStorage.setItem(KEY, JSON.stringify(reports));
      unkept = undefined;
    } catch (error) {
      console.error('Unsent reports could not be kept', error);
      unkept = reports;
    }
  });

/** Two that say the same are one. */
const isSame = (one: Report, other: Report) =>
  JSON.stringify({ ...one, refusedAt: 0 }) === JSON.stringify({ ...other, refusedAt: 0 });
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
    let added = report;
    const isOutdated = (other: Report) =>
      isOf(report, other) &&
      other.loId === report.loId &&
      (other.status !== LOStatus.COMPLETED || report.status === LOStatus.COMPLETED);
    await change(reports => {
      const outdated = reports.filter(isOutdated);
      const body = outdated.reduceRight((newer, { body: older }) => combine(older, newer), report.body);
      added = { ...report, body };
      return [...reports.filter(other => !outdated.includes(other)), added];
    });
    return added;
  },
  /** The learner has got on without a connection, which the platform hears in another way. */
  forgetProgress: (owner: Owner, loId: string) =>
    change(reports =>
      reports.filter(
        report => !isOf(owner, report) || report.loId !== loId || report.status === LOStatus.COMPLETED,
      ),
    ),
  /** The platform has another name now. */
  move: (from: string, to: string) =>
    change(reports =>
      reports.map(report => (report.originalDomain === from ? { ...report, originalDomain: to } : report)),
    ),
  has: async (report: Report) => (await read()).some(other => isSame(other, report)),
  remove: (report: Report) => change(reports => reports.filter(other => !isSame(other, report))),
  /** The platform may want it on another day. */
  keepRefused: (refused: Report) =>
    change(reports =>
      reports
        .map(report =>
          isSame(report, refused) ? { ...report, refusedAt: report.refusedAt ?? Date.now() } : report,
        )
        .filter(({ refusedAt = Date.now() }) => Date.now() - refusedAt < KEPT),
    ),
  /** The oldest first. */
  async of(owner: Owner, loId?: string) {
    const reports = await read();
    return reports.filter(report => isOf(owner, report) && (loId === undefined || report.loId === loId));
  },
};
