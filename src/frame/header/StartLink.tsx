import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userIsAuthenticated } from '~/state/account/session';
import { activeGuidedFeature, appErrors } from '~/state/app';
import { shownLocation } from '~/state/router';
import { useHeaderArrow } from '~/widgets/hooks/useBackButton';
import { Icons } from '~/widgets/icons/Icons';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { Text } from '~/widgets/Text';
import { useLowerCasePath } from '../routes/useLowerCasePath';

const hasPageAbove = (path: string) => path.lastIndexOf('/') > 0 || path.startsWith('/purchase');

/** Guests who go back several screens tap about once a second, and may tap once too often. */
const EXTRA_TAP_MS = 1500;

/** Whether an arrow was in the link's place a moment ago, so that an extra tap may be meant for it. */
const useHadArrow = (hasArrow: boolean): boolean => {
  const [hadArrow, setHadArrow] = useState(false);
  useLayoutEffect(() => {
    const timer = setTimeout(setHadArrow, EXTRA_TAP_MS, false);
    return () => {
      clearTimeout(timer);
      if (hasArrow) setHadArrow(true);
    };
  }, [hasArrow]);
  return hadArrow;
};

/**
 * The header's left link: Back, or on a top-level page Log In or Log Out. Each has a key of its own. Otherwise React
 * would turn one into the other, and the second tap of a double tap on Back would log the guest out.
 */
export const StartLink = () => {
  const dispatch = useDispatch();
  const goBack = useHeaderArrow();
  const path = useLowerCasePath();
  const location = useSelector(shownLocation);
  const isSignedIn = useSelector(userIsAuthenticated);
  const isBroken = useSelector(appErrors)?.mainContentError;
  const hasArrow = !isBroken && hasPageAbove(path);
  // A guide lies over the page and has its own arrow at the same place.
  const isGuideOpen = Boolean(useSelector(activeGuidedFeature));
  const hadArrow = useHadArrow(hasArrow || isGuideOpen);

  if (hasArrow)
    return (
      <AccessibleLink key="back" aria-label={formatMessage(messages.goBack)} callback={goBack}>
        <Icons.BackArrow width={26} height={20} />
      </AccessibleLink>
    );
  if (path === '/login') return null;

  // Going back moves the focus to the page's title, so a key press is always meant for this link.
  const open = (action: UnknownAction) => (press: { type: string }) => {
    if (press.type === 'keydown' || !hadArrow) dispatch(action);
  };
  if (isSignedIn)
    return (
      <AccessibleLink key="logOut" callback={open(navigateReplace('/logout'))}>
        <Text message={messages.logOut} />
      </AccessibleLink>
    );
  const logIn = navigatePush({ pathname: '/landing', state: { referrer: location } });
  return (
    <AccessibleLink key="logIn" callback={open(logIn)}>
      <Text message={messages.logIn} />
    </AccessibleLink>
  );
};
