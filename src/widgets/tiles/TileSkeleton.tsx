import Skeleton from '@mui/material/Skeleton';

/** The placeholder for a `Tile` that is still loading. */
export const TileSkeleton = () => (
  <Skeleton variant="rectangular" animation="wave" height={200} width="100%" />
);
