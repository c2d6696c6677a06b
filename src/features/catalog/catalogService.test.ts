import { platformThat } from '#test/platform';
import { getCatalogFromWidget } from './catalogService';

const webinar = { value: 'webinar', checked: true, defaultRadioButtons: false };
const learnersChoice = { title: 'Type', type: 'radio_filter', code: 'type', items: [webinar] } as const;

test.each([
  ["the learner's", undefined, { type: 'webinar' }],
  ["the learner's, where the page shows all", 'all', { type: 'webinar' }],
  ["the page's", 'classroom', { 'type[]': 'classroom' }],
])('the type that counts is %s', async (_, typeFilter, expected) => {
  const asked = platformThat(() => ({ data: { items: [] }, extra_data: {} }));
  await getCatalogFromWidget('https://learn.example', 'token', {
    catalogsId: [],
    pagination: { page: 1, pageSize: 10, itemsPerCatalog: 5 },
    sort: { attribute: 'name', direction: 'asc' },
    filter: { optional: [{ ...learnersChoice, items: [...learnersChoice.items] }] },
    filterFromPageSettings: { typeFilter },
    isVirtual: false,
  });
  const query = Object.fromEntries(asked[0]?.query ?? []);
  expect(Object.fromEntries(Object.entries(query).filter(([name]) => name.startsWith('type')))).toEqual(
    expected,
  );
});
