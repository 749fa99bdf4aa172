/*
 * Shows a barcode at its default size, a smaller one with its value as text, and a long one.
 */
import { Barcode } from './Barcode';

export const Usual = () => <Barcode value="4815162342" alt="Boarding pass barcode" />;
export const Small = () => (
  <Barcode value="TK-20431" alt="Ticket" height={40} margin={10} width={1.5} displayValue />
);
export const TooLongForItsBox = () => <Barcode value="A-very-long-keycard-code-0042" alt="Keycard" />;
