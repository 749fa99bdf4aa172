/** A simple seascape in the given hue, for gallery pages. */
export const galleryPicture = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200"><path fill="hsl(${hue} 45% 80%)" d="M0 0h300v200H0z"/><path fill="hsl(${hue} 45% 35%)" d="M0 150q75-40 150 0t150 0v50H0z"/></svg>`,
  )}`;
