/** The key under which a page of the content server is kept. */
export const pageCollectionKey = (root?: string, id?: string) => [root, id].filter(Boolean).join('-');

/** The segment after the first one of that name: "lantern" for "dining" in "content/main/dining/lantern". */
export const getPathSegmentAfter = (path: string, name: string): string | undefined => {
  const segments = path.split('/');
  const index = segments.indexOf(name);
  return index < 0 ? undefined : segments[index + 1] || undefined;
};
