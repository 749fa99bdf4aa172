/**
 * Measures the values in the local storage and turns the sizes into readable text. The length of a
 * string counts UTF-16 units, hence two bytes for each.
 */
const BYTES_PER_CHARACTER = 2;
const KILOBYTE = 1024;

/**
 * 1023 gives `1023 B`, 1536 gives `1.5 KB` and 1048576 gives `1.0 MB`.
 */
const formatBytes = (bytes: number) => {
  if (bytes < KILOBYTE) return `${bytes} B`;
  const kilobytes = bytes / KILOBYTE;
  return kilobytes < KILOBYTE ? `${kilobytes.toFixed(1)} KB` : `${(kilobytes / KILOBYTE).toFixed(1)} MB`;
};

/** Returns the size of each entry of the local storage, and their `total`. */
export const getLocalStorageUsage = (): Record<string, string> => {
  // The plain numbers are kept so that the total is summed before any rounding.
  const sizes = Object.entries<string>(localStorage).map(
    ([key, text]) => [key, text.length * BYTES_PER_CHARACTER] as const,
  );
  return {
    ...Object.fromEntries(sizes.map(([key, bytes]) => [key, formatBytes(bytes)])),
    total: formatBytes(sizes.reduce((sum, [, bytes]) => sum + bytes, 0)),
  };
};
