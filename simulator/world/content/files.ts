import { titleOf } from './records';

const encode = (text: string) => text.replace(/[<>&"]/g, letter => `&#${letter.charCodeAt(0)};`);

const hueOf = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);

/** Every picture is the same evening at sea, in a colour of its own, with its title below. */
export const drawPicture = (file: string): string => {
  const hue = hueOf(file);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 400" width="640" height="400">
  <defs>
    <linearGradient id="sky" x2="0" y2="1">
      <stop stop-color="hsl(${hue} 55% 42%)"/>
      <stop offset="1" stop-color="hsl(${(hue + 40) % 360} 80% 78%)"/>
    </linearGradient>
  </defs>
  <rect width="640" height="400" fill="url(#sky)"/>
  <circle cx="${120 + (hue % 400)}" cy="210" r="46" fill="hsl(45 95% 85%)"/>
  <path d="M0 262q80-26 160 0t160 0t160 0t160 0v138h-640z" fill="hsl(205 55% 38%)"/>
  <path d="M0 300q80-22 160 0t160 0t160 0t160 0v100h-640z" fill="hsl(208 60% 27%)"/>
  <text x="320" y="368" fill="#fff" font-family="sans-serif" font-size="28" text-anchor="middle">${encode(titleOf(file))}</text>
</svg>`;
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
