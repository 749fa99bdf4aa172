import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';

/** The placeholder for a screen that cannot be shown yet. */
export const LoadingPage = () => (
  <PageBody>
    <LoadingOverlay display />
  </PageBody>
);
