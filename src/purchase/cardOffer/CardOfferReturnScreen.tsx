/*
 * Takes the session and the offer from the address and submits them on mounting. The loading state
 * then lasts until the store holds an error, and a retry submits the same pair again.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { barclaysApplicationActions, submitInstantCredit } from '~/core/actions/cardOffer';
import { isInsideBridge } from '~/core/phone/device';
import { barclaysApplication } from '~/state/voyage/home';
import { useSearchParams } from '~/widgets/hooks/useSearchParams';
import { MissingDataPage } from '../MissingDataPage';
import { issuerAddress } from './issuerForm';
import { SorryAlert } from './SorryAlert';

/** The second step of the card offer, in the phone's browser: it reads the session and posts it to the issuer. */
export function CardOfferReturnScreen() {
  const dispatch = useDispatch();
  const [query] = useSearchParams();
  const session = query.get('session') ?? '';
  const offer = query.get('offer') ?? '';
  // The epic ignores a submit inside the bridge, so without this check the screen would go on
  // loading there for good.
  const canPost = Boolean(session && issuerAddress(offer)) && !isInsideBridge();
  const hasFailed = useSelector(barclaysApplication)?.error;

  useEffect(() => {
    if (canPost) dispatch(submitInstantCredit({ session, offer }));
    // `reset` also cancels a request that is still running, both on leaving and when the session
    // or the offer changes.
    return () => void dispatch(barclaysApplicationActions.reset());
  }, [dispatch, canPost, session, offer]);

  if (!canPost) return <SorryAlert />;
  return (
    <MissingDataPage isLoading={!hasFailed} retry={() => dispatch(submitInstantCredit({ session, offer }))} />
  );
}
