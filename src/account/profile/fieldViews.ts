/** Bits of a profile field's `view`: shown while reading, shown while editing. */
export const FIELD_VIEW_DISPLAY = 1;
export const FIELD_VIEW_EDIT = 2;
