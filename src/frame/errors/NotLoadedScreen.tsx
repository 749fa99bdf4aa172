import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { shownLocation } from '~/state/router';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { PageBody } from '~/widgets/page/PageBody';

/**
 * Reloads the page, which helps when a release has removed this version's scripts, and in browsers that never load
 * a failed script again. Without a server the guest keeps the app, and a guest who has moved on is left alone.
 */
const reloadPage = async (address: string) => {
  const { ok } = await fetch(address, { cache: 'no-store' });
  if (ok && window.location.href === address) window.location.reload();
};

/** Replaces a screen whose code could not be loaded. */
export const NotLoadedScreen = ({ load }: { load(): Promise<unknown> }) => {
  const dispatch = useDispatch();
  const location = useSelector(shownLocation);

  const retry = () => {
    // A navigation also brings back the parts of the frame that failed with the screen, such as its header.
    if (location) dispatch(navigateReplace(location));
    const address = window.location.href;
    load()
      .catch(() => reloadPage(address))
      .catch(() => {});
  };

  return (
    <PageBody>
      <LoadFailedNotice onRetry={retry} />
    </PageBody>
  );
};
