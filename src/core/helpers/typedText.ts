/** Keyboards add a blank after a suggested word, and type a curly apostrophe that the servers do not know. */
export const cleanText = (typed: string) => typed.trim().replace(/[‘’]/g, "'");

/** For a number or a code, which guests also type in groups. */
export const cleanCode = (typed: string) => typed.replace(/\s/g, '');
