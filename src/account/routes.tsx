/*
 * Declares the account area's routes, the guard in front of each where one is needed, and the
 * state that a navigation may hand to them. ACCOUNT_ROUTES is the exported table, and the password
 * reset and registration tables are nested in it. Most screens are wrapped in lazyScreen, so their
 * modules are not imported along with the table.
 */
import { CrewRoute } from '~/frame/guards/CrewRoute';
import { ShipStateRoute } from '~/frame/guards/ShipStateRoute';
import { UnauthenticatedRoute } from '~/frame/guards/UnauthenticatedRoute';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { Guard, RouteEntry } from '~/frame/routes/routeEntry';
import type { Message } from '~/messages/types';
import { hasBegunRegistration } from '~/state/account/accountForms';
import { LandingScreen } from './landing/LandingScreen';
import { ResetStepRoute } from './passwordReset/ResetStepRoute';
import type { ResetPermission } from './passwordReset/resetCode';

declare module '~/core/routeStates' {
  // Merges these paths into the interface of the core module, so the core needs no import from the
  // account area. A failed registration, for example, opens the sign-in with an e-mail address and
  // a message in this state.
  interface RouteStates {
    /** The e-mail address to fill in, and a message that says why the guest has to sign in. */
    '/login': { emailAddress?: string; error?: Message };
    '/login/simple/verify': { scan: { resBoardCC: string; guestName?: string } };
    /** The path that opens after the sign-out. */
    '/logout': { target?: string; emailAddress?: string };
    '/forgotPassword/email': { emailAddress?: string };
    '/forgotPassword/reset': ResetPermission;
    '/registration/onboard/step/:step': { forceInitialize?: boolean; fromTOU?: boolean };
    '/registration/step/:step': { fromTOU?: boolean };
  }
}

/** A keycard sign-in grants less than a password, so those guests may still open the sign-in. */
const SignInRoute: Guard = props => <UnauthenticatedRoute simpleAuthCanAccess {...props} />;

/**
 * The import stands inside a function, so declaring the screen does not load it. The second
 * argument names the component that the module exports, and has to change along with it.
 */
const AccountRoutes = lazyScreen(() => import('./AccountRoutes'), 'AccountRoutes');
const CrewRoutes = lazyScreen(() => import('./crew/CrewRoutes'), 'CrewRoutes');
const LoginScreen = lazyScreen(() => import('./login/LoginScreen'), 'LoginScreen');
const LogoutScreen = lazyScreen(() => import('./login/LogoutScreen'), 'LogoutScreen');
const SimpleLoginScreen = lazyScreen(() => import('./keycard/SimpleLoginScreen'), 'SimpleLoginScreen');
/**
 * Serves both registration paths: directly on the onboard path, and through RegistrationStart on
 * the other.
 */
const RegistrationScreen = lazyScreen(
  () => import('./registration/RegistrationScreen'),
  'RegistrationScreen',
);
const OnboardRegistrationStart = lazyScreen(
  () => import('./registration/OnboardRegistrationStart'),
  'OnboardRegistrationStart',
);
const ForgotPasswordEmailScreen = lazyScreen(
  () => import('./passwordReset/ForgotPasswordEmailScreen'),
  'ForgotPasswordEmailScreen',
);
const NewPasswordScreen = lazyScreen(() => import('./passwordReset/NewPasswordScreen'), 'NewPasswordScreen');
const ResetCodeScreen = lazyScreen(() => import('./passwordReset/ResetCodeScreen'), 'ResetCodeScreen');
const ResetOptionsScreen = lazyScreen(
  () => import('./passwordReset/ResetOptionsScreen'),
  'ResetOptionsScreen',
);
const ResetPasswordSuccessScreen = lazyScreen(
  () => import('./passwordReset/ResetPasswordSuccessScreen'),
  'ResetPasswordSuccessScreen',
);
const ResetRequestReceivedScreen = lazyScreen(
  () => import('./passwordReset/ResetRequestReceivedScreen'),
  'ResetRequestReceivedScreen',
);
const SecurityQuestionScreen = lazyScreen(
  () => import('./passwordReset/SecurityQuestionScreen'),
  'SecurityQuestionScreen',
);
/**
 * This screen's path lies outside "/registration", but belongsToRegistration accepts it, so a
 * guest who reads the terms finds the form still filled in.
 */
const TermsOfUseScreen = lazyScreen(() => import('./registration/TermsOfUseScreen'), 'TermsOfUseScreen');

/**
 * The same address shows a different screen on the ship and off it. hasBegunRegistration is passed
 * along so that the guard can take a registration in progress into account.
 */
const RegistrationStart = () => (
  <ShipStateRoute
    onShipComponent={OnboardRegistrationStart}
    offShipComponent={RegistrationScreen}
    isInUse={hasBegunRegistration}
  />
);

/**
 * The steps between the first and the last are guarded by ResetStepRoute. The e-mail step has to
 * open without it, because that is where a reset begins, and the success page has no guard either.
 */
const FORGOT_PASSWORD_ROUTES: readonly RouteEntry[] = [
  { path: '/forgotPassword/email', screen: ForgotPasswordEmailScreen },
  { path: '/forgotPassword/resetOptions', guard: ResetStepRoute, screen: ResetOptionsScreen },
  { path: '/forgotPassword/questions', guard: ResetStepRoute, screen: SecurityQuestionScreen },
  { path: '/forgotPassword/requestReceived', guard: ResetStepRoute, screen: ResetRequestReceivedScreen },
  { path: '/forgotPassword/resetCode', guard: ResetStepRoute, screen: ResetCodeScreen },
  { path: '/forgotPassword/reset', guard: ResetStepRoute, screen: NewPasswordScreen },
  { path: '/forgotPassword/success', screen: ResetPasswordSuccessScreen },
];

/**
 * The onboard path leads straight to the form without asking for the ship state. The keycard epic
 * navigates there after a scan, whether it succeeded or failed.
 */
const REGISTRATION_ROUTES: readonly RouteEntry[] = [
  { path: '/registration/onboard/step/:step', screen: RegistrationScreen },
  { path: '/registration/step/:step', screen: RegistrationStart },
];

/**
 * The longer login paths stand before "/login", so a search from the top meets them first. The
 * pattern accepts "/login/simple/scan" in any letter case and captures "scan" as the step, but not
 * "/login/simple/scanner", because a slash or the end must follow. The keycard screens use
 * UnauthenticatedRoute without simpleAuthCanAccess, unlike "/login" and "/landing".
 */
export const ACCOUNT_ROUTES: readonly RouteEntry[] = [
  { path: '/account', screen: AccountRoutes },
  { path: '/crew', guard: CrewRoute, screen: CrewRoutes },
  { path: '/forgotPassword', routes: FORGOT_PASSWORD_ROUTES },
  { path: '/registration', routes: REGISTRATION_ROUTES },
  {
    path: /^\/login\/simple\/(?<step>scan|verify)(?=\/|$)/i,
    guard: UnauthenticatedRoute,
    screen: SimpleLoginScreen,
  },
  { path: '/login/simple', redirectTo: '/login/simple/scan' },
  { path: '/login', guard: SignInRoute, screen: LoginScreen },
  { path: '/logout', screen: LogoutScreen },
  { path: '/landing', guard: SignInRoute, screen: LandingScreen },
  { path: '/termsOfUse', screen: TermsOfUseScreen },
];
