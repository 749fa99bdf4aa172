/** A link for texts that hold HTML; it opens in the phone's own browser. */
export const link = (url: string, label: string) => `<a href="${url}" target="_system">${label}</a>`;
