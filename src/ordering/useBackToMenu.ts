import { useDispatch, useSelector } from 'react-redux';
import { navigateBack, navigateReplace } from '~/core/actions/navigation';
import { locationHistoryStack } from '~/state/router';
import type { RootState } from '~/state/types/root';
import { useVenueRoute } from './paths';

/** The page from which the present history entry was pushed, if that is known. */
const pushedFrom = (state: RootState) => {
  const visits = locationHistoryStack(state) ?? [];
  const index = visits.findIndex(({ action }) => action !== 'REPLACE');
  return visits[index]?.action === 'PUSH' ? visits[index + 1]?.location?.pathname : undefined;
};

/** Goes back to the venue's menu. After a sign-in on the way, Back would lead elsewhere, so the menu replaces the page. */
export const useBackToMenu = () => {
  const dispatch = useDispatch();
  const { menuPath } = useVenueRoute();
  const isMenuBehind = useSelector(pushedFrom) === menuPath;
  return () => dispatch(isMenuBehind ? navigateBack() : navigateReplace(menuPath));
};
