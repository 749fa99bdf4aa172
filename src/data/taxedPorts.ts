/** Itinerary port codes whose excursion prices include tax; not the five-character codes of `ports.ts`. */
export const TAXED_PORTS: readonly string[] = ['CLM', 'SEA', 'PA8'];

export const isTaxedPort = (portCode: string | null | undefined): boolean =>
  TAXED_PORTS.includes(portCode ?? '');
