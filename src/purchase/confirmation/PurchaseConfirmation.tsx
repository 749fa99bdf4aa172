/*
 * Turns the route state left by a finished purchase into the confirmation screen. A cart goes
 * straight to its own card, while a single booking is first reduced by a pure function to the
 * texts, details and link target that one shared card displays. Nothing is fetched or kept here:
 * what is shown comes from the route state, and without that state the visitor is redirected to
 * the start page. The button on either card dispatches a navigation.
 */
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { fullDate, simpleTime } from '~/core/helpers/dates';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { plainName } from '~/core/helpers/text';
import { Redirect } from '~/frame/routes/Redirect';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { ConfirmationRouteState } from '~/state/types/purchase';
import { PageBody } from '~/widgets/page/PageBody';
import { BookingConfirmationCard } from './BookingConfirmationCard';
import type { BookingDetailsProps } from './BookingDetails';
import { CartConfirmationCard } from './CartConfirmationCard';

interface Confirmation {
  details: BookingDetailsProps;
  /** Where the button leads. */
  next: string;
  /**
   * Left out, the card is titled with the excursion confirmation message, which excursions, spa
   * and dining all rely on.
   */
  title?: Message;
  /**
   * Left out, the button reads as messages.bookMore.
   */
  button?: Message;
  ticketInfo?: Message;
  viewMoreContent?: string;
}

const dateAndTime = (iso: string) => ({ date: fullDate(iso), time: simpleTime(iso) });

/**
 * Each case returns and the cart is excluded by the type, so no default is needed. Destructuring
 * in the parameter keeps type and payload linked, which lets each case see its own payload shape.
 */
function describe({ type, payload }: Exclude<ConfirmationRouteState, { type: 'cart' }>): Confirmation {
  switch (type) {
    case 'shorex': {
      const { excursion, confirmedGuests, totalPrice } = payload;
      return {
        details: {
          title: excursion.nameExcursion,
          date: fullDate(excursion.departure.dateDprt),
          time: formatUiTextTime(excursion.departure),
          guests: confirmedGuests.map(({ name }) => name),
          totalPrice,
        },
        ticketInfo: messages.shorexDigitalTicketPrecruise,
        next: '/shorex',
      };
    }
    // Date and time arrive as separate fields and are joined to one ISO string, for example
    // 2999-05-05 and 09:30:00.000Z to 2999-05-05T09:30:00.000Z.
    case 'spa': {
      const { treatment, prospectiveTreatment, confirmedGuests, totalPrice } = payload;
      return {
        details: {
          title: treatment.name,
          ...dateAndTime(`${prospectiveTreatment.serviceDate}T${prospectiveTreatment.serviceTime}`),
          guests: confirmedGuests.map(plainName),
          totalPrice,
        },
        next: '/spa',
      };
    }
    case 'dining': {
      const { restaurant, prospectiveRestaurant, confirmedGuests, quantity, totalPrice } = payload;
      // The booking names one guest for the whole table, so a quantity of 3 appends +2 to the name
      // and a quantity of 1 appends nothing.
      const others = quantity > 1 ? ` +${quantity - 1}` : '';
      return {
        details: {
          title: restaurant.name,
          ...dateAndTime(prospectiveRestaurant.serviceDate),
          guests: confirmedGuests.map(guest => plainName(guest) + others),
          totalPrice,
        },
        next: '/diningAndDrinks',
      };
    }
    case 'event': {
      const { title, location, startTime, endTime, guestInfo, response } = payload;
      const guests = guestInfo.map(plainName);
      // Times that format to an empty text are dropped before joining, so a single time stands
      // without a dash.
      const time = [startTime, endTime].map(simpleTime).filter(Boolean).join(' - ');
      return {
        title: messages.reservationConfirmed,
        details: { title, location, date: fullDate(startTime), time, guests, seats: response.tableNumbers },
        ticketInfo: messages.eventTicketInfo,
        viewMoreContent: `${formatMessage(messages.guests)}: ${guests.join(', ')}`,
        button: messages.viewWallet,
        next: '/account/wallet',
      };
    }
  }
}

/** What identifies a purchase, so that a second confirmation starts with its details hidden again. */
const confirmationId = ({ type, payload }: Exclude<ConfirmationRouteState, { type: 'cart' }>) =>
  type === 'event' ? payload.response.bookingId : payload.response?.confirmationList?.[0]?.confirmationId;

/** The screen of "/purchase/confirm". */
export function PurchaseConfirmation() {
  const dispatch = useDispatch();
  const state = useRouteState('/purchase/confirm');
  // The hooks above have to run on each render, so this early return comes after them.
  if (!state) return <Redirect to="/" />;

  const actionTo = (label: Message, to: string) => ({
    label: formatMessage(label),
    onClick: () => dispatch(navigatePush(to)),
  });
  // Handling the cart first narrows the state to the types that describe and confirmationId
  // accept.
  if (state.type === 'cart') {
    return (
      <PageBody>
        <CartConfirmationCard
          details={state.payload}
          action={actionTo(messages.goToMyItinerary, '/itinerary')}
        />
      </PageBody>
    );
  }
  const { details, next, title, button, ticketInfo, viewMoreContent } = describe(state);
  return (
    <PageBody>
      <BookingConfirmationCard
        key={confirmationId(state)}
        title={formatMessage(title ?? messages.excursionBookingConfirmed)}
        subtitle={formatMessage(messages.bookingConfirmationSubtitle, {
          excursion: details.title,
          adverb: formatMessage(messages.confirmed),
        })}
        details={details}
        ticketInfo={formatMessage(ticketInfo)}
        viewMoreContent={viewMoreContent}
        action={actionTo(button ?? messages.bookMore, next)}
      />
    </PageBody>
  );
}
