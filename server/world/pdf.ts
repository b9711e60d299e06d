/*
 * Writes a PDF by hand as one string. Lines are wrapped into rows, rows are dealt out to pages,
 * and the pages become numbered objects whose offsets fill the table at the end. Everything put
 * into the file has to stay ASCII, because string lengths serve as byte counts; that is why text
 * goes in as hex.
 */
import type { UploadedFile } from '../area';

/**
 * The font's encoding reads two bytes a sign, the high one first, hence the swap: 中 becomes 4e2d.
 */
const hex = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');

/** In letters of Chinese; Latin ones and digits are half as wide. */
const ROW_WIDTH = 36;
/**
 * At 26 points a row the last one stands at 730 - 24 * 26 = 106, still above the lower edge.
 */
const ROWS = 25;
const widthOf = (sign: string) => (sign < '\u007f' ? 0.5 : 1);

/**
 * An empty line still yields one empty row, which keeps the gap between paragraphs.
 */
function wrapped(line: string) {
  const rows = [''];
  let width = 0;
  for (const sign of line) {
    width += widthOf(sign);
    // These marks may not begin a row, so they hang over the edge; the next other sign then starts
    // a new row.
    if (width > ROW_WIDTH && !'，。；、：）'.includes(sign)) {
      rows.push('');
      width = widthOf(sign);
    }
    rows[rows.length - 1] += sign;
  }
  return rows;
}

/** How many pages the lines fill. */
export const pagesOf = (lines: string[]) => Math.max(1, Math.ceil(lines.flatMap(wrapped).length / ROWS));

const pageText = (title: string, rows: string[]) =>
  [
    `BT /F1 20 Tf 60 770 Td <${hex(title)}> Tj ET`,
    ...rows.map((row, index) => `BT /F1 13 Tf 60 ${730 - index * 26} Td <${hex(row)}> Tj ET`),
  ].join('\n');

/** Papers, contracts and announcements to read, in the font that every reader has for Chinese. */
export function pdfOf(title: string, lines: string[]) {
  const rows = lines.flatMap(wrapped);
  // Without lines there is still one page, with the title alone.
  const pages = Array.from({ length: pagesOf(lines) }, (_, page) =>
    pageText(page ? '' : title, rows.slice(page * ROWS, (page + 1) * ROWS)),
  );
  // Five fixed objects come first, then two for each page: 6 and 7 for the first, 8 and 9 for the
  // second.
  const firstPage = 6;
  // An object's number is its place here plus one, and references such as `2 0 R` rely on that
  // order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pages.map((_, page) => `${firstPage + page * 2} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type0 /BaseFont /STSong-Light /Encoding /UniGB-UCS2-H /DescendantFonts [4 0 R] >>',
    '<< /Type /Font /Subtype /CIDFontType0 /BaseFont /STSong-Light /CIDSystemInfo << /Registry (Adobe) /Ordering (GB1) /Supplement 2 >> /W [1 95 500] /FontDescriptor 5 0 R >>',
    '<< /Type /FontDescriptor /FontName /STSong-Light /Flags 4 /FontBBox [-25 -254 1000 880] /ItalicAngle 0 /Ascent 880 /Descent -120 /CapHeight 880 /StemV 93 >>',
    ...pages.flatMap((text, page) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${firstPage + page * 2 + 1} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
      `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    ]),
  ];
  let file = '%PDF-1.4\n';
  // The offset is taken before the object is appended. Each entry must be exactly 20 bytes,
  // including the space before the line break.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // One more than the objects, for the free entry 0.
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  // `file` does not contain the table yet, so its length is where the table begins.
  return `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

/** To be kept with `world.upload`, which gives it an address that nobody can guess. */
export const pdfFile = (title: string, lines: string[]): UploadedFile => ({
  name: `${title}.pdf`,
  type: 'application/pdf',
  bytes: Buffer.from(pdfOf(title, lines)),
});
