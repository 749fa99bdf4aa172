import type { Message } from './types';

/** The widgets' own texts: mostly what a screen reader calls a control that shows only an icon. */
export const labels = {
  closeModal: { id: 'labels.closeModal', defaultMessage: 'Close Modal' },
  closeDrawer: { id: 'labels.closeDrawer', defaultMessage: 'Close Drawer' },
  open24Hours: { id: 'labels.open24Hours', defaultMessage: 'Open 24 hours' },
  loungeRootPage: { id: 'labels.loungeRootPage', defaultMessage: 'Lounge Root Page' },
  venueRootPage: { id: 'labels.venueRootPage', defaultMessage: 'Venue Root Page' },
  venuePicture: { id: 'labels.venuePicture', defaultMessage: 'venue' },
  inRoomOrdering: { id: 'labels.inRoomOrdering', defaultMessage: 'In Room Ordering' },
  quantityButtons: {
    id: 'labels.quantityButtons',
    defaultMessage: 'reduce quantity, quantity number, increase quantity button group',
  },
  availableCredits: { id: 'labels.availableCredits', defaultMessage: 'Available' },
  creditHistory: { id: 'labels.creditHistory', defaultMessage: 'History' },
  decrease: { id: 'labels.decrease', defaultMessage: 'Decrease' },
  increase: { id: 'labels.increase', defaultMessage: 'Increase' },
  clear: { id: 'labels.clear', defaultMessage: 'Clear' },
  noOptions: { id: 'labels.noOptions', defaultMessage: 'No options' },
  removeOption: { id: 'labels.removeOption', defaultMessage: 'Remove {option}' },
  cvvHelp: { id: 'labels.cvvHelp', defaultMessage: 'faq' },
  durationIcon: { id: 'labels.durationIcon', defaultMessage: 'Duration Icon' },
  spaIcon: { id: 'labels.spaIcon', defaultMessage: 'Spa Icon' },
  diningIcon: { id: 'labels.diningIcon', defaultMessage: 'Dining Icon' },
} satisfies Record<string, Message>;
