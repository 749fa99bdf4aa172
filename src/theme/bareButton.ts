/** Spread into the style of a button that shows nothing but its content. */
export const bareButton = { background: 'none', border: 'none', cursor: 'pointer', padding: 0 } as const;
