/*
 * Lets the guest choose whose places on a booked excursion to cancel and shows the refund as the
 * check marks change. The screen first fixes the bookings concerned, then waits for the excursion
 * and the party, and only then mounts the form. Refund, validation and submitted data all come
 * from the same selection. Submitting dispatches one action with the guests, their item ids and
 * the total.
 */
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';
import { startShorexBookingCancellation } from '~/core/actions/shorex';
import { FORM_NAMES } from '~/core/constants/forms';
import { mediumDate } from '~/core/helpers/dates';
import { formatPrice, sumOf } from '~/core/helpers/numbers';
import { formatFullName } from '~/core/helpers/text';
import { useRouteState } from '~/frame/routes/useRouteState';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { PartyMember } from '~/state/types/party';
import type { ShorexItem } from '~/state/types/schedule';
import type { DatedShorex } from '~/state/types/shorex';
import { isForPerson } from '~/state/voyage/bookedGuests';
import { userShorex } from '~/state/voyage/schedule';
import { CancellationCard } from '~/widgets/confirmation/CancellationCard';
import { ConfirmationLayout } from '~/widgets/confirmation/ConfirmationLayout';
import { ConfirmDeclineActions } from '~/widgets/confirmation/ConfirmDeclineActions';
import { LabeledSection } from '~/widgets/confirmation/LabeledSection';
import { RefundDetails } from '~/widgets/confirmation/RefundDetails';
import { PartyWeightsField } from '~/widgets/fields/PartyWeightsField';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { getGuestShorexPrice } from '../../excursionPricing';
import { GoBack } from '../../GoBack';
import { MissingDataPage } from '../../MissingDataPage';
import { useExcursionPricing } from '../ExcursionPricing';
import { useExcursion } from '../useExcursion';
import { useParty } from '../useParty';

/**
 * The form, the reader of its values and the buttons outside it are tied together only by this
 * name, so all three must use the same one.
 */
const FORM = FORM_NAMES.CANCEL_BOOKINGS_GUEST_LIST;
const { Content, Header, Info, Details, Action } = ConfirmationLayout;

type Bookings = readonly ShorexItem<DateTime>[];

interface CancellationValues {
  /**
   * Entries follow the order of the booked party, not of the full party. An entry may be
   * undefined, which counts as not selected.
   */
  selectedToCancel: readonly ({ checked?: boolean } | undefined)[];
}

/** Each entry of `guestItemId` is a user id, a colon and the id of that guest's item. */
const itemIdOf = (bookings: Bookings, isForGuest: (entry: string) => boolean) =>
  bookings
    .flatMap(({ guestItemId = [] }) => guestItemId)
    .find(isForGuest)
    ?.split(':')[1] ?? null;

interface CancellationFormProps {
  excursion: DatedShorex;
  party: readonly PartyMember[];
  bookings: Bookings;
}

/**
 * Mount this only once the party is loaded. The booked guests are taken from the first render and
 * kept, so an empty party at that moment would leave the list empty for good.
 */
