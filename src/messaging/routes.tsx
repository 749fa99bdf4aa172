/*
 * Declares the routes of chat, crew appreciation, inbox and feedback as plain data, and the header
 * rows that go with the chat screens. Each feature has one outer entry, which carries its feature
 * flag and, apart from feedback, an inner list with the screens themselves. The screens are
 * wrapped in lazy loaders, so their modules are imported on demand and not together with these
 * tables.
 */
import type { Contribution } from '~/core/actions/crewAppreciation';
import { ON_SHIP_STATES } from '~/core/constants/states';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import type { InboxMessage, InboxOffer } from '~/state/types/inbox';
import { lazyComponent } from '~/widgets/lazyComponent';

/**
 * Merges the navigation state of these paths into the shared RouteStates interface. This exists
 * for the type checker alone and leaves nothing at run time. An inbox message is itself the state
 * of its route, while an offer is wrapped in a message field, so the two cannot be read in the
 * same way.
 */
declare module '~/core/routeStates' {
  interface RouteStates {
    '/crewAppreciation': { fromModal: boolean };
    '/crewAppreciation/confirmation': Partial<Contribution> & { fromModal?: boolean };
    '/inbox/:messageId': InboxMessage;
    '/positivesurprises/:messageId': { message: InboxOffer };
  }
}

const ChatInfoScreen = lazyScreen(() => import('./chat/ChatInfoScreen'), 'ChatInfoScreen');
const ChatLanding = lazyScreen(() => import('./chat/list/ChatLanding'), 'ChatLanding');
const ContactsScreen = lazyScreen(() => import('./chat/contacts/ContactsScreen'), 'ContactsScreen');
const ConversationMessages = lazyScreen(
  () => import('./chat/conversation/ConversationMessages'),
  'ConversationMessages',
);
/**
 * Named because two screens use it: the confirmation loads its own module with it, and the form
 * below hands it on as a third argument. Both go through the same import, which the module system
 * evaluates once.
 */
const loadContributionConfirmation = () => import('./crewAppreciation/CrewAppreciationConfirmation');
const CrewAppreciationConfirmation = lazyScreen(loadContributionConfirmation, 'CrewAppreciationConfirmation');
const CrewAppreciationForm = lazyScreen(
  () => import('./crewAppreciation/CrewAppreciationForm'),
  'CrewAppreciationForm',
  loadContributionConfirmation,
);
const FeedbackScreen = lazyScreen(() => import('./feedback/FeedbackScreen'), 'FeedbackScreen');
const InboxMessageDetail = lazyScreen(() => import('./inbox/InboxMessageDetail'), 'InboxMessageDetail');
const InboxScreen = lazyScreen(() => import('./inbox/InboxScreen'), 'InboxScreen');

/** Its route stands among those of the excursions. */
export const ExcursionSurveyScreen = lazyScreen(
  () => import('./survey/ExcursionSurveyScreen'),
  'ExcursionSurveyScreen',
);

/**
 * The longer paths stand before '/chat', so that the shortest one does not get their addresses
 * first. The landing screen has no guard of its own, unlike the other three.
 */
const CHAT_ROUTES: readonly RouteEntry[] = [
  { path: '/chat/info', guard: ProtectedRoute, screen: ChatInfoScreen },
  { path: '/chat/contacts', guard: ProtectedRoute, screen: ContactsScreen },
  { path: '/chat/conversation/:conversationId', guard: ProtectedRoute, screen: ConversationMessages },
  { path: '/chat', screen: ChatLanding },
];

const CREW_APPRECIATION_ROUTES: readonly RouteEntry[] = [
  { path: '/crewAppreciation/confirmation', screen: CrewAppreciationConfirmation },
  { path: '/crewAppreciation', screen: CrewAppreciationForm },
];

const INBOX_ROUTES: readonly RouteEntry[] = [
  { path: '/inbox/:messageId', screen: InboxMessageDetail },
  { path: '/inbox', screen: InboxScreen },
];

/**
 * The flag stands on the outer entry and so need not be repeated for each inner path. Crew
 * appreciation names ship states besides its flag, and its guard also sits here, which is why its
 * inner entries have none.
 */
export const MESSAGING_ROUTES: readonly RouteEntry[] = [
  { path: '/chat', on: { featureFlag: 'CHAT' }, routes: CHAT_ROUTES },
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
  { path: '/inbox', on: { featureFlag: 'INBOX' }, routes: INBOX_ROUTES },
  { path: '/feedback', on: { featureFlag: 'FEEDBACK' }, screen: FeedbackScreen },
];

/**
 * Called once for each row while the module loads, so the lazy components keep their identity
 * between renders. Without "as const" the condition and the state names would widen to plain
 * strings.
 */
const chatHeader = (name: 'ContactsHeader' | 'ConversationHeader' | 'ConversationListHeader') =>
  ({
    on: { condition: 'every', featureFlag: 'CHAT', featureState: ['ON_SHIP_AUTH', 'OFF_SHIP_AUTH'] },
    screen: lazyComponent(() => import('./chat/ChatHeaders'), name),
  }) as const;

/** The row of the app's header that holds the titles and buttons of the chat screens. */
export const CHAT_HEADERS: readonly RouteEntry[] = [
  { path: '/chat', exact: true, ...chatHeader('ConversationListHeader') },
  { path: '/chat/contacts', exact: true, ...chatHeader('ContactsHeader') },
  { path: '/chat/conversation/:conversationId', ...chatHeader('ConversationHeader') },
];
