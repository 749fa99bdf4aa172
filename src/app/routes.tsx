/**
 * Where every path leads. The first entry that exists and matches decides, even when its guard then refuses.
 * A new screen takes the place of its `NotBuiltScreen` by way of `lazyScreen`.
 */
import { useSelector } from 'react-redux';
import { LandingScreen } from '~/account/landing/LandingScreen';
import { ResetStepRoute } from '~/account/passwordReset/ResetStepRoute';
import { ON_CRUISE_STATES, ON_SHIP_STATES } from '~/core/constants/states';
import { CrewRoute } from '~/frame/guards/CrewRoute';
import { FeatureFlagRoute } from '~/frame/guards/FeatureFlagRoute';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { ShipStateRoute } from '~/frame/guards/ShipStateRoute';
import { UnauthenticatedRoute } from '~/frame/guards/UnauthenticatedRoute';
import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import { FallbackRoute } from '~/frame/routes/FallbackRoute';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { Guard, RouteEntry } from '~/frame/routes/routeEntry';
import { FLEET_CODE } from '~/settings';
import { hasBegunRegistration } from '~/state/accountForms';
import { isHomePageV2 } from '~/state/home';

/** A keycard opens less than a password, so its guests may still want to sign in. */
const SignInRoute: Guard = props => <UnauthenticatedRoute simpleAuthCanAccess {...props} />;

const AccountRoutes = lazyScreen(() => import('~/account/AccountRoutes'), 'AccountRoutes');
const LoginScreen = lazyScreen(() => import('~/account/login/LoginScreen'), 'LoginScreen');
const LogoutScreen = lazyScreen(() => import('~/account/login/LogoutScreen'), 'LogoutScreen');
const SimpleLoginScreen = lazyScreen(
  () => import('~/account/keycard/SimpleLoginScreen'),
  'SimpleLoginScreen',
);
const RegistrationScreen = lazyScreen(
  () => import('~/account/registration/RegistrationScreen'),
  'RegistrationScreen',
);
const OnboardRegistrationStart = lazyScreen(
  () => import('~/account/registration/OnboardRegistrationStart'),
  'OnboardRegistrationStart',
);
const ForgotPasswordEmailScreen = lazyScreen(
  () => import('~/account/passwordReset/ForgotPasswordEmailScreen'),
  'ForgotPasswordEmailScreen',
);
const NewPasswordScreen = lazyScreen(
  () => import('~/account/passwordReset/NewPasswordScreen'),
  'NewPasswordScreen',
);
const ResetCodeScreen = lazyScreen(
  () => import('~/account/passwordReset/ResetCodeScreen'),
  'ResetCodeScreen',
);
const ResetOptionsScreen = lazyScreen(
  () => import('~/account/passwordReset/ResetOptionsScreen'),
  'ResetOptionsScreen',
);
const ResetPasswordSuccessScreen = lazyScreen(
  () => import('~/account/passwordReset/ResetPasswordSuccessScreen'),
  'ResetPasswordSuccessScreen',
);
const ResetRequestReceivedScreen = lazyScreen(
  () => import('~/account/passwordReset/ResetRequestReceivedScreen'),
  'ResetRequestReceivedScreen',
);
const SecurityQuestionScreen = lazyScreen(
  () => import('~/account/passwordReset/SecurityQuestionScreen'),
  'SecurityQuestionScreen',
);

const AboutScreen = lazyScreen(() => import('~/voyage/about/AboutScreen'), 'AboutScreen');
const ComplimentaryPage = lazyScreen(
  () => import('~/voyage/onboardInfo/ComplimentaryPage'),
  'ComplimentaryPage',
);
const InRoomOrderingScreen = lazyScreen(
  () => import('~/ordering/inRoom/InRoomOrderingScreen'),
  'InRoomOrderingScreen',
);
const InternetPlansScreen = lazyScreen(
  () => import('~/voyage/onboardInfo/InternetPlansScreen'),
  'InternetPlansScreen',
);
const NewsScreen = lazyScreen(() => import('~/voyage/onboardInfo/NewsScreen'), 'NewsScreen');
/** Newspapers and magazines come from one reader. */
const PressReaderScreen = NewsScreen;
const PhotosScreen = lazyScreen(() => import('~/voyage/onboardInfo/PhotosScreen'), 'PhotosScreen');
const TermsOfUseScreen = lazyScreen(
  () => import('~/account/registration/TermsOfUseScreen'),
  'TermsOfUseScreen',
);

