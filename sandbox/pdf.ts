const escaped = (words: string) => words.replace(/[^\x20-\x7e]/g, '?').replace(/[\\()]/g, '\\$&');

/** A document with a title on each of its pages, and lines of text below it. */
export function drawPdf(title: string, texts: string[][]) {
  const numbers = texts.map((_, at) => at);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${texts.length} /Kids [${numbers.map(at => `${4 + 2 * at} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...numbers.flatMap(at => {
      const lines = (texts[at] ?? []).map(line => `0 -32 Td (${escaped(line)}) Tj`).join(' ');
      const drawing = `BT /F1 24 Tf 60 740 Td (${escaped(title)}) Tj /F1 14 Tf 0 -12 Td ${lines} ET`;
      const resources = '/Resources << /Font << /F1 3 0 R >> >>';
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${5 + 2 * at} 0 R ${resources} >>`,
        `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, at) => {
    const place = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return Buffer.from(
    `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`,
  );
}

const LOCKER_FORM = [
  'Name:  ..........................................................................',
  'Ward:  ..........................................................................',
  'Locker and key:  ...........................................................',
  'I lock it, I do not lend the key, and I give it back on my last day.',
  'Date and signature:  ......................................................',
];
/** What learners download, by its name. */
export const documentOf = (name: string) =>
  name === 'form.pdf'
    ? drawPdf('Your locker at Larkfield', [LOCKER_FORM])
    : drawPdf(name, [['Page 1 of 3'], ['Page 2 of 3'], ['Page 3 of 3']]);
