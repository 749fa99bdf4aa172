/*
 * Draws one direction's part of the flight form: a checkbox for having no flight, a list for
 * copying another guest's flight, and the fields of the flight itself. The checkbox's value in the
 * form state decides whether the rest is hidden. Copying writes into the same fields that the user
 * can edit, so a copied flight can still be changed before it is saved. Field names start with the
 * direction, which keeps the two sections apart in one form.
 */
import { useDispatch, useSelector } from 'react-redux';
import { changeFormFields, untouchFormFields } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatFullName } from '~/core/helpers/text';
import { cleanCode } from '~/core/helpers/typedText';
import { AIRLINE_OPTIONS } from '~/data/airlines';
import { AIRPORT_OPTIONS } from '~/data/airports';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { olciCheckinGuests } from '~/state/checkin/checkin';
import { NO_ITEMS } from '~/state/empty';
import type { RootState } from '~/state/types/root';
import { styled } from '~/theme/styled';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { DateField } from '~/widgets/fields/DateField';
import { SelectField } from '~/widgets/fields/SelectField';
import { TextField } from '~/widgets/fields/TextField';
import { TimeField } from '~/widgets/fields/TimeField';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { Divider } from '~/widgets/layout/Divider';
import { Text } from '~/widgets/Text';
import { Body2, H3 } from '~/widgets/typography/Typography';
import { LAST_INPUT_DAY } from '../days';
import { fieldPropsFor } from '../fieldProps';
import { useRouteGuest } from '../shell/useRouteGuest';
import { type FlightDirection, findFlight } from './directions';
import { type FlightValues, NOBODY, type SegmentValues, toFlightFormValues } from './values';

const FORM = FORM_NAMES.OLCI_FLIGHT_DETAILS;
const { requiredField, optionalField } = fieldPropsFor<FlightValues>();

/**
 * `noFlight` is the name of the checkbox field in `FlightValues`. It must match the form's values
 * exactly, because the same key is used to read the state.
 */
const SECTIONS = {
  before: {
    heading: messages.beforeTheCruise,
    intro: messages.enterFlightInformationPreCruise,
    noFlight: 'noBeforeCruise',
    noFlightLabel: messages.notTakingFlightPreCruise,
  },
  after: {
    heading: messages.afterTheCruise,
    intro: messages.enterFlightInformationPostCruise,
    noFlight: 'noAfterCruise',
    noFlightLabel: messages.notTakingFlightPostCruise,
  },
} as const;

const Section = styled('section')({ paddingBottom: '1rem' });

/**
 * Taken from the converter's own result, so a field added there is also untouched when the
 * checkbox changes.
 */
const SEGMENT_FIELDS = Object.keys(toFlightFormValues());

const FlightSegmentFields = ({ direction, isHidden }: { direction: FlightDirection; isHidden: boolean }) => {
  // For the direction 'before', 'carrierCode' becomes 'before.carrierCode', which redux-form
  // stores as a nested value.
  const field = (name: keyof SegmentValues, label: Message) =>
    ({ ...requiredField(`${direction}.${name}`, label), textTransform: 'none' }) as const;
  // The hidden fields stay mounted, so they get empty lists rather than every airline and airport.
  const airlines = isHidden ? NO_ITEMS : AIRLINE_OPTIONS;
  const airports = isHidden ? NO_ITEMS : AIRPORT_OPTIONS;
  return (
    <>
      <SelectField {...field('carrierCode', messages.carrierCode)} options={airlines} />
      <TextField {...field('flightNumber', messages.flightNumber)} inputMode="numeric" clean={cleanCode} />
      <SelectField {...field('departCityCode', messages.departureAirport)} options={airports} />
      <DateField {...field('departureDate', messages.departureDate)} max={LAST_INPUT_DAY} />
      <TimeField {...field('departureTime', messages.flightDepartureTime)} />
      <SelectField {...field('arriveCityCode', messages.arrivalAirport)} options={airports} />
      <DateField {...field('arrivalDate', messages.arrivalDate)} max={LAST_INPUT_DAY} />
      <TimeField {...field('arrivalTime', messages.flightArrivalTime)} />
    </>
  );
};

const CopyFlightSelect = ({ direction }: { direction: FlightDirection }) => {
  const dispatch = useThunkDispatch();
  const { guestIndex } = useRouteGuest();
  const guests = useSelector(olciCheckinGuests);
  const flightOf = (index: number) => findFlight(guests[index]?.guestFlightDetails, direction);
  // The index is taken before the filter, so it still points into the full guest list. If the
  // guest at index 1 is open and the other two have flights, the options are 0 and 2, not 0 and 1.
  // Guests without a flight in this direction are left out.
  const others = guests
    .map(({ firstName, lastName }, value) => ({ value, label: formatFullName({ firstName, lastName }) }))
    .filter(({ value }) => value !== guestIndex && flightOf(value));

  // Choosing nobody brings the guest's own stored flight back.
  const copyFrom = (index: number) => {
    // If the guest has no stored flight either, the conversion gives empty texts, and these clear
    // whatever was copied before.
    const values = toFlightFormValues(flightOf(index === NOBODY ? guestIndex : index)?.flightSegmentDetail);
    // All fields change in one action, and the prefix leaves the other direction's section as it
    // is.
    const fields = Object.entries(values).map(([name, value]) => [`${direction}.${name}`, value]);
    dispatch(changeFormFields({ form: FORM, fields: Object.fromEntries(fields) }));
  };

  // The form holds the choice as text while the options hold numbers, so `format` compares them as
  // strings and `onChange` turns the choice back into a number.
  return (
    <SelectField
      {...optionalField(`${direction}CopyFlightDetails`, messages.copyFlightDetails)}
      textTransform="none"
      options={[{ value: NOBODY, label: formatMessage(messages.selectAGuest) }, ...others]}
      // A reload may take the chosen guest's flight away.
      format={index => (others.some(({ value }) => String(value) === index) ? String(index) : String(NOBODY))}
      disabled={others.length === 0}
      onChange={(_event, value) => copyFrom(Number(value))}
    />
  );
};

/** The fields stay mounted while they are hidden: redux-form brings reloaded values only to mounted fields. */
export const FlightSection = ({ direction }: { direction: FlightDirection }) => {
  const dispatch = useDispatch();
  const { heading, intro, noFlight, noFlightLabel } = SECTIONS[direction];
  // A checked box means no flight. Comparing with `false` also hides the fields while the form has
  // no values yet, so they do not flash open before it is initialised.
  const isHidden = useSelector((state: RootState) => state.form[FORM]?.values?.[noFlight] !== false);
  return (
    <Section aria-label={formatMessage(heading)}>
      <Divider />
      <H3 component="h2" margin="1.25rem 0 0.5rem">
        <Text message={heading} />
      </H3>
      <Body2>
        <Text message={intro} />
      </Body2>
      <CheckboxField<FlightValues>
        name={noFlight}
        label={formatMessage(noFlightLabel)}
        // An earlier tap on "Next" has touched the hidden fields too. They must not all open with an error.
        onChange={() =>
          dispatch(untouchFormFields(FORM, ...SEGMENT_FIELDS.map(name => `${direction}.${name}`)))
        }
      />
      <div hidden={isHidden}>
        <CopyFlightSelect direction={direction} />
        <FlightSegmentFields direction={direction} isHidden={isHidden} />
      </div>
    </Section>
  );
};
