import type { Message } from './types';

/** What a screen reader calls the parts of widgets that show a sign instead of a word. */
export const labels = {
  closeModal: { id: 'labels.closeModal', defaultMessage: 'Close Modal' },
  closeDrawer: { id: 'labels.closeDrawer', defaultMessage: 'Close Drawer' },
} satisfies Record<string, Message>;
