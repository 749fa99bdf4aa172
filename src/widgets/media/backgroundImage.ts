/** Turns a URL into a CSS `url()`. It is quoted and escaped, because URLs come from servers. */
export const backgroundImage = (address: string) =>
  `url("${address.replace(/["\\\n\r\f]/g, character => `\\${character.charCodeAt(0).toString(16)} `)}")`;

/** A `background` value in which the picture covers the element. */
export const coveringImage = (address = '') => `${backgroundImage(address)} center / cover no-repeat`;

/** A background layer that darkens the edges of the layers behind it. */
export const VIGNETTE = 'radial-gradient(rgba(0, 0, 0, 0.1) 50%, rgba(0, 0, 0, 0.75))';
