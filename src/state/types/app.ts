import type { NetworkState } from '~/core/constants/states';
import type { Message } from '~/messages/types';
import type {
  ContentFile,
  ContentLayout,
  ContentPage,
  DressCodeDay,
  FaqGroup,
  GuidedFeaturesState,
  HomeLayout,
  HomeTile,
  LifeOnboardRecord,
  VenueHours,
} from './content';
import type { DiningState, Lounge, Wine } from './dining';
import type { EventActivityStatus } from './events';
import type { FeatureFlagDefinition, FeatureFlagValues } from './flags';
import type { GuestActions, HomepageState } from './home';
import type { InboxState, PrebookingNotice } from './inbox';
import type { ModalsState } from './modals';
import type { OrderingState } from './ordering';
import type { PartyMember } from './party';
import type { ShorexState } from './shorex';

/** The state of the credit card offer. */
export interface CardOfferState {
  /** `offer` is a department's key. */
  reroute: { redirect: boolean; offer: string | null };
  /** `redirectStatus` becomes the address to go to. */
  application: { error: boolean; redirectStatus: boolean | string; fetchedContact: boolean };
}

/** What the card issuer has signed about a guest. The app passes it on unread. */
export type CardOfferSession = { session: string } & Partial<
  Record<
    'sessionDetails' | 'returnUrl' | 'memberNumber' | 'secureDetails' | 'keyId' | 'signature' | 'signKeyId',
    string
  >
>;

export interface ItineraryScreenState {
  /** Index of the open tab in `options`. */
  activeToggle: number;
  isDefaultView: boolean;
  /** An ISO date. */
  selectedDate?: string;
  /** Which port of the selected date is shown, when it has two. */
  selectedPortIndex?: number;
  /** The last day of the voyage that has begun, as an ISO date. */
  startedDay?: string;
  options: readonly string[];
}

export interface SecurityQuestion {
  code: string;
  description: string;
}

export interface SecretQuestion {
  question: string;
  questionId: string | number;
}

/** What the payment gateway needs to open a session. */
export interface GatewayInfo {
  gatewayApiVersion?: string;
  gatewayMID?: string;
  sessionId?: string;
  /** Some servers give `sessionId` this name. */
  masterCardSessionId?: string;
}

/** The app's working state: UI state, running requests, and layouts from the content server. */
export interface AppState {
  accountPath: string | number;
  atYourServiceConfig: ContentLayout;
  barclays: CardOfferState;
  dailyPlanner: { idToRemove: string | number | null };
  deckplans: { currentDeck: number };
  dining: DiningState;
  diningAndDrinks: ContentLayout;
  /** By ISO date. */
  dresscode: Readonly<Record<string, DressCodeDay>>;
  errors: { mainContentError: boolean };
  eventActivities: { filterType: string; status: Readonly<Record<string, EventActivityStatus>> };
  faq: readonly FaqGroup[];
  fcm: { topics: Readonly<Record<string, string>> };
  featureFlags: FeatureFlagValues;
  feedback: { success?: boolean };
  flagFilePath: string;
  forgotPassword: {
    currentQuestion: number;
    email: string;
    userSecurityQuestions: readonly SecurityQuestion[];
  };
  guestActionConfig: { guestAction: GuestActions };
  guidedFeatures: GuidedFeaturesState;
  homepage: HomepageState;
  /** By cruise phase. */
  homepageConfig: Readonly<Record<string, HomeLayout>>;
  homeTiles: readonly HomeTile[];
  /** Documents by name. */
  iaato: Readonly<Record<string, ContentFile>>;
  itinerary: ItineraryScreenState;
  inbox: InboxState;
  lastVersion: string | null;
  lifeOnboard: readonly LifeOnboardRecord[];
  lounges: Readonly<Record<string, Lounge>>;
  /** `likelyUser` is the id of the guest who has the birth date that was searched for. */
  missingBookings: { results: readonly PartyMember[] | null; likelyUser?: string };
  modals: ModalsState;
  /** Null until the network has been probed for the first time. */
  network: NetworkState | null;
  /** The last state of the network that was not PENDING. */
  settledNetwork: NetworkState | null;
  /** Only in the state that screens see: true while `network` is the settled one because a check is running. */
  isCheckingNetwork?: boolean;
  olci: { selectedGuest: number };
  openingHours: readonly VenueHours[];
  ordering: OrderingState;
  pageCollection: Readonly<Record<string, ContentPage>>;
  pageTitle: string;
  prebookingnotifications: { notifications: readonly PrebookingNotice[] };
  /** The pull-to-refresh handlers, by screen. */
  pullRefresh: Readonly<Record<string, () => void>>;
  /** `unknownOutcomeForms` are the open forms whose payment got no answer. */
  purchasing: { info: GatewayInfo; error?: Message | string; unknownOutcomeForms: readonly string[] };
  /** When the guest was asked for a rating, in milliseconds, the latest last. */
  rating: { promptDates: readonly number[]; userRated: boolean };
  rawFeatureFlags: readonly FeatureFlagDefinition[];
  registration: { secretQuestions: readonly SecretQuestion[]; fidelioId?: string | null };
  /** The row that each list is to scroll to. */
  scrollToIndex: Readonly<Record<string, number>>;
  shorex: ShorexState;
  /** Names of requests in flight; a name may stand here more than once. */
  waiting: readonly string[];
  waitingForCheck: readonly string[];
  winelist: readonly Wine[];
}
