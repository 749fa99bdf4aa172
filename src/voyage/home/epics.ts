/*
 * Requests the content of the home page and hands each reply, passed through resultsWithShape, to
 * the matching success actions. Guest actions and the page configuration load at start, on resume
 * and on request, and the arrival of the configuration triggers the tiles. The requests for Home
 * V2 depend on feature flags and run when their own action is dispatched. The reducers of the home
 * page turn the records into state.
 */
import { applicationResume, applicationStart } from '~/core/actions/app';
import { fetchHomepageConfig, fetchHomepageConfigSuccess, updateHomeTiles } from '~/core/actions/content';
import { guestActionActions, homepageActions } from '~/core/actions/home';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import type { SearchReply } from '~/core/helpers/contentRecords';
import { resultsWithShape } from '~/core/helpers/shape';
import { isFeatureOn } from '~/state/app';
import { shipCode } from '~/state/ship';
import { CRUISE_101, GUEST_ACTIONS, LAYOUT, OFFERS, TILE } from './shapes';

const { getCruise101, setCruise101 } = homepageActions.cruise101Actions;
const { getOffersCarousel, setCarouselOffers } = homepageActions.offerCarouselActions;

/**
 * Searches with this order set no condition on `data.active`, so their replies may hold inactive
 * entries, and the reducers have to deal with them.
 */
const ACTIVE_FIRST = 'data.active DESC';

/** Home V2 loads its content every time it opens. */
const UNTHROTTLED = { throttleUrlTime: false, time: 0 };

/**
 * A selector, not a value: the flag is read from the state at each action, so a change of flags
 * takes effect without rebuilding the epics.
 */
const isHomeV2Enabled = isFeatureOn('HOME_PAGE_V2');

const fetchGuestActions = createContentRequestEpic({
  name: 'fetchGuestActions',
  triggeringActions: [applicationStart, applicationResume, guestActionActions.fetchGuestAction],
  waitingIdentifier: guestActionActions.fetchGuestAction.type,
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'guestAction', query: 'data.active:true' }),
  successActionCreator: (reply: SearchReply) =>
    guestActionActions.fetchGuestActionsSuccess(resultsWithShape(reply, GUEST_ACTIONS)),
});

const fetchHomePageConfig = createContentRequestEpic({
  name: 'fetchHomePageConfig',
  triggeringActions: [applicationResume, applicationStart, fetchHomepageConfig],
  // A home that opens with the app waits for the search of the start, because the throttle drops its own.
  waitingIdentifier: fetchHomepageConfig.type,
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'homepage', orderby: ACTIVE_FIRST }),
  successActionCreator: (reply: SearchReply) => fetchHomepageConfigSuccess(resultsWithShape(reply, LAYOUT)),
});

/**
 * Follows each successful load of the page configuration, so a resume refreshes the tiles as well.
 * The ship code is the root of the search, hence the wait until it is known.
 */
const fetchHomeTileConfig = createContentRequestEpic({
  name: 'fetchHomeTileConfig',
  triggeringActions: [fetchHomepageConfigSuccess],
  options: { delayWhen: shipCodeIsKnown },
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({
      type: 'tiles',
      query: 'data.active:true',
      orderby: 'data.priority ASC',
      root: shipCode(state) ?? '',
    }),
  successActionCreator: (reply: SearchReply) => updateHomeTiles(resultsWithShape(reply, TILE)),
});

const fetchOffersCarousel = createContentRequestEpic({
  name: 'fetchOffersCarousel',
  triggeringActions: [getOffersCarousel],
  options: {
    // Unlike the tiles, this request does not wait for a ship code. Without one the action is
    // dropped, and the offers need another getOffersCarousel later.
    filter: (_action, state) => isHomeV2Enabled(state) && Boolean(shipCode(state)),
    throttle: UNTHROTTLED,
  },
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({ type: 'offerscarousel', orderby: ACTIVE_FIRST, root: shipCode(state) ?? '' }),
  successActionCreator: (reply: SearchReply) => setCarouselOffers(resultsWithShape(reply, OFFERS)),
});

/**
 * One search serves several parts of the home page, so they all come from the same reply.
 */
const fetchHomePageV2 = createContentRequestEpic({
  name: 'fetchHomePageV2',
  triggeringActions: [homepageActions.getHomePageV2Content],
  // The same records hold the daily rates of the crew appreciation.
  options: {
    // Either flag is enough. With only CREW_APPRECIATION on, the reply still goes to the carousel,
    // copy block and layout slices as well.
    filter: (_action, state) => isHomeV2Enabled(state) || isFeatureOn('CREW_APPRECIATION')(state),
    throttle: UNTHROTTLED,
  },
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'homepageV2', orderby: ACTIVE_FIRST }),
  // Returns a list, and each action carries the same records; every slice picks the fields it
  // needs. Another part stored in these records needs an action here, not a request of its own.
  successActionCreator: (reply: SearchReply) => {
    const results = resultsWithShape(reply, LAYOUT);
    return [
      homepageActions.overflowCarouselActions.setOverflowCarousel(results),
      homepageActions.copyBlockActions.setCopyBlock(results),
      homepageActions.homeConfigActions.fetchHomeConfigSuccess(results),
      homepageActions.crewAppreciationActions.setContributions(results),
    ];
  },
});

/**
 * Needs the Home V2 flag but no ship code, because this search names no root.
 */
const fetchCruise101 = createContentRequestEpic({
  name: 'fetchCruise101',
  triggeringActions: [getCruise101],
  options: { filter: (_action, state) => isHomeV2Enabled(state), throttle: UNTHROTTLED },
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'cruise101', orderby: ACTIVE_FIRST }),
  successActionCreator: (reply: SearchReply) => setCruise101(resultsWithShape(reply, CRUISE_101)),
});

/**
 * The epics are not exported singly, so a new one has to be added here to be reachable from
 * outside.
 */
export const homeEpics: readonly AppEpic[] = [
  fetchGuestActions,
  fetchHomePageConfig,
  fetchHomeTileConfig,
  fetchOffersCarousel,
  fetchHomePageV2,
  fetchCruise101,
];
