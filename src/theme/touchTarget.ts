/** Spread this into a small control's style to enlarge its touch target without changing the layout. */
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
