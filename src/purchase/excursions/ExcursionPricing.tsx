/*
 * Turns the result of getExcursionPricing into what a guest reads: a line for a price and the
 * price row around those lines. The hook joins the excursion with the signed-in guest from the
 * store, whose discount can change the amounts. ExcursionPricing then drops the row altogether or
 * gives its entries to PriceLine, which asks isReduced whether an original price goes in front.
 */
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { currentUser } from '~/state/account/guest';
import { portIsTaxed } from '~/state/purchase/shorexTours';
import type { DatedShorex } from '~/state/types/shorex';
import { styled } from '~/theme/styled';
import { Price } from '~/widgets/info/Price';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { type ExcursionPrice, getExcursionPricing } from '../excursionPricing';

const Entries = styled('span')({ display: 'inline-grid', verticalAlign: 'baseline' });

export const useExcursionPricing = (excursion: DatedShorex) =>
  getExcursionPricing({ excursion, user: useSelector(currentUser) });

/** A departure may lack a price, and such an entry is left out. */
export const isShowable = ({ isComplimentary, finalPrice }: ExcursionPrice) =>
  isComplimentary || Number.isFinite(finalPrice);

/**
 * The finite check is needed because NaN differs from itself, so a missing price would pass as
 * reduced. A donation alone is no reduction, since it raises both amounts: 100 with a donation of
 * 5 gives 105 and 105, but with a 10% discount as well it gives 95 and 105.
 */
export const isReduced = ({ isComplimentary, finalPrice, originalPrice }: ExcursionPrice) =>
  !isComplimentary && Number.isFinite(originalPrice) && finalPrice !== originalPrice;

export const StrikethroughPrice = ({ price }: { price: number }) => (
  <s>
    <Price price={price} />
  </s>
);

/** One price with whom it is for, after the original price where that differs: "$90.00 / Adult". */
export function PriceLine({ entry }: { entry: ExcursionPrice }) {
  const label = formatMessage(messages[entry.uiType]);
  // A complimentary entry ends here with its label, so no "$0.00" is printed.
  if (entry.isComplimentary) return label;
  return (
    <>
      {isReduced(entry) && (
        <>
          <ScreenReaderOnly component="span">{formatMessage(messages.original)} </ScreenReaderOnly>
          <StrikethroughPrice price={entry.originalPrice} />{' '}
        </>
      )}
      <Price price={entry.finalPrice} /> / {label}
    </>
  );
}

/** The price row of the booking form and the tile. A price that is 0 or missing hides the whole row. */
export function ExcursionPricing({ excursion }: { excursion: DatedShorex }) {
  const { isPartyPrice, pricingInfoArray } = useExcursionPricing(excursion);
  const isTaxed = useSelector(portIsTaxed);
  // NaN is falsy like 0, so this one test covers both a missing and a free price.
  if (!pricingInfoArray.every(({ finalPrice, originalPrice }) => finalPrice && originalPrice)) return null;
  const entries = pricingInfoArray.map(entry => (
    <span key={entry.uiType}>
      <PriceLine entry={entry} />
      {isTaxed && ` (${formatMessage(messages.taxIncluded)})`}
    </span>
  ));
  return (
    <div>
      <LabelValue label={formatMessage(messages.price)} value={<Entries>{entries}</Entries>} />
      {isPartyPrice && (
        <Body3>
          <Text message={messages.partyPricing} />
        </Body3>
      )}
    </div>
  );
}
