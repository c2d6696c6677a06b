import type { CmiData } from '#/features/learning/cmi';
import { type Cmis, rulesOf } from './scormRules';

/** "Keep" brings what the content has set since its last report, and nobody judges that. */
export type ReportKind = 'Keep' | 'Commit' | 'Finish';

/**
 * Judges what a part of a package reports from opening to end, as a platform would. Gives what there is to keep, or
 * nothing when nobody can judge a package of this version.
 */
export function judgeRun(version?: string, masteryScore?: number) {
  const rules = rulesOf(version);
  let said: CmiData = {};
  let judged: CmiData = {};
  return (kind: ReportKind, cmis: Cmis, scoId: string, cmi: CmiData): CmiData | undefined => {
    if (!rules) return undefined;
    // The content does not hear what has become of its words, and repeats them.
    const isRepeated = (name: string) => name in judged && said[name] === cmi[name];
    const meant = Object.entries(cmi).map(([name, value]) => [name, isRepeated(name) ? judged[name] : value]);
    const data: CmiData = Object.fromEntries(meant);
    if (kind !== 'Keep') {
      rules.commit(cmis, scoId, data, masteryScore);
      said = cmi;
      judged = { ...data };
    }
    if (kind === 'Finish') rules.finish(cmis, scoId, data);
    else Object.assign(data, rules.timeSoFar(data));
    return data;
  };
}
