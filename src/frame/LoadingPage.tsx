import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { FullHeightContainer } from '~/widgets/page/FullHeightContainer';

/** Keeps the place of a screen that cannot be shown yet. */
export const LoadingPage = () => (
  <FullHeightContainer>
    <LoadingOverlay display />
  </FullHeightContainer>
);
