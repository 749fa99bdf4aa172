import { titleCase } from '~/core/helpers/text';

/** The guest network is named after the last word of the ship's name. */
export const shipWifiWord = (shipName: string | null | undefined): string => {
  const word = shipName?.trim().split(' ').at(-1);
  return word ? titleCase(word) : 'WiFi';
};
