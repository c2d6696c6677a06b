import { type Cmis, firstIncomplete, scorm12Rules, scorm2004Rules } from './scormRules';

const PASSED = { 'cmi.core.lesson_status': 'passed' };
const at = (raw: string, more = {}) => ({
  'cmi.core.lesson_status': 'incomplete',
  'cmi.core.credit': 'credit',
  'cmi.core.score.raw': raw,
  ...more,
});

test.each<[string, object, number, Cmis, string, string]>([
  ['enough', at('80'), 80, {}, 'passed', 'no-credit'],
  ['too little', at('79'), 80, {}, 'failed', 'credit'],
  ['a part without a mastery score', at('10'), 0, {}, 'incomplete', 'credit'],
  ['a part that was passed before', at('10'), 80, { a: PASSED }, 'incomplete', 'credit'],
])('SCORM 1.2 judges %s', (_, cmi, mastery, cmis, status, credit) => {
  scorm12Rules.commit(cmis, 'a', { ...cmi } as Record<string, string>, mastery);
  expect(cmis.a).toMatchObject({ 'cmi.core.lesson_status': status, 'cmi.core.credit': credit });
});

test.each([
  ['0000:30:00.00', '0023:45:00.50', 'suspend', '24:15:00.50', 'resume'],
  ['0000:00:00.00', '0001:00:00.00', '', '0001:00:00.00', ''],
])('SCORM 1.2 adds %s to %s, and ends with "%s"', (session, total, exit, sum, entry) => {
  const cmis: Cmis = {};
  scorm12Rules.finish(cmis, 'a', {
    'cmi.core.lesson_status': 'not attempted',
    'cmi.core.session_time': session,
    'cmi.core.total_time': total,
    'cmi.core.exit': exit,
  });
  expect(cmis.a).toMatchObject({
    'cmi.core.total_time': sum,
    'cmi.core.lesson_status': 'completed',
    'cmi.core.entry': entry,
  });
});

test.each([
  ['enough', 'credit', '0.85', 'incomplete', 'completed', 'passed'],
  ['too little', 'credit', '0.5', 'completed', 'incomplete', 'passed'],
  ['nothing', 'credit', '', 'completed', 'unknown', 'passed'],
  ['a browser', 'no-credit', '0.1', 'completed', 'completed', 'completed'],
])('SCORM 2004 judges %s', (_, credit, progress, before, status, success) => {
  const cmis: Cmis = {};
  scorm2004Rules.finish(cmis, 'a', {
    'cmi.credit': credit,
    'cmi.completion_threshold': '0.8',
    'cmi.progress_measure': progress,
    'cmi.completion_status': before,
    'cmi.success_status': 'passed',
    'cmi.session_time': 'PT59M30.5S',
    'cmi.total_time': 'PT23H1M',
  });
  expect(cmis.a).toMatchObject({
    'cmi.completion_status': status,
    'cmi.success_status': success,
    'cmi.total_time': 'PT24H0M30.5S',
  });
});

test.each([
  ['suspend', 'resume'],
  ['', ''],
])('SCORM 2004 that ends with %j begins again with %j', (exit, entry) => {
  const cmis: Cmis = {};
  scorm2004Rules.finish(cmis, 'a', { 'cmi.exit': exit });
  expect(cmis.a).toMatchObject({ 'cmi.entry': entry });
});

test('the learner goes on with the first part that is not completed', () => {
  const open = { 'cmi.core.lesson_status': 'failed' };
  expect(firstIncomplete({ a: PASSED, b: open, c: open }, '1.2')).toBe('b');
  expect(firstIncomplete({ a: PASSED, b: PASSED }, '1.2')).toBe('a');
});
