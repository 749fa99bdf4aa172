/** A picture's address as a style value. Quoted and escaped, since addresses come from servers. */
export const backgroundImage = (address: string) =>
  `url("${address.replace(/["\\\n\r\f]/g, character => `\\${character.charCodeAt(0).toString(16)} `)}")`;

/** A `background` that the picture fills, whatever its shape. */
export const coveringImage = (address = '') => `${backgroundImage(address)} center / cover no-repeat`;

/** A background layer that darkens the edges of the layers behind it. */
export const VIGNETTE = 'radial-gradient(rgba(0, 0, 0, 0.1) 50%, rgba(0, 0, 0, 0.75))';
