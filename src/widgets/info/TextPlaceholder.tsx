import Skeleton from '@mui/material/Skeleton';

/** A grey bar with a wave, in place of a line of text that is still loading. */
export const TextPlaceholder = (size: { width?: number; height?: number; variant?: 'rectangular' }) => (
  <Skeleton variant="text" animation="wave" {...size} />
);
