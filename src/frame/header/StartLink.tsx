import { useDispatch, useSelector } from 'react-redux';
import { navigateBack, navigatePush, navigateReplace } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userIsAuthenticated } from '~/state/account/session';
import { appErrors } from '~/state/app';
import { shownLocation } from '~/state/router';
import { Icons } from '~/widgets/icons/Icons';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { Text } from '~/widgets/Text';
import { useLowerCasePath } from '../routes/useLowerCasePath';

const hasPageAbove = (path: string) => path.lastIndexOf('/') > 0 || path.startsWith('/purchase');

/**
 * The header's left link: Back, or on a top-level page Log In or Log Out. Each has a key of its own. Otherwise React
 * would turn one into the other, and the second tap of a double tap on Back would log the guest out.
 */
export const StartLink = () => {
  const dispatch = useDispatch();
  const path = useLowerCasePath();
  const location = useSelector(shownLocation);
  const isSignedIn = useSelector(userIsAuthenticated);
  const isBroken = useSelector(appErrors)?.mainContentError;

  if (!isBroken && hasPageAbove(path))
    return (
      <AccessibleLink
        key="back"
        aria-label={formatMessage(messages.goBack)}
        callback={() => dispatch(navigateBack())}
      >
        <Icons.BackArrow width={26} height={20} />
      </AccessibleLink>
    );
  if (path === '/login') return null;
  if (isSignedIn)
    return (
      <AccessibleLink key="logOut" callback={() => dispatch(navigateReplace('/logout'))}>
        <Text message={messages.logOut} />
      </AccessibleLink>
    );
  const logIn = navigatePush({ pathname: '/landing', state: { referrer: location } });
  return (
    <AccessibleLink key="logIn" callback={() => dispatch(logIn)}>
      <Text message={messages.logIn} />
    </AccessibleLink>
  );
};
