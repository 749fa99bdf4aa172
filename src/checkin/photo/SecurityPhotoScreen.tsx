/*
 * Takes the security photos of a booking's party. The party comes from the store and is requested
 * if it is missing or empty; the photos are requested on mount and once more when the party
 * arrives. While the party, the photos or an upload is under way, a spinner takes the place of the
 * content. After that the guest sees the carousel, a notice with a retry, or a dialog that leads
 * to the logout, depending on what is known of the party. Photos and upload errors reach the parts
 * below through the store.
 */
import { type ComponentProps, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchBookingVoyageAction } from '~/core/actions/bookings';
import { securityPhotosActions } from '~/core/actions/checkin';
import { navigateBack, navigatePush } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bookingVoyage, photosData, photosError } from '~/state/account/account';
import { NO_ITEMS } from '~/state/empty';
import { isWaitingFor } from '~/state/waiting';
import { Button } from '~/widgets/button/Button';
import { ButtonGrid } from '~/widgets/button/ButtonGrid';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { DRAWER_POSITIONS } from '~/widgets/dialogs/drawerPositions';
import { ModalDrawer } from '~/widgets/dialogs/ModalDrawer';
import { ResponsiveModal } from '~/widgets/dialogs/ResponsiveModal';
import { useBackButton } from '~/widgets/hooks/useBackButton';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { MailLink } from '~/widgets/links/MailLink';
import { Spinner } from '~/widgets/overlays/Spinner';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { Body2, H2, H3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { PhotoRequirements } from './PhotoRequirements';
import { SecurityPhotoCarousel } from './SecurityPhotoCarousel';
import { isPartyUnknown } from './selectors';

const { fetchSecurityPhotoAction, setSecurityPhotoAction, resetError } = securityPhotosActions;

/** A guest without a party has a broken account, which only a new sign-in repairs. */
const NoGuestsModal = () => {
  const dispatch = useDispatch();
  const logOut = () => dispatch(navigatePush('/logout'));
  // The phone's Back button leaves the page. Nobody expects it to sign them out, as closing the dialog does.
  useBackButton(true, () => dispatch(navigateBack()));
  return (
    <ResponsiveModal isOpen contentLabel={formatMessage(messages.securityPhoto)} onButtonPress={logOut}>
      <H3 component="h1" align="center" margin="0">
        <Text message={messages.securityPhoto} />
      </H3>
      <Body2 align="center" margin="1rem 0 1.5rem">
        <Text
          message={messages.securityPhotoNoGuests}
          values={{ email: <MailLink address={formatMessage(messages.securityPhotoNoGuestsEmail)} /> }}
        />
      </Body2>
      <ButtonGrid>
        <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={logOut}>
          <Text message={messages.logOut} />
        </Button>
      </ButtonGrid>
    </ResponsiveModal>
  );
};

/**
 * Whether the drawer is open follows from the error in the store, so the button closes it by
 * clearing that error. It is not mounted during an upload, and a failure therefore shows once the
 * waiting is over.
 */
const SecurityPhotoErrorDrawer = () => {
  const dispatch = useDispatch();
  return (
    <ModalDrawer
      open={Boolean(useSelector(photosError))}
      position={DRAWER_POSITIONS.BOTTOM}
      title={formatMessage(messages.tryAgain)}
      message={formatMessage(messages.securityPhotoNotSaved)}
      onButtonPress={() => dispatch(resetError())}
    />
  );
};

const SecurityPhotoContent = (props: Omit<ComponentProps<typeof SecurityPhotoCarousel>, 'photos'>) => (
  <>
    <SecurityPhotoErrorDrawer />
    <ContentWidth>
      <H2 component="h1" align="center" margin="1.5rem 1.5rem 0.5rem">
        <Text message={messages.securityPhoto} />
      </H2>
      <Body2 align="center" margin="0 1.5rem 0.5rem">
        <Text message={messages.uploadSecurityPhoto} />
      </Body2>
    </ContentWidth>
    <SecurityPhotoCarousel {...props} photos={useSelector(photosData) ?? NO_ITEMS} />
    <PhotoRequirements />
  </>
);

const LoadingNotice = ({ isUploading }: { isUploading: boolean }) => (
  <>
    <Spinner />
    {isUploading ? (
      <H3 align="center" margin="1.5rem">
        <Text message={messages.uploadingSecurityPhoto} />
      </H3>
    ) : (
      <ScreenReaderOnly>
        <Text message={messages.loading} />
      </ScreenReaderOnly>
    )}
  </>
);

export const SecurityPhotoScreen = () => {
  const dispatch = useDispatch();
  const party = useSelector(bookingVoyage) ?? NO_ITEMS;
  const hasParty = party.length > 0;
  const isUploading = useSelector(isWaitingFor(setSecurityPhotoAction.type));
  // The reload that follows a successful upload waits under this same type, so the spinner stays
  // until the new photos are in.
  const isFetching = useSelector(isWaitingFor(fetchSecurityPhotoAction.type));
  // A request for a party that is already in the store must not hide the carousel.
  const isPartyOnItsWay = useSelector(isWaitingFor(fetchBookingVoyageAction.type)) && !hasParty;
  const isUnknown = useSelector(isPartyUnknown);
  const isBusy = isUploading || isFetching || isPartyOnItsWay;
  // This is kept here because an upload makes the screen busy, which unmounts the carousel. State
  // held inside the carousel would be lost by the time it comes back.
  const [sentFor, setSentFor] = useState<string>();
  usePageTitle(messages.securityPhoto);

  const loadParty = () => dispatch(fetchBookingVoyageAction());
  useOnOpen(() => !hasParty && loadParty());

  // biome-ignore lint/correctness/useExhaustiveDependencies: The photos can only be found once the party is known.
  useLayoutEffect(() => {
    // Without a party the epic's filter drops this request, so the run after hasParty turns true
    // is the one that brings the photos.
    dispatch(fetchSecurityPhotoAction());
    // An error may be left over from an earlier visit. A layout effect clears it before the
    // browser paints, so the drawer does not flash up.
    dispatch(resetError());
  }, [dispatch, hasParty]);

  // An empty party has two meanings. If it could be loaded but has not been, a retry may help;
  // otherwise the dialog shows, also when there is no upcoming booking to load.
  const withoutParty = isUnknown ? <LoadFailedNotice onRetry={loadParty} /> : <NoGuestsModal />;
  // The alert region stays mounted while its content comes and goes, because screen readers
  // announce changes inside a region they already know.
  return (
    <PageBody>
      <div role="alert" aria-live="assertive">
        {isBusy && <LoadingNotice isUploading={isUploading} />}
      </div>
      {!isBusy &&
        (hasParty ? (
          <SecurityPhotoContent party={party} sentFor={sentFor} onSend={setSentFor} />
        ) : (
          withoutParty
        ))}
    </PageBody>
  );
};
