import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshMyCruiseTokenAction } from '~/core/actions/session';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import type { DialogReport } from '~/core/phone/dialogs';
import type { Message } from '~/messages/types';
import { user } from '~/state/account/account';
import { myCruiseTokenExpired } from '~/state/account/session';
import { isWaitingFor } from '~/state/waiting';

interface GuardedAction {
  callback(): void;
  /** Tells the guest what the password is for. */
  message?: Message;
}

export interface MyCruiseVerification {
  myCruiseTokenValid: boolean;
  /** The guest will have to enter the password first. */
  verificationRequired: boolean;
  /**
   * Runs the callback at once, or after the correct password. It is dropped if the guest cancels or the
   * server refuses.
   */
  verifyMyCruise(action: GuardedAction): void;
}

/** Holds an action back until the guest has entered the password. The first answer runs it or drops it. */
export const useMyCruiseVerification = () => {
  const dispatch = useDispatch();
  const hasExpired = useSelector(myCruiseTokenExpired);
  const isConnected = useSelector(user)?.myCruiseConnection ?? false;
  const isRenewing = useSelector(isWaitingFor(refreshMyCruiseTokenAction.type));
  const [heldBack, holdBack] = useState<GuardedAction>();
  const [isAsking, setIsAsking] = useState(false);
  const verificationRequired = hasExpired && isConnected;

  const verifyMyCruise = (action: GuardedAction) => {
    if (!verificationRequired) return action.callback();
    holdBack(action);
    setIsAsking(true);
  };

  const answer: DialogReport = (button, input) => {
    setIsAsking(false);
    if (button === DIALOG_ANSWERS.OK) dispatch(refreshMyCruiseTokenAction({ password: input?.value ?? '' }));
    else holdBack(undefined);
  };

  useEffect(() => {
    if (!heldBack || isAsking || isRenewing) return;
    holdBack(undefined);
    if (!verificationRequired) heldBack.callback();
  }, [heldBack, isAsking, isRenewing, verificationRequired]);

  const verification: MyCruiseVerification = {
    myCruiseTokenValid: !hasExpired,
    verificationRequired,
    verifyMyCruise,
  };
  return { verification, isAsking, isRenewing, message: heldBack?.message, answer };
};
