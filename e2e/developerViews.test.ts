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

test('the technical page asks the companion service of either project', async () => {
  const { page, sandbox } = await openApp({ buildSettings: { TECHNICAL_INTEGRATION_ENABLED: 'true' } });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await page.getByTestId('url_domain to create').fill('a.example');
  await page.getByLabel(/unwanted_filters/).fill('price , language');
  await press('Create');
  await page.getByText('Operation Success').waitFor();
  await press('Read');
  await page.getByText(/"language"/).waitFor();

  await page.getByRole('switch').first().click();
  await press('Read all');
  await page.getByText(/"urlDomain"/).waitFor();
  expect(sandbox.log.at(-1)?.address).toContain('/companion-dev/filters');

  await page.getByLabel(/^location/).fill('Nowhere');
  await press('Navigate');
  await page.getByText('Invalid address').waitFor();
});