const HomeV2Screen = NotBuiltScreen;
const HomeScreen = NotBuiltScreen;
const HomeRoute = () => (useSelector(isHomePageV2) ? <HomeV2Screen /> : <HomeScreen />);

const RegistrationStart = () => (
  <ShipStateRoute
    onShipComponent={OnboardRegistrationStart}
    offShipComponent={RegistrationScreen}
    isInUse={hasBegunRegistration}
  />
);

const CHAT_ROUTES: readonly RouteEntry[] = [
  { path: '/chat/info', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/chat/contacts', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/chat/conversation/:conversationId', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/chat', screen: NotBuiltScreen },
];

const CONTENT_ROUTES: readonly RouteEntry[] = [
  { path: '/content/:root/pages/:id', screen: NotBuiltScreen },
  { path: '/content/:root/guide/:id', screen: NotBuiltScreen },
  { path: '/content/:root/guidedPages/:id', redirectTo: '/content/:root/guide/:id' },
  { path: '/content/:root/lounges', screen: NotBuiltScreen },
  { path: '/content/:root/venues', on: { featureFlag: 'FOOD_DRINK' }, screen: NotBuiltScreen },
];

const CREW_APPRECIATION_ROUTES: readonly RouteEntry[] = [
  { path: '/crewAppreciation/confirmation', screen: NotBuiltScreen },
  { path: '/crewAppreciation', screen: NotBuiltScreen },
];

const FORGOT_PASSWORD_ROUTES: readonly RouteEntry[] = [
  { path: '/forgotPassword/email', screen: ForgotPasswordEmailScreen },
  { path: '/forgotPassword/resetOptions', guard: ResetStepRoute, screen: ResetOptionsScreen },
  { path: '/forgotPassword/questions', guard: ResetStepRoute, screen: SecurityQuestionScreen },
  { path: '/forgotPassword/requestReceived', guard: ResetStepRoute, screen: ResetRequestReceivedScreen },
  { path: '/forgotPassword/resetCode', guard: ResetStepRoute, screen: ResetCodeScreen },
  { path: '/forgotPassword/reset', guard: ResetStepRoute, screen: NewPasswordScreen },
  { path: '/forgotPassword/success', screen: ResetPasswordSuccessScreen },
];

const INBOX_ROUTES: readonly RouteEntry[] = [
  { path: '/inbox/:messageId', screen: NotBuiltScreen },
  { path: '/inbox', screen: NotBuiltScreen },
];

const REGISTRATION_ROUTES: readonly RouteEntry[] = [
  { path: '/registration/onboard/step/:step', screen: RegistrationScreen },
  { path: '/registration/step/:step', screen: RegistrationStart },
];

const SHOREX_ROUTES: readonly RouteEntry[] = [
  { path: '/shorex/:departureID/cancel/confirmation', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/shorex/:departureID/cancel', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/shorex/:departureID/survey', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/shorex/:departureID/confirm', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/shorex/:departureID/book', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/shorex/:departureID', screen: NotBuiltScreen },
  { path: '/shorex', screen: NotBuiltScreen },
];

const SPA_ROUTES: readonly RouteEntry[] = [
  { path: '/spa/drdravik/services/menu', screen: NotBuiltScreen },
  { path: '/spa/:serviceGroup/:treatmentID/book', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/spa/:serviceGroup/:treatmentID', screen: NotBuiltScreen },
  { path: '/spa/:serviceGroup', screen: NotBuiltScreen },
  { path: '/spa', screen: NotBuiltScreen },
];

export const ROUTES: readonly RouteEntry[] = [
  { path: '/account', screen: AccountRoutes },
  { path: '/chat', on: { featureFlag: 'CHAT' }, routes: CHAT_ROUTES },
  { path: '/checkin', on: { featureFlag: 'ONLINE_CHECKIN' }, guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/content/:root', routes: CONTENT_ROUTES },
  {
    path: '/crewAppreciation',
    on: {
      condition: 'every',
      featureFlag: 'CREW_APPRECIATION',
      featureState: [...ON_SHIP_STATES, 'UNAUTHENTICATED'],
    },
    guard: ProtectedRoute,
    routes: CREW_APPRECIATION_ROUTES,
  },
  { path: '/crew', guard: CrewRoute, screen: NotBuiltScreen },
  { path: ['/diningAndDrinks', '/dining'], screen: NotBuiltScreen },
  { path: '/forgotPassword', routes: FORGOT_PASSWORD_ROUTES },
  { path: '/inbox', on: { featureFlag: 'INBOX' }, routes: INBOX_ROUTES },
  { path: '/registration', routes: REGISTRATION_ROUTES },
  { path: '/shorex', routes: SHOREX_ROUTES },
  { path: '/spa', routes: SPA_ROUTES },
  { path: '/trekora', on: { featureFlag: 'IAATO' }, screen: NotBuiltScreen },
  { path: '/events/:eventID/reserve', on: { featureFlag: 'EVENT_TICKETING' }, screen: NotBuiltScreen },
  { path: ['/events', '/itinerary'], on: { featureFlag: 'DAILY_PLANNER' }, screen: NotBuiltScreen },
  { path: '/events', exact: true, off: { featureFlag: 'DAILY_PLANNER' }, screen: NotBuiltScreen },
  { path: '/itinerary', exact: true, off: { featureFlag: 'DAILY_PLANNER' }, screen: NotBuiltScreen },
  { path: '/hours', exact: true, screen: NotBuiltScreen },
  { path: '/purchase/confirm', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/purchase', screen: NotBuiltScreen },
  { path: '/atYourService/viewOrders', on: { featureFlag: 'ORDERING' }, screen: NotBuiltScreen },
  { path: '/atYourService', on: { featureFlag: 'ORDERING' }, screen: NotBuiltScreen },
  { path: '/inRoomOrdering', on: { featureFlag: 'ORDERING' }, screen: InRoomOrderingScreen },
  {
    path: /^\/login\/simple\/(?<step>scan|verify)(?=\/|$)/i,
    guard: UnauthenticatedRoute,
    screen: SimpleLoginScreen,
  },
  { path: '/login/simple', redirectTo: '/login/simple/scan' },
  { path: '/login', guard: SignInRoute, screen: LoginScreen },
  { path: '/logout', screen: LogoutScreen },
  { path: '/landing', guard: SignInRoute, screen: LandingScreen },
  { path: '/internetplans', screen: InternetPlansScreen },
  { path: '/deckplans', screen: NotBuiltScreen },
  {
    path: '/photos',
    on: { featureFlag: 'PHOTOS', featureState: FLEET_CODE === 'VOQ' ? [] : 'UNAUTHENTICATED' },
    screen: PhotosScreen,
  },
  { path: '/map', on: { featureFlag: 'CRUISE_MAP' }, screen: NotBuiltScreen },
  { path: '/info-faqs', screen: NotBuiltScreen },
  { path: '/info-about', screen: AboutScreen },
  { path: '/feedback', on: { featureFlag: 'FEEDBACK' }, screen: NotBuiltScreen },
  { path: '/lifeonboard', screen: NotBuiltScreen },
  { path: '/complimentary', screen: ComplimentaryPage },
  { path: '/termsOfUse', screen: TermsOfUseScreen },
  { path: '/pressreader', screen: PressReaderScreen },
  { path: '/news', screen: NewsScreen },
  { path: '/healthQuestionnaire', screen: NotBuiltScreen },
  { path: '/positivesurprises/:messageId', screen: NotBuiltScreen },
  { path: '/barclays-card/redirect', screen: NotBuiltScreen },
  {
    path: '/barclays-card',
    on: { featureState: [...ON_CRUISE_STATES, 'UNAUTHENTICATED'] },
    screen: NotBuiltScreen,
  },
  { path: '/testhooks', guard: FeatureFlagRoute, screen: NotBuiltScreen },
  { path: '/', exact: true, screen: HomeRoute },
  { path: '*', screen: FallbackRoute },
];
