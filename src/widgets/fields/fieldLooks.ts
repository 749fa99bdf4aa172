import { theme } from '~/theme/theme';

const { typography, systemColors: system } = theme;

const large = {
  fontFamily: typography.lightFontFamily,
  fontSize: typography.mobile.body1.size,
};

/** The looks of a text or select field. Each is the style of the control itself. */
export const fieldLooks = {
  /** The label is above the control. */
  plain: {
    ...large,
    marginTop: '7px',
    minHeight: '55px',
    padding: '0 15px',
    background: theme.white,
    border: `1px solid ${theme.borderColor}`,
    color: theme.inputField.color,
    'select&': {
      fontSize: typography.mobile.h4.size,
      padding: '0.5rem 40px 0.5rem 15px',
      background: theme.lightGray,
      borderColor: theme.lightGray,
      color: theme.textColorHeadingGeneral,
    },
    '&[aria-invalid=true]': { borderColor: theme.errorColor },
  },
  /** Grey and underlined, with the label inside. */
  filled: {
    ...large,
    padding: '30px 12px 8px',
    background: theme.lightGray,
    border: 'none',
    borderBottom: `1px solid ${theme.gray}`,
    borderRadius: '4px 4px 0 0',
    color: theme.inputField.color,
    '&:focus': { borderBottom: `2px solid ${theme.primary}`, paddingBottom: '7px' },
    '&[aria-invalid=true]': { borderBottomColor: theme.errorColor },
  },
  /** White and framed, with the label inside. */
  outlined: {
    fontFamily: typography.defaultFontFamily,
    fontSize: typography.mobile.body2.size,
    minHeight: '58px',
    padding: '24px 12px 6px',
    background: theme.inputField.backgroundColor,
    border: `1px solid ${theme.inputField.borderColor}`,
    color: theme.inputField.color,
    '&[aria-invalid=true]': { borderColor: system.red, background: system.lightRed, color: system.red },
  },
} as const;

export type FieldLook = keyof typeof fieldLooks;

const pictureShadow = '2px 2px 2px rgba(0, 0, 0, 0.8)';

/** For a select over a picture, whatever its look. */
export const overPicture = {
  // The margin offsets the enlarged touch target, so that the other texts on the picture do not move.
  margin: '-10px 0',
  minHeight: 0,
  padding: '10px 1.5rem 10px 0',
  background: 'none',
  border: 'none',
  color: theme.white,
  textShadow: pictureShadow,
  '& option': { color: theme.black, textShadow: 'none' },
} as const;

export const overPictureIcon = { filter: `drop-shadow(${pictureShadow})` };

/** The base style of every control. */
export const controlBase = {
  display: 'block',
  width: '100%',
  margin: 0,
  appearance: 'none',
  borderRadius: '4px',
  '&:disabled': {
    backgroundColor: theme.inputFieldDisabled.backgroundColor,
    borderColor: theme.selectField.disabled.borderColor,
    color: theme.inputFieldDisabled.color,
    cursor: 'not-allowed',
    opacity: 1,
  },
  textOverflow: 'ellipsis',
  '&::placeholder': { color: theme.secondaryAccent, opacity: 0.8 },
} as const;

/** A control whose label is not shown needs no room for it. */
export const withoutLabel = { paddingTop: '8px', paddingBottom: '8px', minHeight: '55px' };
