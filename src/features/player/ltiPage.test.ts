import type { LaunchParams } from '#/features/learning/launchParams';
import { ltiPage } from './ltiPage';

test('a tool gets exactly what the platform has signed, and nothing else runs', () => {
  const launch = {
    originalUrl: 'https://tool.example/?a=1&b="2"',
    basiclti_submit: 'Go "there" & back',
    lis_person_name_full: '"><script>steal()</script>',
    context_title: '',
    context_id: null,
    mode: 'live',
  };
  const page = ltiPage(launch as unknown as LaunchParams & { originalUrl: string });
  expect(page).toContain('action="https://tool.example/?a=1&amp;b=&quot;2&quot;"');
  expect(page).toContain('name="basiclti_submit" value="Go &quot;there&quot; &amp; back"');
  expect(page.match(/type="hidden" name="\w+"/g)).toEqual([
    'type="hidden" name="context_title"',
    'type="hidden" name="lis_person_name_full"',
  ]);
  expect(page).not.toContain('<script>steal');
});
