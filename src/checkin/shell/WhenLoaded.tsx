import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { isLoadingDocument } from '../data/selectors';

/** Holds its children back until the load that opens the page has ended. Later loads leave them mounted. */
export const WhenLoaded = ({ children }: { children: ReactNode }) => {
  const isLoading = useSelector(isLoadingDocument);
  const [hasLoaded, setHasLoaded] = useState(!isLoading);
  if (!hasLoaded && !isLoading) setHasLoaded(true);
  return hasLoaded && children;
};