function CancellationForm({ excursion, party, bookings }: CancellationFormProps) {
  const dispatch = useDispatch();
  const { nameExcursion, departure } = excursion;
  const pricing = useExcursionPricing(excursion);
  // The selector yields a function that tells whether a member is among a list of booked users. It
  // serves twice: for the guest list, and on submit with a single item entry at a time.
  const isBooked = useSelector(isForPerson);
  // The list stays as it was opened, so that no check mark moves to another guest when the party is read again.
  const [bookedParty] = useState(
    party.filter(member => bookings.some(({ bookedUsers }) => isBooked(member, bookedUsers))),
  );
  // Everyone booked starts out checked, so confirming at once cancels all of them. Being held in
  // state, the object stays the same between renders, which matters beside enableReinitialize.
  const [initialValues] = useState({ selectedToCancel: bookedParty.map(() => ({ checked: true })) });

  // Missing form values yield no guests, and so a refund of 0. Filtering comes before mapping
  // because the index must still point into the booked party.
  const chosen = ({ selectedToCancel }: Partial<CancellationValues>) =>
    bookedParty
      .filter((_, index) => selectedToCancel?.[index]?.checked)
      .map(member => ({
        userID: member.userID,
        name: formatFullName(member),
        refund: getGuestShorexPrice(member, pricing),
      }));
  // The values are read on each render, so the refund follows the check marks. With guests at 100
  // and 40, unchecking the second changes the total from 140 to 100.
  const cancelledGuests = chosen(useFormValues<CancellationValues>(FORM));
  const totalRefund = sumOf(cancelledGuests, ({ refund }) => refund);

  // The item ids run parallel to the cancelled guests. An entry '12:345' gives '345' to the guest
  // it matches, and a guest without an entry gets null, so the positions still agree.
  const submit = () =>
    void dispatch(
      startShorexBookingCancellation({
        excursion: { departureID: departure.idTourDprt, nameExcursion },
        cancelledGuests,
        guestItemIds: cancelledGuests.map(guest => itemIdOf(bookings, entry => isBooked(guest, [entry]))),
        totalRefund,
      }),
    );

  // Validation calls the same function as the refund, so the form is refused exactly when its
  // values select nobody.
  return (
    <ConfirmationLayout backgroundColor="white">
      <Content>
        <Header>
          <CancellationCard label={formatMessage(messages.shorexCancellationFor)} title={nameExcursion} />
        </Header>
        <Info>
          <RefundDetails
            dateLabel={formatMessage(messages.date)}
            date={mediumDate(departure.dateDprt)}
            refundLabel={formatMessage(messages.refundAmount)}
            refund={formatPrice(totalRefund)}
          />
        </Info>
        <Details>
          <LabeledSection label={formatMessage(messages.selectedGuests)}>
            <Form<CancellationValues>
              form={FORM}
              initialValues={initialValues}
              enableReinitialize
              isSubmittingAction={startShorexBookingCancellation}
              validate={values =>
                chosen(values).length > 0
                  ? {}
                  : { selectedToCancel: { _error: messages.selectAtLeastOneGuestCancel } }
              }
              onSubmit={submit}
            >
              <PartyWeightsField
                name="selectedToCancel"
                partyCheckboxValues={bookedParty.map(member => ({ label: formatFullName(member) }))}
              />
            </Form>
          </LabeledSection>
        </Details>
      </Content>
      <Action>
        <ConfirmDeclineActions
          formName={FORM}
          confirmLabel={formatMessage(messages.confirmCancellation)}
          declineLabel={formatMessage(messages.noCancel)}
          onDecline={() => dispatch(navigateBack())}
        />
      </Action>
    </ConfirmationLayout>
  );
}

/**
 * The excursion is checked before the party, and each missing page gets the remaining fields of
 * its own lookup. The title is set before these returns because it is a hook; until the excursion
 * is there, it has no name to show.
 */
function Cancellation({ bookings }: { bookings: Bookings }) {
  const { excursion, ...lookup } = useExcursion();
  const { party, ...partyLoad } = useParty();
  usePageTitle(messages.confirmCancellation, excursion?.nameExcursion);
  if (!excursion) return <MissingDataPage {...lookup} />;
  if (party.length === 0) return <MissingDataPage {...partyLoad} />;
  return <CancellationForm excursion={excursion} party={party} bookings={bookings} />;
}

/** Cancels an excursion that was bought before sailing, for some or all of the guests who are booked on it. */
export function ShorexCancellationScreen() {
  // The route parameter is text, so the numeric departure id is turned into text to compare.
  const departureID = useScreenRoute().params?.departureID;
  const isWanted = useRouteState('/shorex/:departureID/cancel')?.validCancel;
  // Bookings without guest item ids are left out, because the cancellation takes its ids from
  // them.
  const held = useSelector(userShorex).filter(
    ({ idTourDprt, guestItemId }) => guestItemId && String(idTourDprt) === departureID,
  );
  // This is decided once, because the refund itself takes the booking out of the schedule.
  const [bookings] = useState(isWanted ? held : []);
  // Without validCancel in the route state the list is empty even if the excursion is booked, so
  // opening the address directly leads back.
  return bookings.length > 0 ? <Cancellation bookings={bookings} /> : <GoBack fallback="/shorex" />;
}
