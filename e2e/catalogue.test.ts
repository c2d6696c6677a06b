import { openApp } from './openApp';

test('the catalogue draws a component as its knobs say', async () => {
  const { page } = await openApp({ buildSettings: { COMPONENT_CATALOGUE_ENABLED: 'true' } });
  await page.getByRole('button', { name: 'Label Buttons/Raised' }).click();
  await page.getByRole('button', { name: 'click' }).press('Enter');
  await page.getByText('{"tag":"click"}').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.getByRole('button', { name: 'Knobs' }).click();
  await page.getByRole('switch', { name: 'Disabled' }).click();
  await page.getByRole('button', { name: 'click', disabled: true }).waitFor();
});

test('a developer switches between the app and the catalogue', async () => {
  const { page } = await openApp();
  const switchOver = () =>
    page.evaluate(() =>
      window.dispatchEvent(new CustomEvent('developer-menu', { detail: 'Component catalogue' })),
    );
  await page.getByLabel('Platform URL').waitFor();
  await switchOver();
  await page.getByText('TARVELO').waitFor();
  await switchOver();
  await page.getByLabel('Platform URL').waitFor();
});
