import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import type { NativeSettingsKey } from '~/core/constants/nativeSettings';
import { openNativeSettings } from '~/core/phone/nativeSettings';
import { userIsAuthenticated } from '~/state/account/session';
import { shownLocation } from '~/state/router';
import type { ContentLink } from '~/state/types/content';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';

const isSignIn = (url: string | undefined): url is string => /^\/(landing|login)\b/i.test(url ?? '');

/** Follows the link of a content page: to the phone's settings, to a route or to a web address. */
export const useContentLink = () => {
  const dispatch = useDispatch();
  const openLink = useLinkHandler();
  const location = useSelector(shownLocation);
  // The sign-in returns to the page. It sends a guest who is signed in home, since the page would only offer it again.
  const referrer = useSelector(userIsAuthenticated) ? undefined : location;
  return ({ type, url, action }: ContentLink) => {
    if (type === 'action') openNativeSettings(action as NativeSettingsKey);
    else if (isSignIn(url)) dispatch(navigatePush({ pathname: url, state: { referrer } }));
    else if (type) openLink(url);
  };
};
