/*
 * Generates a wine list of any length from a table of producers and a table of styles. Nothing is
 * random: a wine follows from its index, so the same arguments give the same list. The index runs
 * through the five styles for one producer before it moves on to the next, and after 60 wines the
 * producers start again.
 */
import { type ContentRecord, picture, record } from './records';

/** Producer, country and region. */
const PRODUCERS = [
  ['Domaine Verlune', 'France', 'Loire'],
  ['Maison Orvaine', 'France', 'Languedoc'],
  ['Clos des Ambrelles', 'France', 'Alsace'],
  ['Tenuta Salvirano', 'Italy', 'Tuscany'],
  ['Cantina Brenzola', 'Italy', 'Veneto'],
  ['Bodega Altavira Sur', 'Spain', 'Rioja'],
  ['Weingut Falkenried', 'Germany', 'Mosel'],
  ['Quillfeather Cellars', 'United States', 'Oregon'],
  ['Dry Lantern Ridge', 'United States', 'California'],
  ['Finca Nubarrosa', 'Argentina', 'Mendoza'],
  ['Wrenmoor Creek', 'Australia', 'Barossa'],
  ['Kestrelhaven Estate', 'New Zealand', 'Marlborough'],
] as const;

/** Category, names, taste and the lowest price. */
const STYLES = [
  ['Red', ['Pinot Noir', 'Merlot', 'Grenache'], 'red cherries and a silky finish', 44],
  ['Red', ['Cabernet Reserve', 'Syrah', 'Old Vine Red'], 'dark fruit, cedar and firm tannins', 62],
  ['White', ['Chardonnay', 'Riesling', 'Sauvignon Blanc'], 'citrus, white peach and a cool freshness', 38],
  ['Rosé', ['Dry Rosé', 'Summer Rosé', 'Pale Rosé'], 'wild strawberries and a hint of herbs', 34],
  ['Sparkling', ['Brut', 'Blanc de Blancs', 'Brut Rosé'], 'fine bubbles, green apple and brioche', 52],
] as const;

/** Every producer makes one wine of each style. A larger `count` repeats them with other vintages. */
export const wineContent = (root: string, count = PRODUCERS.length * STYLES.length): ContentRecord[] =>
  Array.from({ length: count }, (_, index) => {
    const [category, names, taste, price] = STYLES[index % STYLES.length] ?? STYLES[0];
    // A round is one producer's set of styles. Index 7 falls in round 1 with style 2, a white wine
    // from Maison Orvaine.
    const round = Math.floor(index / STYLES.length);
    const [producer, country, region] = PRODUCERS[round % PRODUCERS.length] ?? PRODUCERS[0];
    // Index 7 gives "Languedoc Riesling 2020", from 2023 - 3 - 0. At index 67 the region, grape
    // and remainder are the same again, and only the last term, now 1, makes it a 2019. This keeps
    // the names distinct.
    const name = `${region} ${names[round % names.length]} ${2023 - (index % 4) - Math.floor(round / PRODUCERS.length)}`;
    // The first sparkling wine is the house's welcome glass.
    const isComplimentary = index === STYLES.length - 1;
    // The addition to the lowest price grows by 7 with each round and wraps before 30: index 7
    // costs 38 + 7 = 45.
    const data = {
      active: true,
      category,
      wineType: country,
      wineFamily: producer,
      wineLocation: region,
      price: isComplimentary ? 0 : price + ((round * 7) % 30),
      maxQuantity: 6,
      description: `<p>A ${category.toLowerCase()} wine from <b>${producer}</b> with ${taste}.</p>`,
      image: picture('wine', `${category} ${name}`),
      imageAltText: `A bottle of ${name}`,
    };
    return record('wine', `w${index + 1}`, data, { root, name });
  });
