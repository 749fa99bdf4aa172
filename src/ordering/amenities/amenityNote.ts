/** A stateroom request is sent as one text, the note. This file writes the note, and reads it back for "Your Orders". */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Amenity, OrderingState } from '~/state/types/ordering';

export type AmenityKind = keyof OrderingState['amenities'];
export type AmenityValues = Readonly<Record<string, unknown>>;

export const AMENITY_HEADINGS = {
  pickup: messages.pickup,
  delivery: messages.delivery,
  service: messages.serviceRequest,
};

/** redux-form reads a dot or a bracket in a field's name as a path, so these are escaped. */
const fieldKey = ({ id }: Amenity) => id.replace(/[%.[\]]/g, character => `%${character.charCodeAt(0)}`);
export const tickField = (amenity: Amenity) => `tick:${fieldKey(amenity)}`;
export const quantityField = (amenity: Amenity) => `quantity:${fieldKey(amenity)}`;

export const offeredQuantities = ({ data }: Amenity) =>
  Array.from({ length: data.maxQuantity ?? 1 }, (_, index) => String(index + 1));

/** A stored quantity that is no longer offered counts as 1, which is what the select then shows. */
export const quantityOf = (amenity: Amenity, values: AmenityValues) =>
  offeredQuantities(amenity).find(quantity => quantity === String(values[quantityField(amenity)])) ?? '1';

/** The note with the listed amenities that are ticked. It is empty when there are none. */
export const buildAmenityNote = (kind: AmenityKind, listed: readonly Amenity[], values: AmenityValues) => {
  const ticked = listed.filter(amenity => values[tickField(amenity)]);
  if (ticked.length === 0) return '';
  const isDelivery = kind === 'delivery';
  const pieces = ticked.map(amenity =>
    isDelivery ? `${amenity.name}: ${quantityOf(amenity, values)}` : amenity.name,
  );
  return `${formatMessage(AMENITY_HEADINGS[kind])}:\n${pieces.join(', ')}${isDelivery ? '\n\n' : ''}`;
};

const toDeliveryItem = (piece: string) => {
  const [, name = piece, quantity] = /^(.*):(.*)$/s.exec(piece) ?? [];
  return { name: name.trim(), quantity: quantity?.trim() };
};

export const parseServiceRequest = (note: string) => {
  const headingOf = (kind: AmenityKind) => formatMessage(AMENITY_HEADINGS[kind]);
  const kind = (['pickup', 'service'] as const).find(one => note.startsWith(headingOf(one))) ?? 'delivery';
  const pieces = note
    .slice(headingOf(kind).length + 1)
    .split(',')
    .map(piece => piece.trim())
    .filter(Boolean);
  return {
    kind,
    items: pieces.map(name => (kind === 'delivery' ? toDeliveryItem(name) : { name, quantity: '1' })),
  } as const;
};
