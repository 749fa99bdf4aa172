import Skeleton from '@mui/material/Skeleton';

/** Holds the place of a `Tile` that is still loading. */
export const TileSkeleton = () => (
  <Skeleton variant="rectangular" animation="wave" height={200} width="100%" />
);
