/** Puts the brand in front of a ship's name, unless the server has sent the full name, which begins with it. */
export const withBrand = (brand: string, shipName = '') =>
  !shipName || new RegExp(`^\\s*${brand}\\b`, 'i').test(shipName) ? shipName : `${brand} ${shipName}`;
