/** A background layer that keeps a white headline readable on whatever picture the editors choose. */
export const HEADLINE_SHADE = 'linear-gradient(transparent 15%, rgba(0, 0, 0, 0.55))';
