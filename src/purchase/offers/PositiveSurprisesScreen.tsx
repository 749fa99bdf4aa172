/*
 * Shows the gift offer that an inbox message points to. The message arrives in the route state,
 * and without one the screen redirects to the inbox. Otherwise an effect requests the offer by its
 * id, the outcome lands in the store, and the matching entry is rendered. Only an entry with an
 * amount is shown; without one there is the loading overlay or, once nothing is loading, an error.
 */
import { DateTime } from 'luxon';
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchOfferData } from '~/core/actions/offers';
import { OFFER_STATUS_ACTIVE, OFFER_STATUS_EXPIRED } from '~/core/constants/purchase';
import { parseIsoUtc } from '~/core/helpers/dates';
import { Redirect } from '~/frame/routes/Redirect';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { offerDetails } from '~/state/account/account';
import { shipDateTime } from '~/state/ship';
import type { InboxOffer } from '~/state/types/inbox';
import { isWaitingFor } from '~/state/waiting';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Body2 } from '~/widgets/typography/Typography';
import { OfferDetails } from './OfferDetails';

/** An offer's dates and status are those of its inbox message. */
function Offer({ message: { offerId, expirationDate = '', status } }: { message: InboxOffer }) {
  const dispatch = useDispatch();
  const offers = useSelector(offerDetails);
  const isLoading = useSelector(isWaitingFor(fetchOfferData.type));
  // Expiry is judged by the ship's clock, with the current UTC time as the fallback while the
  // store has no ship time.
  const now = useSelector(shipDateTime) ?? DateTime.utc();
  const offer = offers?.find(entry => entry.offerId === offerId);
  const lastDay = parseIsoUtc(expirationDate);
  usePageTitle(messages.positiveSurprises);

  // biome-ignore lint/correctness/useExhaustiveDependencies: A failure changes the list, which asks again.
  useLayoutEffect(() => {
    // The change that a success makes to the list runs this once more. The request epic's filter
    // drops that request when the stored entry has a title, so the cycle ends there.
    if (offerId) dispatch(fetchOfferData(offerId));
  }, [dispatch, offerId, offers]);

  // A status in the message wins over the dates. Without one, the offer lasts through its whole
  // last day: if that is the 8th, it expires after the end of the 8th and not at its start. An
  // invalid date compares as false, so such an offer counts as active and shows the `mm/dd/yy`
  // pattern for its date.
  return (
    <PageBody>
      <LoadingOverlay display={isLoading} />
      <PagePadding>
        <ContentColumn>
          {offer?.amount ? (
            <OfferDetails
              offer={offer}
              status={status ?? (now > lastDay.endOf('day') ? OFFER_STATUS_EXPIRED : OFFER_STATUS_ACTIVE)}
              dueDate={lastDay.isValid ? lastDay.toFormat('MM/dd/yyyy') : 'mm/dd/yy'}
            />
          ) : (
            !isLoading && (
              <Body2 role="alert" color="error" align="center">
                {formatMessage(messages.unknownError)}
              </Body2>
            )
          )}
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
}

/** A personal gift, opened from its message in the inbox. */
export function PositiveSurprisesScreen() {
  const message = useRouteState('/positivesurprises/:messageId')?.message;
  return message ? <Offer message={message} /> : <Redirect to="/inbox" />;
}
