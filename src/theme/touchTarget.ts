/** Spread into the style of a small control: it then takes the touches of a whole thumb, but no more room. */
export const touchTarget = {
  position: 'relative',
  '&::before': {
    content: '""',
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    minWidth: '44px',
    height: '100%',
    minHeight: '44px',
    transform: 'translate(-50%, -50%)',
  },
} as const;
