import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { isRoute, isWebAddress } from '~/core/helpers/links';
import { openExternalUrl } from '~/core/phone/browser';

/**
 * Returns a function that opens a link from a server or a message: a path in the app, a web address in the phone's
 * browser. For any other link it opens the fallback, and it returns false if nothing was opened.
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
