import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';

/** The form's values by amenity; "towelsquantity" goes with "towels". */
type Selections = Readonly<Record<string, unknown>>;

const chosenNames = (selections: Selections) => Object.keys(selections).filter(name => selections[name]);

/** The text that tells the crew what the guest would like. */
export const buildAmenityNote = (delivery: Selections, pickup: Selections, serviceRequest: Selections) => {
  const toDeliver = Object.keys(delivery)
    .filter(name => delivery[name] === true)
    .map(name => `${name}: ${delivery[`${name}quantity`] || 1}`);
  const note = (heading: string, names: string[], end = '') =>
    names.length > 0 ? `${heading}:\n${names.join(', ')}${end}` : '';
  return [
    note(formatMessage(messages.delivery), toDeliver, '\n\n'),
    note(formatMessage(messages.pickup), chosenNames(pickup)),
    note(formatMessage(messages.serviceRequest), chosenNames(serviceRequest)),
  ].join('');
};
