/*
 * Lays out the profile page of a signed-in guest: a cover image, the card that overlaps it, the
 * sections and the log-out button. Everything but the hidden page title waits for the account
 * details in the store, and a loading overlay shows until they arrive. The component only reads
 * the store; the requests that fill it are started elsewhere.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { BACKGROUND_IMAGES } from '~/data/images';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import { userInfoDetails } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import { isFeatureOn } from '~/state/app';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { SecuritySection } from '../biometrics/SecuritySection';
import { FutureCruiseCreditsSection } from '../credits/FutureCruiseCreditsSection';
import { ContactInfoSection } from './ContactInfoSection';
import { EmergencyContactSection } from './EmergencyContactSection';
import { ProfileCardContainer } from './ProfileCardContainer';

/**
 * With a fixed height and full width, objectFit crops the picture on wide screens instead of
 * stretching it.
 */
const Cover = styled('img')({ display: 'block', width: '100%', height: '180px', objectFit: 'cover' });

/**
 * The negative top margin pulls the card 6rem up over the lower part of the cover, so it has to be
 * weighed against the cover's height of 180px.
 */
const CardPlace = styled('div')({ width: '80vw', maxWidth: '600px', margin: '-6rem auto 0.5rem' });

/**
 * The dividing lines reach direct div children only. A section whose outermost element is
 * something else would have no line below it.
 */
const Sections = styled('div')({
  borderTop: `1px solid ${theme.dividerColor}`,
  '& > div': { borderBottom: `1px solid ${theme.dividerColor}` },
});

/**
 * The doubled ampersand raises the specificity, so this margin wins over a single-class rule of
 * Button itself. PAGE_END is added to the bottom margin.
 */
const LogOutButton = styled(Button)({ '&&': { margin: `1.5rem auto calc(1rem + ${PAGE_END})` } });

export const ProfileContent = () => {
  const dispatch = useDispatch();
  // Gates the whole page, which is why ProfileCardContainer can require a user. The party member
  // may still be missing then, and the card accepts that.
  const details = useSelector(userInfoDetails);
  const partyMember = useSelector(currentUser);
  const hasEmergencyContact = useSelector(isFeatureOn('EMERGENCY_CONTACT_MY_ACCOUNT'));
  return (
    <PageBody>
      <ScreenReaderPageTitle>
        <Text message={messages.profile} />
      </ScreenReaderPageTitle>
      <LoadingOverlay display={!details} />
      {details && (
        <>
          <Cover src={BACKGROUND_IMAGES.background} alt="" aria-hidden />
          <CardPlace>
            <ProfileCardContainer user={details} currentUserData={partyMember} />
          </CardPlace>
          <Sections>
            <ContactInfoSection />
            {FLEET_CODE !== 'JEX' && <FutureCruiseCreditsSection />}
            <SecuritySection />
            {hasEmergencyContact && <EmergencyContactSection />}
          </Sections>
          <LogOutButton
            kind={BUTTON_KINDS.SECONDARY_TEXT}
            type="button"
            onClick={() => dispatch(navigateReplace('/logout'))}
          >
            <Text message={messages.logOut} />
          </LogOutButton>
        </>
      )}
    </PageBody>
  );
};
