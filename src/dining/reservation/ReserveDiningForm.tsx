/*
 * Renders a form whose guest ticks live in the form state, while the day and time come from the
 * sitting choice. Ticks and party members are matched by position, so a layout effect brings the
 * list of ticks to the length of the party. The ticked members give the total price and go into
 * the reservation, which is dispatched only once a slot is chosen.
 */
import { useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { changeFormField } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { getItemImageUrl } from '~/core/helpers/contentUrls';
import { formatFullName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { cruiseSelectedRestaurantAvailability } from '~/state/dining/diningAvailability';
import { slotKey, specificRestaurantAvailabilityForUserParty } from '~/state/dining/diningForm';
import { getSeatCount } from '~/state/dining/diningSlots';
import type { RootState } from '~/state/types/root';
import { styled } from '~/theme/styled';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { ItineraryDropdown } from '~/widgets/fields/ItineraryDropdown';
import { PartyWeightsField } from '~/widgets/fields/PartyWeightsField';
import { Select } from '~/widgets/fields/Select';
import { Form } from '~/widgets/forms/Form';
import { FormError } from '~/widgets/forms/FormError';
import { useFormError, useFormValues } from '~/widgets/forms/formState';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Stack } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body3, H1, H3 } from '~/widgets/typography/Typography';
import { findMeal, formatShortPrice } from '../meals';
import { formatSittingTime, NoTimesNotice, type ReservationFormProps } from './formParts';
import { shortTotal } from './prices';
import { submitReservation } from './submitReservation';
import { type SittingChoice, useSittingChoice } from './useSittingChoice';

/**
 * The error, the values and the effect's dispatch must use the same name as the `Form` element, or
 * they would read and write the state of another form.
 */
const FORM = FORM_NAMES.RESERVE_DINING;

/**
 * Position is the only link between a tick and a person: `guests[1]` belongs to `party[1]`.
 */
interface Values {
  /** One entry for each member of the party, in its order. */
  guests: readonly { checked?: boolean }[];
}

const Logo = styled('img')({ display: 'block', height: '15vh', maxWidth: '100%', margin: '0 auto' });

/**
 * The message sits under `_error` because it concerns the list as a whole and not the checkbox of
 * one guest.
 */
const validateReserveDiningGuests = ({ guests }: Partial<Values>) =>
  getSeatCount(guests) === 0 ? { guests: { _error: messages.selectAtLeastOneGuest } } : {};

/**
 * While no day is chosen it falls back to the first one, so the times of `days[0]` are on show
 * from the start. With no days at all, `day` stays undefined, `times` is empty and the notice
 * takes the place of the time select. Picking a day calls `choose` with the day alone, and picking
 * a time passes the day and the slot.
 */
const DayAndTimeFields = ({ days, day = days[0], slot, choose }: SittingChoice) => {
  // Serves as the label of the time select and also as its disabled placeholder, which is among
  // the options only until a slot is chosen.
  const timeLabel = formatMessage(messages.selectAvailableTime);
  // A select hands back a string, so each option carries its slot's key and the change handler
  // finds the slot again by comparing keys.
  const times = day?.timeSlots.map(one => ({ value: slotKey(one), title: formatSittingTime(one) })) ?? [];
  return (
    <Stack $gap="1rem">
      <ItineraryDropdown
        id="date"
        label={formatMessage(messages.date)}
        showLabel={false}
        noMargin
        itinerary={days}
        selectedIndex={day ? days.indexOf(day) : 0}
        onChange={index => days[index] && choose(days[index])}
        arrivalLabel={formatMessage(messages.arrive)}
        allAboardLabel={formatMessage(messages.allAboard)}
        departureLabel={formatMessage(messages.departure)}
      />
      {day && times.length > 0 ? (
        <Select
          id="time"
          label={timeLabel}
          showLabel={false}
          displayMargin={false}
          options={slot ? times : [{ value: '', title: timeLabel, disabled: true }, ...times]}
          value={slot ? slotKey(slot) : ''}
          onChange={({ target }) =>
            choose(
              day,
              day.timeSlots.find(one => slotKey(one) === target.value),
            )
          }
        />
      ) : (
        <NoTimesNotice />
      )}
    </Stack>
  );
};

