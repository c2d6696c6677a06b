import { bytesToSize, kilobyteToSize } from './sizeFormat';

test.each([
  [kilobyteToSize(-1), '0 Bytes'],
  [kilobyteToSize(Number('unknown')), '0 Bytes'],
  [kilobyteToSize(0.5), '500 Bytes'],
  [kilobyteToSize(1.5), '2 KB'],
  [kilobyteToSize(1024 * 1024), '1 GB'],
  [kilobyteToSize(1024 ** 4), '1024 TB'],
  [bytesToSize(1000 * 1000), '1000 KB'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});
