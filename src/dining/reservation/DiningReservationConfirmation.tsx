/*
 * Shows how a table reservation turned out. The route state carries the reservation action and the
 * response to it: the response chooses between the confirmed and the requested wording, and the
 * action supplies the guests, the date, the time and the meal. The restaurant is looked up
 * separately through the route and adds its logo, location and price.
 */
import { DateTime } from 'luxon';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { getItemImageUrl } from '~/core/helpers/contentUrls';
import { formatDate, formatTime, parseIsoUtc } from '~/core/helpers/dates';
import { formatFullName } from '~/core/helpers/text';
import { Redirect } from '~/frame/routes/Redirect';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appWaitingCheckDiningReservation } from '~/state/dining/dining';
import type { DiningConfirmation } from '~/state/types/dining';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PlainList } from '~/widgets/lists/PlainList';
import { VenueLogo } from '~/widgets/media/VenueLogo';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Stack, UnavailablePage } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body2, H1, H2 } from '~/widgets/typography/Typography';
import { findMeal } from '../meals';
import { DINING_AND_DRINKS_PATH } from '../paths';
import { useRouteRestaurant } from '../useRouteRestaurant';
import { shortTotal } from './prices';

/**
 * Both variants have the same keys, so the page picks one of them once and needs no further
 * branches. A new key has to be added to both.
 */
const TEXTS = {
  CONFIRMED: {
    pageTitle: messages.reservationConfirmed,
    heading: messages.yourBookingIsConfirmed,
    note: messages.toCancelReservation,
    guests: messages.confirmedGuests,
  },
  PENDING: {
    pageTitle: messages.yourReservationHasBeenRequested,
    heading: messages.yourReservationHasBeenRequested,
    note: messages.toViewYourRequest,
    guests: messages.requestedGuests,
  },
};

/** If the restaurant has left the list meanwhile, the confirmation shows without its logo and price. */
const Confirmation = ({ action, response }: DiningConfirmation) => {
  const dispatch = useDispatch();
  const { restaurant } = useRouteRestaurant();
  const isReserving = useSelector(appWaitingCheckDiningReservation);
  // Either sign is enough, a reservation id or the confirmed flag. An empty id together with a
  // false flag counts as requested.
  const texts = response.reservationID || response.isConfirmed ? TEXTS.CONFIRMED : TEXTS.PENDING;
  // The title is set before the early return below, because React needs the same hooks in the same
  // order on each render.
  usePageTitle(texts.pageTitle, restaurant?.name);
  // While a reservation is still being waited for, the page shows the loading state and no
  // outcome.
  if (isReserving) return <UnavailablePage isLoading />;

  // The guests come from the action and not from the current party, so the page keeps naming the
  // people the reservation was made for.
  const guests = action.selectedParty;
  // A missing location is put into words, whereas a missing restaurant leaves the price undefined
  // and the filter removes that line. The filter compares with undefined, so 0 or an empty text
  // would keep its line. The meal is found regardless of case: the period "DINNER" matches the
  // meal "dinner".
  const lines = [
    { label: messages.numberOfGuests, value: guests.length },
    { label: messages.date, value: formatDate(action.date, DateTime.DATE_HUGE) },
    { label: messages.time, value: formatTime(parseIsoUtc(action.time)) },
    { label: messages.location, value: restaurant?.location || formatMessage(messages.noLocation) },
    {
      label: messages.price,
      value: restaurant && shortTotal(findMeal(restaurant, action.mealPeriod), guests.length),
    },
  ].filter(({ value }) => value !== undefined);

  // Message ids serve as keys for the lines, which works because no label occurs twice. The guests
  // are keyed by user id. The button at the end pushes the dining page instead of replacing this
  // one.
  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <Stack $gap="1rem">
            {restaurant && (
              <VenueLogo name={restaurant.name ?? ''} src={getItemImageUrl(restaurant, 'logo')} />
            )}
            <H1 margin="0">
              <Text message={texts.heading} />
            </H1>
            <PlainList>
              {lines.map(({ label, value }) => (
                <li key={label.id}>
                  <LabelValue marginBottom label={formatMessage(label)} value={value} />
                </li>
              ))}
            </PlainList>
            <Body2>
              <Text message={texts.note} />
            </Body2>
            <Body2>
              <Text message={messages.weLookForwardToServing} />
            </Body2>
            <section>
              <H2>
                <Text message={texts.guests} values={{ count: guests.length }} />
              </H2>
              <PlainList>
                {guests.map(guest => (
                  <Body2 key={guest.userID} component="li">
                    {formatFullName(guest)}
                  </Body2>
                ))}
              </PlainList>
            </section>
            <Button
              type="button"
              kind={BUTTON_KINDS.SECONDARY_CTA}
              onClick={() => dispatch(navigatePush(DINING_AND_DRINKS_PATH))}
            >
              <Text message={messages.reserveMore} />
            </Button>
          </Stack>
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};

/** Tells whether the table is booked or only requested. Without route state it redirects to the dining page. */
export const DiningReservationConfirmation = () => {
  const state = useRouteState('/dining/:restaurantKey/confirm');
  // Confirmation reads the party from the action without a check, so it may be rendered only when
  // the action is there.
  return state?.action ? <Confirmation {...state} /> : <Redirect to={DINING_AND_DRINKS_PATH} />;
};
