/*
 * Writes a small PDF by hand: the lines are cut into pages, each page becomes two numbered
 * objects, and a table at the end gives the byte position of every object. Lengths and positions
 * are counted in characters, which works because escapeText leaves only characters that take one
 * byte in Latin-1.
 */
import { Reply } from '../area';

const LINES_PER_PAGE = 52;

/** Standard fonts know the letters of Western Europe and no other signs. */
const escapeText = (text: string) =>
  text
    .replaceAll('’', "'")
    .replace(/[^\x20-\x7e\xa1-\xff]/g, '?')
    .replace(/[\\()]/g, '\\$&');

/** A plain document of text lines that every reader opens. */
export function createPdf(lines: string[]): Buffer {
  // An empty list still gives one blank page.
  const pages = Array.from({ length: Math.max(1, Math.ceil(lines.length / LINES_PER_PAGE)) }, (_, index) =>
    lines.slice(index * LINES_PER_PAGE, (index + 1) * LINES_PER_PAGE),
  );
  // Objects 1 to 3 are the catalog, the page list and the font. Page 0 is object 4 with its text
  // in 5, page 1 is 6 and 7.
  const pageNumber = (index: number) => 4 + index * 2;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageNumber(index)} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Courier /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((page, index) => {
      const text = `BT /F1 9 Tf 14 TL 48 760 Td ${page.map((line) => `(${escapeText(line)}) Tj T*`).join(' ')} ET`;
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F1 3 0 R >> >> /Contents ${pageNumber(index) + 1} 0 R >>`,
        `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return offset;
  });
  const start = file.length;
  // Each entry must be exactly 20 bytes long, including the space before the line break.
  const entries = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${entries}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  // UTF-8 would use two bytes for a letter such as é and shift every position after it.
  return Buffer.from(file, 'latin1');
}

/** A document that browsers keep as a file, where they would show another in a tab. */
export const pdfDownload = (lines: string[], name: string): Reply =>
  new Reply(200, createPdf(lines), {
    'content-type': 'application/pdf',
    'content-disposition': `attachment; filename="${name}.pdf"`,
  });