/** The classic form: two selects and a checkbox for each guest. */
export const ReserveDiningForm = ({ route, restaurant, party, isReadingPrices }: ReservationFormProps) => {
  const dispatch = useThunkDispatch();
  const error = useFormError(FORM);
  // Until the form has values the ticks count as an empty list, which is incomplete for a party of
  // one or more.
  const { guests: ticks = [] } = useFormValues<Values>(FORM);
  const availability = useSelector((state: RootState) => cruiseSelectedRestaurantAvailability(state, route));
  const days = useSelector((state: RootState) => specificRestaurantAvailabilityForUserParty(state, route));
  const hasEveryTick = ticks.length === party.length;
  // An empty party and an empty list of ticks have the same length, so the party's length has to
  // be checked as well.
  const sitting = useSittingChoice(days, party.length > 0 && hasEveryTick);
  // Held in state so that the form gets the same object on each render. Members who arrive later
  // get their ticks from the effect below, not from new initial values.
  const [initialValues] = useState<Values>({ guests: party.map(() => ({ checked: true })) });

  // The party may arrive after the form has opened.
  useLayoutEffect(() => {
    // The effect depends on `ticks` and its dispatch changes them, so without this check it would
    // set itself off again and again.
    if (hasEveryTick) return;
    // Existing ticks keep their places and only the gaps are filled: one unticked entry and a
    // party of three become unticked, ticked, ticked. If the party has shrunk, the surplus entries
    // are dropped.
    const guests = party.map((_member, index) => ticks[index] ?? { checked: true });
    dispatch(changeFormField(FORM, 'guests', guests));
  }, [dispatch, hasEveryTick, party, ticks]);

  const { slot } = sitting;
  const { restaurantKey, name } = restaurant;
  // A member without an entry is not counted, so the number of guests may be low in the render
  // before the effect has filled the gaps.
  const guests = party.filter((_member, index) => ticks[index]?.checked);
  const meal = findMeal(restaurant, slot?.mealPeriod);
  const logo = getItemImageUrl(restaurant, 'logo');
  // Remembers the address that failed instead of a plain flag, so a different logo still gets its
  // own try. After a failure the restaurant's name stands in the heading.
  const [failedLogo, setFailedLogo] = useState<string>();

  // Two checks guard a submit: `validate` rejects a list without ticks, and `onSubmit` dispatches
  // nothing without a slot. The button is disabled in both cases and also while prices are being
  // read. The form's own error element is switched off, and `FormError` stands above the fields
  // instead. When no meal is found, the total shows the short price of 0.
  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <Form<Values>
            form={FORM}
            initialValues={initialValues}
            isSubmittingAction={WAITING_KEYS.DINING_RESERVATION}
            showErrorElement={false}
            validate={validateReserveDiningGuests}
            onSubmit={() =>
              slot &&
              dispatch(
                submitReservation({
                  restaurantKey,
                  restaurantCode: availability?.restaurantCode,
                  slot,
                  guests,
                }),
              )
            }
          >
            <Stack $gap="1rem">
              <H1 align="center" margin="0">
                {logo && logo !== failedLogo ? (
                  <Logo alt={name} src={logo} onError={() => setFailedLogo(logo)} />
                ) : (
                  name
                )}
              </H1>
              <Body3>
                <Text message={messages.contentWillChange} />
              </Body3>
              <FormError error={error} formName={FORM} />
              <DayAndTimeFields {...sitting} />
              <div>
                <H3 component="h2">
                  <Text message={messages.selectGuests} />
                </H3>
                <PartyWeightsField
                  name="guests"
                  partyCheckboxValues={party.map(member => ({ label: formatFullName(member) }))}
                />
              </div>
              <LabelValue
                bold
                aria-live="polite"
                aria-atomic
                label={formatMessage(messages.totalPrice)}
                value={meal ? shortTotal(meal, guests.length) : formatShortPrice(0)}
              />
              <SubmitButton disabled={!slot || guests.length === 0 || isReadingPrices}>
                <Text message={messages.confirmReservation} />
              </SubmitButton>
            </Stack>
          </Form>
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
