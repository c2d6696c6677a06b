import type { OptionalFilter } from './WidgetFilter';
import {
  availableFromRadioFilter,
  formalStatusCheckBoxFilter,
  formalTypeCheckBoxFilter,
  hiddenItemsRadioFilter,
} from './widgetFilters';

const valuesWhere = (which: 'checked' | 'defaultRadioButtons', { items }: OptionalFilter) =>
  items.filter(item => item[which]).map(({ value }) => value);

test.each([
  ['the first period stands for none', availableFromRadioFilter(), ['any'], ['any']],
  ['a page that begins with a week', availableFromRadioFilter('week'), ['week'], ['any']],
  ['a page that begins with what is new', formalStatusCheckBoxFilter('0'), ['0'], []],
  ['nothing is left out by type', formalTypeCheckBoxFilter(), [], []],
])('%s', (_, filter, checked, afterClearing) => {
  expect(valuesWhere('checked', filter)).toEqual(checked);
  expect(valuesWhere('defaultRadioButtons', filter)).toEqual(afterClearing);
});

test('a choice in one widget is none in another', () => {
  const [first, second] = [hiddenItemsRadioFilter(), hiddenItemsRadioFilter()];
  for (const item of first.items) item.checked = true;
  expect(valuesWhere('checked', second)).toEqual(['visible']);
});
