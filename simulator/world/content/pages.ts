/*
 * Builds the general text pages, the step-by-step guides made of them, and the schedule that
 * brings up one guide on the last evening. `page` turns a short description into a record, and
 * `guide` strings such records together by links. None of it depends on a ship or a day, so it is
 * all made once at load.
 */
import type { Subject } from '../pictures/subjects';
import { type ContentRecord, linkTo, picture, record } from './records';

interface Page {
  headline: string;
  /**
   * Goes into one paragraph without escaping, so it may hold markup.
   */
  body: string;
  subject?: Subject;
  template?: 'Promo' | 'Story' | 'HalfMast' | 'ThirdMast' | 'Guide';
  /**
   * The links here have either a `url`, which is a path in the app, or an `action`, not both.
   */
  link?: { text: string; url?: string; action?: string };
}

/**
 * Without a subject or template, a page shows the ship and uses 'Promo'. The headline is also the
 * title and the alternative text of the picture.
 */
const page = (id: string, { headline, body, subject = 'ship', template = 'Promo', link }: Page) =>
  record('pages', id, {
    preload: true,
    headline,
    body: `<p>${body}</p>`,
    template,
    image: { img: picture(subject, headline), alt: headline },
    link,
  });

const logIn = { text: 'Log in', url: '/login' };

/** The fallback pages that a screen shows while it has no content for this guest. */
const insteadOfScreens = [
  page('account_profile', { headline: 'Your account', body: 'Log in to see your profile.', link: logIn }),
  page('account_statement', {
    headline: 'Your statement',
    body: 'See what you spent on board.',
    link: logIn,
  }),
  page('account_bookings', { headline: 'Your bookings', body: 'Log in to see your cruises.', link: logIn }),
  page('account_wallet', { headline: 'Your wallet', body: 'Tickets and passes in one place.', link: logIn }),
  page('atYourService', {
    headline: 'At your service',
    body: 'On the ship you order from your stateroom here.',
    subject: 'stateroom',
  }),
  page('chat', { headline: 'Chat', body: 'On the ship you write to family and friends for free.' }),
  page('complimentary', { headline: 'Free websites', body: 'These sites cost nothing on board.' }),
  page('dininganddrinks', {
    headline: 'Dining and drinks',
    body: 'From a burger by the pool to seven courses.',
    subject: 'diningRoom',
  }),
  page('events', {
    headline: 'Events',
    body: 'Music, talks and games, every day of the voyage.',
    subject: 'theatre',
  }),
  page('feedback', { headline: 'Feedback', body: 'On the ship you tell us here what we can do better.' }),
  page('inbox_marketing_page', { headline: 'Inbox', body: 'News from the ship and offers arrive here.' }),
  page('itinerary', {
    headline: 'Your itinerary',
    body: 'Every port and every plan, day by day.',
    link: logIn,
  }),
  page('shorex', {
    headline: 'Shore excursions',
    body: 'Sail, hike and taste your way ashore.',
    subject: 'beach',
    template: 'Story',
  }),
];

/**
 * The position in the list is the order of the steps in the guide.
 */
const wifiGuide = [
  page('wifi-airplane-mode', {
    headline: 'Turn on airplane mode',
    body: 'It keeps your phone from roaming at sea.',
    template: 'Guide',
    link: { text: 'Open settings', action: 'AIRPLANE_MODE' },
  }),
  page('wifi-join', {
    headline: 'Join the ship’s Wi-Fi',
    body: 'Choose the guest network that is named after your ship. It asks for no password.',
    template: 'Guide',
    link: { text: 'Open Wi-Fi settings', action: 'WIFI' },
  }),
];

/**
 * The texts speak of the last evening and of 'tomorrow morning', which fits the schedule below:
 * 21:00, one day before disembarkation. Moving that time means rewriting them.
 */
const goingHome = [
  page('going-home-luggage', {
    headline: 'Your last evening',
    body: 'Put your suitcases outside your door by midnight. Keep your passport and medicine with you.',
    subject: 'stateroom',
    template: 'Guide',
  }),
  page('going-home-statement', {
    headline: 'Check your statement',
    body: 'If all is right, there is nothing to do: your card is charged tomorrow morning.',
    subject: 'shop',
    template: 'Guide',
    link: { text: 'View statement', url: '/account/statement' },
  }),
];

/**
 * Holds links to the steps, not copies. The step pages must therefore be in `pageContent` as well,
 * or the links would lead nowhere.
 */
const guide = (id: string, steps: readonly ContentRecord[]) =>
  record('guidedPages', id, {
    features: steps.map(step => ({ guidedPage: linkTo(step), template: 'Guide' })),
  });

/**
 * Kept in a constant because it is needed twice: as a record, and as the target of the schedule's
 * link.
 */
const goingHomeGuide = guide('goingHome', goingHome);

export const pageContent: ContentRecord[] = [
  ...insteadOfScreens,
  ...wifiGuide,
  ...goingHome,
  page('packing', {
    headline: 'What to pack',
    body: 'Light layers, shoes for cobblestones and something smart for the evening. Towels are on board.',
    subject: 'stateroom',
    template: 'ThirdMast',
    link: { text: 'More questions', url: '/info-faqs' },
  }),
  guide('connectWifi', wifiGuide),
  goingHomeGuide,
  record('guidedFeaturesSchedule', 'last-evening', {
    active: true,
    guidedFeature: linkTo(goingHomeGuide),
    from: 'DISEMBARKATION',
    days: -1,
    time: '21:00',
  }),
];
