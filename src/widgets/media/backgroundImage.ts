/** A picture's address as a style value. Quoted and escaped, since addresses come from servers. */
export const backgroundImage = (address: string) =>
  `url("${address.replace(/["\\\n\r\f]/g, character => `\\${character.charCodeAt(0).toString(16)} `)}")`;

/** A `background` that the picture fills, whatever its shape. */
export const coveringImage = (address = '') => `${backgroundImage(address)} center / cover no-repeat`;
