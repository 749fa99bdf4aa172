/*
 * Looks up the event that the route names and shows either its reservation form or, while it is
 * not found, a part that loads the day's data. Once the load brings the event into the store, the
 * selector finds it and the form takes over. The form values live in the store under one form
 * name, so the guest buttons, the accessible seats and the submit button outside the form all work
 * on the same values. Submitting turns these values, the event and the party into the payload of
 * reserveXDiningEvent.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { reserveXDiningEvent } from '~/core/actions/events';
import { changeFormField } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import { ACTION_TYPES } from '~/core/actions/types';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatTime } from '~/core/helpers/dates';
import { formatFullName } from '~/core/helpers/text';
import { DAY_IMAGES } from '~/data/screenImages';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';
import { userCurrentParty, userFeatureState } from '~/state/featureState';
import type { ProgrammeEvent } from '~/state/types/events';
import type { RootState } from '~/state/types/root';
import { ticketedEventById } from '~/state/voyage/shipEvents';
import { isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SelectableButtonList } from '~/widgets/button/SelectableButtonList';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { HorizontalCard } from '~/widgets/cards/HorizontalCard';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { Body1, H3 } from '~/widgets/typography/Typography';
import { ListColumn } from '../itinerary/ListColumn';
import { useVoyageDayLoad } from '../itinerary/useVoyageDayLoad';
import { AccessibleSeats } from './AccessibleSeats';
import { type ReservationValues, toggleGuest, toReservation } from './reservationForm';

/**
 * AccessibleSeats uses the same constant directly, so a change of the form name has to reach both
 * places.
 */
const FORM = FORM_NAMES.RESERVE_EVENT;

/**
 * From tablet width on, the grow factor of 1 stands against the 1000 of ButtonBar. Where the two
 * share the spare room, the bar takes 1000 of 1001 parts and the column stays close to the size of
 * its content.
 */
const Column = styled(ListColumn)({
  flexGrow: 1,
  padding: '1rem',
  '& > form > * + *': { marginTop: '1rem' },
});

/** The button stays at the lower edge of a phone, and follows the form from tablet width on. */
const ButtonBar = styled('div')({
  position: 'sticky',
  bottom: 0,
  // The logo of the footer reaches above its bar.
  padding: '0.75rem 1rem 2rem',
  background: theme.white,
  textAlign: 'center',
  [`@media ${theme.devices.tablet}`]: { position: 'static', flexGrow: 1000 },
});

/** On the smallest phones the card's picture is too low for a third line. */
const Times = styled('span')({ whiteSpace: 'nowrap' });

const ReservationForm = ({ event }: { event: ProgrammeEvent }) => {
  const dispatch = useDispatch();
  const party = useSelector(userCurrentParty);
  // The default keeps `includes` and toggleGuest working while the form holds no activeGuests yet.
  const { activeGuests = [] } = useFormValues<ReservationValues>(FORM);
  // With `enableReinitialize`, an object built anew on each render could reset what the guest has
  // chosen, so it keeps its identity until the party changes. A new party then gives new starting
  // values: every member selected, the box unticked and one accessible seat for when it is ticked.
  const initialValues = useMemo(
    () => ({ accessibleSeats: 1, activeGuests: party.map(({ userID }) => userID), isAccessible: false }),
    [party],
  );
  // Tested as well as shown: when there is no text for the end, the dash is left out too.
  const endTime = formatTime(event.endTime);
  return (
    <Form<ReservationValues>
      form={FORM}
      initialValues={initialValues}
      enableReinitialize
      isSubmittingAction={reserveXDiningEvent}
      onSubmit={values => dispatch(reserveXDiningEvent(toReservation(values, event, party)))}
    >
      <HorizontalCard
        image={{ src: DAY_IMAGES.event }}
        title={event.title}
        content={event.location}
        overlayContent={
          <Times>
            {formatTime(event.startTime)}
            <br />
            {endTime && ` - ${endTime}`}
          </Times>
        }
        action={{
          label: formatMessage(messages.change),
          // Replaces the history entry instead of adding one, so that going back from the list
          // does not lead to this form again.
          onClick: () => dispatch(navigateReplace('/events')),
        }}
      />
      <H3 component="h2" margin="1.5rem 0 0">
        {formatMessage(messages.selectGuests)}
      </H3>
      <SelectableButtonList
        data={party}
        buttonProps={{ buttonWidth: '150px' }}
        isSelected={({ item }) => activeGuests.includes(item.userID)}
        onSelection={(_event, { item }) =>
          dispatch(changeFormField(FORM, 'activeGuests', toggleGuest(activeGuests, item.userID)))
        }
        renderItem={({ item: { firstName, lastName } }) => formatFullName({ firstName, lastName })}
      />
      <AccessibleSeats event={event} />
    </Form>
  );
};

/**
 * Covers both a load that is still running and an event that does not exist. The "not found" text
 * appears when no refresh of the events is waiting.
 */
const UnknownEvent = () => {
  const dispatch = useDispatch();
  const isLoading = useSelector(isWaitingFor(ACTION_TYPES.EVENTS_REFRESH));
  const load = useVoyageDayLoad();
  // A layout effect runs before the browser paints, so a waiting state that the load sets at once
  // shows the overlay without a flash of "not found".
  useLayoutEffect(load, [load]);
  if (isLoading) return <LoadingOverlay display />;
  return (
    <>
      <Body1 align="center" margin="0 0 1.5rem">
        {formatMessage(messages.eventNotFound)}
      </Body1>
      <Button
        type="button"
        kind={BUTTON_KINDS.SECONDARY_CTA}
        onClick={() => dispatch(navigateReplace('/events'))}
      >
        {formatMessage(messages.backToEvents)}
      </Button>
    </>
  );
};

/** Reserves seats at a ticketed dinner for some or all of the party. */
export const EventReservationScreen = () => {
  usePageTitle(messages.eventReservation);
  const eventID = useScreenRoute().params?.eventID;
  // Without a principal the result is falsy, and the screen treats the event as not found.
  const event = useSelector(
    (state: RootState) => userInfoPrincipal(state) && ticketedEventById(state, eventID),
  );
  const isSignedIn = useSelector(userIsAuthenticated);
  const featureState = useSelector(userFeatureState);

  // The early returns stand below all hooks to keep their order stable. The sign-in is checked
  // first, so a guest without a session gets the redirect whatever the feature state says.
  if (!isSignedIn) return <RedirectModal />;
  if (featureState === 'ON_SHIP_NO_MATCH') return <AddBookingModal />;
  return (
    <PageBody>
      <Column>
        <PageHeading title={formatMessage(messages.eventReservation)} />
        {event ? <ReservationForm event={event} /> : <UnknownEvent />}
      </Column>
      {event && (
        <ButtonBar>
          <SubmitButton form={FORM}>{formatMessage(messages.reserve)}</SubmitButton>
        </ButtonBar>
      )}
    </PageBody>
  );
};
