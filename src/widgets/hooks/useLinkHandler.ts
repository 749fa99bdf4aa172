import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { isRoute, isWebAddress } from '~/core/helpers/links';
import { openExternalUrl } from '~/core/phone/browser';

/**
 * Follows a link that a server or a message named: a path within the app, a web address in the phone's
 * browser. Any other link gives way to the fallback; false says that nothing was opened.
 */
export const useLinkHandler = () => {
  const dispatch = useDispatch();

  return (link: string | undefined, fallback?: string): boolean => {
    const target = [link, fallback].find(address => isRoute(address) || isWebAddress(address));
    if (!target) return false;
    if (isRoute(target)) dispatch(navigatePush(target));
    else openExternalUrl(target);
    return true;
  };
};
