import { SUBJECTS } from '../pictures/subjects';
import { titleOf } from './records';

/** Draws the file that `picture` has named. A file without a known subject shows the ship. */
export const drawPicture = (file: string): string => {
  const [, draw = SUBJECTS.ship] =
    Object.entries(SUBJECTS).find(([name]) => file.startsWith(`${name}_`)) ?? [];
  return draw(titleOf(file).replace(/[^\w ]/g, ''));
};

/** The smallest document that PDF readers open: one page with the title on it. */
export const printDocument = (file: string): string => {
  const title = titleOf(file).replace(/[()\\]/g, '');
  const text = `BT /F1 24 Tf 72 700 Td (${title}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  const body = objects.map((content, index) => `${index + 1} 0 obj${content}endobj\n`).join('');
  return `%PDF-1.4\n${body}trailer<</Root 1 0 R/Size 6>>\n%%EOF`;
};
