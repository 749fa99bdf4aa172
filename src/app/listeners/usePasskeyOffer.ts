/*
 * Two effects work in turn: the first asks for enrollment data with the token of the sign-in, and
 * the second starts the enrollment once the store holds an email and an enrollment token.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { enrollOwnIdPasskey } from '~/account/passkey/enrollOwnIdPasskey';
import { getPostLoginEnrollment, promptedEnrollment } from '~/core/actions/passkey';
import { logApp } from '~/core/log';
import { passkeyProvider } from '~/core/passkeyProvider';
import {
  loggedInWithOwnIdSelector,
  postLoginEnrollmentSelector,
  promptedEnrollmentSelector,
  userInfoToken,
} from '~/state/account/account';
import { isFeatureOn } from '~/state/app';

/** Offers to create a passkey after a sign-in with a password. */
export const usePasskeyOffer = () => {
  const dispatch = useDispatch();
  const hasPasskeys = useSelector(isFeatureOn('OWNID'));
  const hasUsedPasskey = useSelector(loggedInWithOwnIdSelector);
  const wasOffered = useSelector(promptedEnrollmentSelector);
  const token = useSelector(userInfoToken);
  const { email, token: enrollmentToken } = useSelector(postLoginEnrollmentSelector) ?? {};
  const askedFor = useRef<string>(undefined);

  const mayOffer = hasPasskeys && Boolean(token) && !hasUsedPasskey && !wasOffered;

  useEffect(() => {
    // The ref holds the last token asked for, so a condition that turns false and then true again
    // with the same token sends no second request.
    if (!mayOffer || !token || askedFor.current === token) return;
    askedFor.current = token;
    logApp('get post login enrollment data');
    dispatch(getPostLoginEnrollment(token));
  }, [mayOffer, token, dispatch]);

  useEffect(() => {
    if (!mayOffer || !email || !enrollmentToken || !passkeyProvider()?.enrollCredential) return;
    logApp('ownid initiating post login enrollment');
    // Not awaited, so the offer is recorded as soon as the enrollment begins, whatever its
    // outcome.
    void enrollOwnIdPasskey(email, enrollmentToken);
    dispatch(promptedEnrollment());
  }, [mayOffer, email, enrollmentToken, dispatch]);
};
