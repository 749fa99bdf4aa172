/** The guest network is named after the last word of the ship's name. */
export const shipWifiWord = (shipName: string | null | undefined): string => {
  const word = shipName?.trim().split(' ').at(-1);
  return word ? word.charAt(0).toUpperCase() + word.slice(1).toLowerCase() : 'WiFi';
};
