/*
 * Finds the title, subtitle, link and picture that stand in for a feature at a given path. The
 * path is reduced to one segment, which is compared with the keys of a table. The link of the
 * entry found is then resolved through a second table, and its picture falls back to the one filed
 * under the entry's own key.
 */
import { GUIDE_IMAGES } from '~/data/images';
import { SECTION_IMAGES } from '~/data/screenImages';
import { UNAUTH_LINKS } from '~/data/unauthLinks';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

interface UnauthPage {
  title: Message;
  /**
   * May be missing, as it is for `inRoomOrdering`.
   */
  subtitle?: Message;
  /** A key of `UNAUTH_LINKS`. */
  link?: string;
  /** Set only when the picture's key differs from the page's key. */
  picture?: string;
}

/** By the segment of the path that names the feature. */
const UNAUTH_PAGE_CONTENT: Readonly<Record<string, UnauthPage>> = {
  bookings: { title: messages.unauthAccountBookingsTitle, subtitle: messages.unauthAccountBookingsSubtitle },
  chat: { title: messages.unauthChatTitle, subtitle: messages.unauthChatSubtitle },
  complimentary: {
    title: messages.unauthGenericTitle,
    subtitle: messages.unauthComplimentarySubtitle,
    picture: GUIDE_IMAGES.wifi,
  },
  deckplans: {
    title: messages.unauthDeckplansTitle,
    subtitle: messages.unauthDeckplansSubtitle,
    link: 'unauthDeckplansLink',
  },
  dining: {
    title: messages.unauthDiningTitle,
    subtitle: messages.unauthDiningSubtitle,
    link: 'unauthDiningLink',
  },
  events: {
    title: messages.unauthEventsTitle,
    subtitle: messages.unauthEventsSubtitle,
    link: 'unauthEventsLink',
  },
  feedback: {
    title: messages.unauthFeedbackTitle,
    subtitle: messages.unauthFeedbackSubtitle,
    link: 'unauthFeedbackLink',
  },
  inRoomOrdering: { title: messages.unauthOrderingTitle, picture: SECTION_IMAGES.ordering },
  internetplans: {
    title: messages.unauthGenericTitle,
    subtitle: messages.internetUnauthSubtitle,
    picture: GUIDE_IMAGES.wifi,
  },
  itinerary: { title: messages.unauthItineraryTitle, subtitle: messages.unauthItinerarySubtitle },
  news: {
    title: messages.unauthNewsTitle,
    subtitle: messages.unauthNewsSubtitle,
    picture: SECTION_IMAGES.kvhnews,
  },
  photos: { title: messages.unauthGenericTitle, subtitle: messages.unauthPhotosSubtitle },
  pressreader: {
    title: messages.unauthPressreaderTitle,
    subtitle: messages.unauthPressreaderSubtitle,
    picture: SECTION_IMAGES.kvhnews,
  },
  profile: { title: messages.unauthAccountProfileTitle, subtitle: messages.unauthAccountProfileSubtitle },
  shorex: {
    title: messages.unauthShorexTitle,
    subtitle: messages.unauthShorexSubtitle,
    link: 'unauthShorexLink',
  },
  statement: {
    title: messages.unauthAccountStatementTitle,
    subtitle: messages.unauthAccountStatementSubtitle,
  },
};

/** Whether a path belongs to a feature, as "/account/bookings" does to the bookings. Letter case is ignored. */
const isAbout = (pathname: string) => {
  // The first part is the empty text before the leading slash, so the path must begin with one.
  // "/Account/Bookings" gives the section "account" and the page "bookings"; "/shorex/12" gives
  // "shorex" and "12".
  const [, section = '', page = ''] = pathname.toLowerCase().split('/');
  // The second segment counts only below the account, so the "12" of "/shorex/12" is ignored. A
  // bare "/account" leaves an empty feature, which matches no key.
  const feature = section === 'account' ? page : section;
  // The key is lowered too, since `inRoomOrdering` could otherwise never equal the lowered path.
  // Returning a function lets the path be split once for the whole search.
  return ([key]: [string, UnauthPage]) => key.toLowerCase() === feature;
};

/** The teaser content for the feature at a path, or undefined if there is none. */
export const getUnauthPageContent = (pathname: string) => {
  // `Object.entries` lists own keys only, so a path such as "/constructor" finds nothing. On a
  // miss the empty array leaves both names undefined instead of making the destructuring throw.
  // `key` keeps the table's spelling, not that of the path, and the picture lookup below depends
  // on it.
  const [key, page] = Object.entries(UNAUTH_PAGE_CONTENT).find(isAbout(pathname)) ?? [];
  // An object is returned even on a miss, so callers must test its fields. "/chat" has no picture
  // of its own and takes `SECTION_IMAGES.chat`, while "/complimentary" names the wifi picture
  // itself.
  return {
    title: page?.title,
    subtitle: page?.subtitle,
    link: UNAUTH_LINKS[page?.link ?? ''],
    picture: page?.picture ?? SECTION_IMAGES[key ?? ''],
  };
};
