/*
 * The start page for the crew: today's itinerary, the guest selector and links to the crew's
 * tools. CrewLanding shows them only in the feature states that count as being aboard and a plain
 * text otherwise. Because CrewHome isn't mounted in that case, the guest selector inside it
 * doesn't start its requests from here either.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import type { FeatureState } from '~/core/constants/states';
import { openCrewPage } from '~/core/helpers/page';
import { GUIDE_IMAGES } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isFeatureOn } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { styled } from '~/theme/styled';
import { ItineraryTodayCard } from '~/voyage/itinerary/ItineraryTodayCard';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Card } from '~/widgets/cards/Card';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { Body1, CTALinkButton } from '~/widgets/typography/Typography';
import { AccountPage } from '../AccountPage';
import { CrewGuestSelector } from './CrewGuestSelector';

/**
 * The minimum of 0 lets the column become narrower than its content; a plain 1fr would grow with a
 * wide child and overflow a small screen.
 */
const Tools = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  justifyItems: 'center',
  gap: '1.5rem',
});

/**
 * The width follows from the height at 16:9, 11rem * 16 / 9 or about 19.6rem, and shrinks on
 * screens that are narrower than that.
 */
const TileCard = styled(Card)({ width: 'calc(11rem * 16 / 9)', maxWidth: '100%', height: '11rem' });

/**
 * Fills the whole card, so that every part of the picture can be pressed. The negative offset
 * draws the focus outline inside the tile, where the card's edge can't cut it off.
 */
const TileLink = styled(AccessibleLink)({
  display: 'grid',
  alignItems: 'end',
  height: '100%',
  background: coveringImage(GUIDE_IMAGES['pin-reset']),
  textDecoration: 'none',
  '&&:focus': { outlineOffset: '-4px' },
});

/**
 * The dark, partly transparent background keeps the white text legible on any picture.
 */
const TileLabel = styled(Body1)({ padding: '1rem', background: 'rgba(0, 0, 0, 0.6)' });

/** Today's card loads the itinerary itself, and is left out while the day is unknown. */
const CrewHome = () => {
  const dispatch = useDispatch();
  // Hides only the link to the excursions; the other tools don't depend on this feature.
  const mayBookExcursions = useSelector(isFeatureOn('CREW_SHOREX_BOOKING'));
  // Gives a link both a hash address, such as "#/crew/shorex", and a callback that pushes the same
  // route through the store, so the two can't drift apart.
  const linkTo = (route: string) => ({ href: `#${route}`, callback: () => dispatch(navigatePush(route)) });
  return (
    <div data-component-id="on-cruise-home">
      <ItineraryTodayCard />
      <Tools>
        <CrewGuestSelector />
        {mayBookExcursions && (
          <CTALinkButton component={AccessibleLink} {...linkTo('/crew/shorex')}>
            Crew shorex
          </CTALinkButton>
        )}
        <TileCard>
          <TileLink {...linkTo('/crew/password-reset')}>
            <TileLabel color="white" align="right" textTransform="capitalize">
              {formatMessage(messages.guestPasswordResetPageTitle)}
            </TileLabel>
          </TileLink>
        </TileCard>
        <Button kind={BUTTON_KINDS.PRIMARY_CTA} type="button" onClick={openCrewPage}>
          Old Crew App
        </Button>
      </Tools>
    </div>
  );
};

/**
 * The states that count as being aboard. A state that is added elsewhere shows the plain text
 * until it is listed here.
 */
const ABOARD: readonly FeatureState[] = ['NO_NETWORK_AUTH', 'ON_SHIP_NO_MATCH', 'ON_SHIP_AUTH'];

export const CrewLanding = () => {
  usePageTitle('Crew');
  const isAboard = ABOARD.includes(useSelector(userFeatureState));
  return (
    <AccountPage>
      {isAboard ? <CrewHome /> : <Body1 align="center">CREW LANDING PAGE ONLY ACCESSIBLE ON SHIP</Body1>}
    </AccountPage>
  );
};
