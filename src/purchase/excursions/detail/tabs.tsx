/*
 * Supplies the contents of the two tabs on the excursion details: the facts with the description,
 * and the cancellation policy. The first tab works from the excursion and its pricing and leaves
 * out facts that have no value. The second needs no excursion, as its text depends on the booking
 * window and on which policy messages the fleet has filled in.
 */
import { useSelector } from 'react-redux';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { formatMessage, formatParagraphs } from '~/messages/format';
import { messages } from '~/messages/messages';
import { unlessPlaceholder } from '~/messages/unlessPlaceholder';
import { userIsInPreBookingWindow } from '~/state/purchase/purchaseWindows';
import type { DatedShorex } from '~/state/types/shorex';
import { styled } from '~/theme/styled';
import { Icons } from '~/widgets/icons/Icons';
import { DetailsDescriptionGrid } from '~/widgets/info/DetailGridItem';
import { SellingPoints } from '~/widgets/info/SellingPoints';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2 } from '~/widgets/typography/Typography';
import { DetailFact } from '../../DetailFact';
import { durationText } from '../departures';
import { isShowable, PriceLine, useExcursionPricing } from '../ExcursionPricing';

const MOST_REASONS = 3;

const Description = styled(Body2)({ '& p': { margin: 0 } });

export function ShorexOverviewTab({ excursion }: { excursion: DatedShorex }) {
  const { departure, description, excursionDepartures, sellingPoints } = excursion;
  // The filter runs before the entries are taken by position. If the first of three entries is not
  // showable, the second becomes `price` and the third `childPrice`.
  const [price, childPrice] = useExcursionPricing(excursion).pricingInfoArray.filter(isShowable);
  const duration = durationText(departure.nbrDuration);
  // The first time is the main text and the rest follow as one string: three departures A, B and C
  // give "A" and " / B / C". A single departure leaves that string empty.
  const [firstTime, ...otherTimes] = excursionDepartures.map(formatUiTextTime);
  // The headline counts this shortened list, so five selling points are announced as 3 and two as
  // 2.
  const reasons = sellingPoints.slice(0, MOST_REASONS);

  return (
    <DetailsDescriptionGrid>
      <DetailsDescriptionGrid.Details>
        {price && (
          <DetailFact
            icon={<Icons.Price />}
            title={messages.price}
            more={childPrice && !childPrice.isComplimentary && <PriceLine entry={childPrice} />}
          >
            <PriceLine entry={price} />
          </DetailFact>
        )}
        {duration && (
          <DetailFact icon={<Icons.Duration />} title={messages.duration}>
            {duration}
          </DetailFact>
        )}
        <DetailFact
          icon={<Icons.Ship2 />}
          title={messages.departs}
          more={otherTimes.map(time => ` / ${time}`).join('')}
        >
          {firstTime}
        </DetailFact>
      </DetailsDescriptionGrid.Details>
      <DetailsDescriptionGrid.Description>
        {reasons.length > 0 && (
          <div>
            <SellingPoints
              headline={formatMessage(messages.topReasonsToBook, { number: reasons.length })}
              sellingPoints={reasons}
            />
          </div>
        )}
        <Description component="div">
          {description ? <SanitizedHtml html={description} /> : formatMessage(messages.seeDesk)}
        </Description>
      </DetailsDescriptionGrid.Description>
    </DetailsDescriptionGrid>
  );
}

/** A fleet without a policy for the time before sailing shows its onboard policy then too. */
export function ShorexCancellationTab() {
  // A policy message that is just a placeholder becomes an empty array, which `flatMap` removes.
  // The length check below therefore counts real texts.
  const preCruise = [messages.cancellationPolicyPreCruise1, messages.cancellationPolicyPreCruise2].flatMap(
    policy => unlessPlaceholder(policy) ?? [],
  );
  // Both conditions are needed: outside the booking window the onboard policy applies even where a
  // policy for the time before sailing exists.
  const policies =
    useSelector(userIsInPreBookingWindow) && preCruise.length > 0
      ? preCruise
      : [unlessPlaceholder(messages.cancellationPolicyKVTToursInfo)];
  // Each paragraph is its own React key, so the same paragraph must not occur twice among the
  // chosen policies.
  return policies
    .flatMap(policy => formatParagraphs(policy))
    .map(paragraph => (
      <Body2 key={paragraph} margin="0 0 1rem">
        {paragraph}
      </Body2>
    ));
}
