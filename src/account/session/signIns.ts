import { registerUserAction, registerUserMultiAuthAction } from '~/core/actions/registration';
import { simpleLoginAction, startLogin, startOwnIdLogin } from '~/core/actions/session';

/**
 * The actions that start a sign-in, of a guest or a crew member. They cancel what the previous guest has left
 * running in a password reset or a registration, whose late reply would sign that guest in instead. The start
 * counts and not the success, because the reply may also arrive in between.
 */
export const SIGN_IN_STARTS = [startLogin, startOwnIdLogin, simpleLoginAction] as const;

/** A registration signs in too. It cancels a password reset, whose own sign-in would cancel the registration. */
export const SIGN_IN_OR_REGISTRATION_STARTS = [
  ...SIGN_IN_STARTS,
  registerUserAction,
  registerUserMultiAuthAction,
] as const;
