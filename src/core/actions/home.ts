/*
 * Groups the action creators for home screen content in nested objects. The `get` and `fetch`
 * actions carry no payload, and the actions that deliver content carry a list of records. Several
 * groups have a `reset` under the same key; the prefix of its type, such as `cruise101/` or
 * `config/`, tells them apart.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';

/**
 * Read-only, so code that sorts or extends a payload must copy the list first.
 */
type Records = readonly ContentRecord[];

/** The content of the home screens, by the slice of `app.homepage` that stores it. */
export const homepageActions = {
  getHomePageV2Content: createAction('getHomePageV2Content'),
  copyBlockActions: { setCopyBlock: createAction<Records>('copyBlock/setCopyBlock') },
  crewAppreciationActions: { setContributions: createAction<Records>('crewAppreciation/setContributions') },
  cruise101Actions: {
    getCruise101: createAction('getCruise101'),
    setCruise101: createAction<Records>('cruise101/setCruise101'),
    reset: createAction('cruise101/reset'),
  },
  homeConfigActions: {
    fetchHomeConfigSuccess: createAction<Records>('config/fetchHomeConfigSuccess'),
    reset: createAction('config/reset'),
  },
  offerCarouselActions: {
    getOffersCarousel: createAction('getOffersCarousel'),
    setCarouselOffers: createAction<Records>('offersCarousel/setCarouselOffers'),
    reset: createAction('offersCarousel/reset'),
  },
  overflowCarouselActions: {
    setOverflowCarousel: createAction<Records>('overflowCarousel/setOverflowCarousel'),
    reset: createAction('overflowCarousel/reset'),
  },
  triggerWifiGuideActions: {
    /** Takes the ship's time as an ISO string. */
    setTriggerWifiGuideLastTriggered: createAction<string>(
      'triggerWifiGuide/setTriggerWifiGuideLastTriggered',
    ),
    clearTriggerWifiGuideLastTriggered: createAction('triggerWifiGuide/clearTriggerWifiGuideLastTriggered'),
  },
};

/**
 * Only the success carries data, and its type also allows an empty list, which differs from no
 * answer yet.
 */
export const guestActionActions = {
  fetchGuestAction: createAction('guestAction/fetchGuestAction'),
  fetchGuestActionsSuccess: createAction<Records>('guestAction/fetchGuestActionsSuccess'),
};
