/*
 * Supplies the parts of the excursion booking form that explain or choose something: weight rules,
 * the departure, the terms and a pointer to the booking site. The departure is not held here but
 * in the route, so a choice travels through navigation and comes back as a new excursion prop. The
 * other parts only read their props, messages or the store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { clearFormError } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatPrice } from '~/core/helpers/numbers';
import { openExternalUrl } from '~/core/phone/browser';
import { formatMessage, formatParagraphs } from '~/messages/format';
import { messages } from '~/messages/messages';
import { unlessPlaceholder } from '~/messages/unlessPlaceholder';
import { userIsPreCruise } from '~/state/featureState';
import type { DatedShorex } from '~/state/types/shorex';
import { Select } from '~/widgets/fields/Select';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body2, Body3, Link } from '~/widgets/typography/Typography';
import { TermsField } from '../../TermsField';
import { type BookingValues, departureOptions } from './bookingForm';

/**
 * The two notes are independent: a tour can have a weight limit, a surcharge, both or neither. A
 * tour without pricing impactors shows no surcharge note.
 */
export function WeightNotes({
  excursion: { maxWeightAllowed, pricingImpactors = {} },
}: {
  excursion: DatedShorex;
}) {
  const { priceIsWeightDependent, surchargeWeightLimit, surchargeAmount } = pricingImpactors;
  const surcharge = { weight: surchargeWeightLimit, price: formatPrice(surchargeAmount ?? 0) };
  // Boolean matters here, because React would print a bare 0 as text if the limit were 0.
  return (
    <>
      {Boolean(maxWeightAllowed) && (
        <Body2>{formatMessage(messages.excursionWeightLimit, { max: maxWeightAllowed })}</Body2>
      )}
      {priceIsWeightDependent && <Body2>{formatMessage(messages.excursionWeightSurcharge, surcharge)}</Body2>}
    </>
  );
}

/** Choosing a departure replaces the route, from which the whole form takes its tour, prices and statuses. */
export function DepartureChoice({ excursion }: { excursion: DatedShorex }) {
  const dispatch = useDispatch();
  const options = departureOptions(excursion);
  const { idTourDprt, okToBook } = excursion.departure;
  // With no options the label is formatted for 1 rather than 0; three options give 3.
  const label = formatMessage(messages.departureTime, { number: Math.max(1, options.length) });

  // The form error belongs to the departure being left, so it is cleared before the route changes.
  // Replacing the route keeps Back from stepping through each departure tried.
  const choose = (id: number | string) => {
    dispatch(clearFormError(FORM_NAMES.BOOK_NOW));
    dispatch(navigateReplace({ pathname: `/shorex/${id}/book`, state: { ignoreScrollToTop: true } }));
  };
  // If the departure in the route cannot be booked, the form moves on opening to the first option
  // that is not disabled. If none is free, it stays where it is.
  useOnOpen(() => {
    const firstFree = options.find(({ disabled }) => !disabled);
    if (!okToBook && firstFree) choose(firstFree.value);
  });

  // A select appears only for two or more options. A single departure is plain text, and a tour
  // with none reads as at your leisure.
  return options.length > 1 ? (
    <Select
      id="departure"
      label={label}
      displayMargin={false}
      value={idTourDprt}
      onChange={({ target }) => choose(target.value)}
      options={options.map(({ label: title, ...option }) => ({ title, ...option }))}
    />
  ) : (
    <LabelValue label={label} value={options[0]?.label ?? formatMessage(messages.atYourLeisure)} />
  );
}

/**
 * Each paragraph is its own React key, so no two paragraphs of the terms may be identical.
 */
export const ExcursionTermsField = () => (
  <div>
    <TermsField<BookingValues>
      form={FORM_NAMES.BOOK_NOW}
      name="termsAndConditions"
      label={termsAndConditionsLink => (
        <Text message={messages.agreeToTermsAndConditions} values={{ termsAndConditionsLink }} />
      )}
    >
      {formatParagraphs(messages.shorexTermsAndCondtions, { lineBreak: '\n' }).map(paragraph => (
        <Body2 key={paragraph}>{paragraph}</Body2>
      ))}
    </TermsField>
  </div>
);

/** Points to the booking site, where tours of several days are paid together. One fleet has no such page. */
export function PreCruiseMultiPurchaseNote() {
  const address = formatMessage(unlessPlaceholder(messages.preCruisePurchaseMultipleURL));
  // The selector must stay the first operand. Behind the address test it would be skipped whenever
  // the address is empty, and React needs the same hooks on every render.
  if (!useSelector(userIsPreCruise) || !address) return null;
  const link = (
    <Link
      component={AccessibleLink}
      href={address}
      callback={() => openExternalUrl(address)}
      fontSize="inherit"
      textDecoration="underline"
    >
      {formatMessage(messages.preCruisePurchaseMultipleLink)}
    </Link>
  );
  return (
    <Body3 align="center">
      <Text message={messages.preCruisePurchaseMultiple} values={{ link }} />
    </Body3>
  );
}
