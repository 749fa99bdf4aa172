import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';

/** Replaces a screen whose data is still loading, or could not be loaded. */
export const MissingDataPage = ({ isLoading, retry }: { isLoading: boolean; retry(): void }) => (
  <PageBody>
    <LoadingOverlay display={isLoading} />
    {!isLoading && <LoadFailedNotice onRetry={retry} />}
  </PageBody>
);
