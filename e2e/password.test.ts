import { openApp, signIn } from './openApp';

test('a learner who must choose a new password does so, reads the introduction and is home', async () => {
  const app = await openApp({ isFirstRun: true });
  const { page, sandbox } = app;
  await signIn(app, 'fresh');
  const change = page.getByRole('button', { name: /change password/i });
  await page.getByLabel('Your old password').fill('wrong');
  await page.getByLabel('New password', { exact: true }).fill('better');
  await page.getByLabel('Re-type the new password').fill('bitter');
  await change.click();
  await page.getByText('Your new password and repeated password does not match').waitFor();
  await page.getByRole('button', { name: 'Got it' }).click();

  await page.getByLabel('Re-type the new password').fill('better');
  await change.click();
  await page.getByText('The password data is not valid').waitFor();
  await page.getByRole('button', { name: 'Got it' }).click();

  await page.getByLabel('Your old password').fill('learning');
  await change.click();
  await page.getByText('Capture, upload and share').waitFor();
  expect(sandbox.memory.users.find(({ username }) => username === 'fresh')?.password).toBe('better');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByLabel('Hamburger Menu').waitFor();
});
