/*
 * Draws a compact digital keycard with the ship, loyalty badge, barcode, guest name, stateroom and
 * muster station. The panel gets the keycard and its loading state from a hook, then shows an
 * overlay, the card or a notice that there is none. The card only displays what it is given, apart
 * from a link that navigates to the onboard statement.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { formatFullName, joinTexts } from '~/core/helpers/text';
import { BRAND_LOGOS } from '~/data/images';
import { TICKET_BACKGROUNDS } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DigitalKeycard } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Barcode } from '~/widgets/barcode/Barcode';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { backgroundImage, coveringImage } from '~/widgets/media/backgroundImage';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { Text } from '~/widgets/Text';
import { Body1, Body3, CTALinkButton, H1, H2, H4 } from '~/widgets/typography/Typography';
import { KeycardLoyaltyBadge } from './KeycardLoyaltyBadge';
import { useKeycard } from './useKeycard';

const PALE = 'rgba(255, 255, 255, 0.94)';

/**
 * The first background listed lies on top, so the gradient covers the ticket image. It starts to
 * fade halfway down and ends in PALE, which is 94% opaque and lets about 6% of the image through
 * at the bottom edge.
 */
const Panel = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  minHeight: '420px',
  background: [
    `linear-gradient(${theme.white} 50%, ${PALE})`,
    `${backgroundImage(TICKET_BACKGROUNDS.TicketTallBG ?? '')} left bottom / cover no-repeat`,
  ].join(', '),
});

const Content = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  gap: '1rem',
  padding: '0.5rem 1.5rem 1.5rem',
});

/**
 * Two halves and the gap add up to more than the full width, so the children must be able to
 * shrink. They do not grow, so a single one keeps to half the row and stays centred when there is
 * no barcode.
 */
const BarcodeRow = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '1.5rem',
  '& > div': { flex: '0 1 50%' },
});

const GuestName = styled(H2)({ fontFamily: theme.typography.defaultFontFamily });

/**
 * Counts the div children, so the second fact is the one aligned to the right. This relies on Fact
 * having a div as its root.
 */
const Facts = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'auto 1fr',
  gap: '1rem',
  '& > :nth-of-type(2)': { textAlign: 'right' },
});

const StatementLink = styled('div')({ alignSelf: 'center', cursor: 'pointer' });

const PackageBar = styled('div')({
  display: 'grid',
  placeItems: 'center',
  height: '60px',
  background: coveringImage(TICKET_BACKGROUNDS['bg-vantor']),
});

/**
 * Raises only the first letter and leaves the rest as it is: 'muster station' becomes 'Muster
 * station'. An empty label stays empty. The value is rendered as a paragraph, so it looks like a
 * heading without being one.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <div>
    <Body3>{label.charAt(0).toUpperCase() + label.slice(1)}</Body3>
    <H4 component="p">{children}</H4>
  </div>
);

/**
 * The barcode, the ship's phone and the package bar appear only when the keycard has a value for
 * them, and the bar also needs its logo. The ship and guest names are styled as H1 and H2 but
 * rendered as h2 and h3, which are the levels to keep in order when a heading is added.
 */
const IdCard = ({ keycard }: { keycard: DigitalKeycard }) => {
  const dispatch = useDispatch();
  const { firstName, lastName, musterId, musterStation, resBoardCC, shipPhone } = keycard;
  return (
    <>
      <Content>
        <H1 component="h2" align="center" fontSize="32px" margin="0">
          {keycard.shipName}
        </H1>
        <BarcodeRow>
          <KeycardLoyaltyBadge keycard={keycard} />
          {resBoardCC && <Barcode value={resBoardCC} alt={formatMessage(messages.barcodeAlternateText)} />}
        </BarcodeRow>
        <GuestName component="h3" fontWeight={600} margin="0">
          {formatFullName({ firstName, lastName })}
        </GuestName>
        <Facts>
          <Fact label={formatMessage(messages.stateroom)}>{keycard.cabin}</Fact>
          <Fact label={formatMessage(messages.musterStation)}>
            {joinTexts(', ', musterId, musterStation)}
          </Fact>
        </Facts>
        {shipPhone && <Fact label={formatMessage(messages.shipPhoneCapital)}>{shipPhone}</Fact>}
        <StatementLink>
          <CTALinkButton
            component={AccessibleLink}
            data-testid="view-onboard-statement-link"
            callback={() => dispatch(navigatePush('/account/statement'))}
          >
            <Text message={messages.viewOnboardStatement} />
          </CTALinkButton>
        </StatementLink>
      </Content>
      {keycard.clubVantor && BRAND_LOGOS.ClubVantor && (
        <PackageBar>
          <img src={BRAND_LOGOS.ClubVantor} height={40} alt="ClubVantor" />
        </PackageBar>
      )}
    </>
  );
};

/**
 * The automatic margins above and below centre the notice vertically in the panel's flex column.
 */
const NoId = () => (
  <Body1 align="center" margin="auto 1.5rem">
    <Text message={messages.noDigitalIdAvailable} />
  </Body1>
);

/** The compact keycard, for the home screen's drawer. It imports the barcode library, so load it lazily. */
export const DigitalIdPanel = () => {
  usePageTitle(messages.digitalId);
  // The notice has to wait until loading has ended. Otherwise a guest whose keycard is still on
  // its way would briefly read that there is none.
  const { keycard, isLoading } = useKeycard();
  return (
    <Panel>
      <LoadingOverlay display={isLoading} isFixedPosition={false} />
      {!isLoading && (keycard ? <IdCard keycard={keycard} /> : <NoId />)}
    </Panel>
  );
};
