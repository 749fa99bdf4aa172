/** Spread this into a button's style to remove the browser's default look. */
export const bareButton = { background: 'none', border: 'none', cursor: 'pointer', padding: 0 } as const;
