/*
 * Shows the cards with made-up content, one exported component for each kind of card or group of
 * variants. The components take no props, and the samples are picked to reach the branches of the
 * cards: with and without a ribbon, buttons, an overlay or a picture, and with short and long
 * texts. Only the profile sample holds state.
 */
import { useState } from 'react';
import { DAY_IMAGES } from '~/data/screenImages';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { CardGrid } from '../layout/CardGrid';
import { Body2, H3 } from '../typography/Typography';
import { BannerCard } from './BannerCard';
import { BookingCard } from './BookingCard';
import { SlideCard } from './Card';
import { CardSection, SlideCardSection } from './CardSection';
import { HorizontalCard } from './HorizontalCard';
import { KeycardBackground } from './KeycardBackground';
import { PortDayCard } from './PortDayCard';
import { PreCruiseCountdownCard } from './PreCruiseCountdownCard';
import { ProfileCard } from './ProfileCard';

/**
 * Spread into both the booking cards and the countdown card, so a change here shows in all of
 * them.
 */
const voyage = { shipName: 'Elmara', date: 'Sep 12 – 19, 2026', bookingNumber: 'Booking Q7K2LM' };

/**
 * The last card has no `banner` and shows the frame alone.
 */
export const Ribbons = () => (
  <CardGrid>
    {(['PRIMARY', 'SECONDARY', 'TERTIARY'] as const).map(type => (
      <BannerCard key={type} banner={{ label: type, type }}>
        <Body2>The ribbon lies on the edge of the card.</Body2>
      </BannerCard>
    ))}
    <BannerCard>
      <Body2>A card without a ribbon.</Body2>
    </BannerCard>
  </CardGrid>
);

/**
 * The first card names no `bannerType` and gets the primary ribbon. The second has no children, so
 * its box for buttons is left out, and its long title tests the wrapping.
 */
export const Bookings = () => (
  <>
    <BookingCard bannerLabel="Upcoming" title="Fjords of the Long Light" {...voyage}>
      <Button kind={BUTTON_KINDS.PRIMARY_CTA} buttonWidth="100%">
        Check in
      </Button>
    </BookingCard>
    <BookingCard
      bannerLabel="Past voyage"
      bannerType="SECONDARY"
      title="14-Day Puffins, Pack Ice and Geysers from Copenhagen"
      {...voyage}
    />
  </>
);

/**
 * Both temperatures are needed, because the card shows neither if one is missing. `info` appears
 * only because `aboard` is set.
 */
export const PortDay = () => (
  <PortDayCard
    bannerLabel="On voyage"
    shipName="Elmara"
    date="Sep 14"
    location="Geiranger"
    tempC={12}
    tempF={54}
    arriveLabel="Arrive"
    arrive="8:00 am"
    allAboardLabel="All aboard"
    aboard="4:30 pm"
    info="Check for latest at gangway before leaving ship."
  />
);

export const Countdown = () => (
  <PreCruiseCountdownCard
    {...voyage}
    bannerLabel="Upcoming"
    location="Norwegian Fjords"
    countdownLabel="Your cruise starts in"
    days={41}
    daysLabel="Days"
    hours={7}
    hoursLabel="Hours"
    minutes={12}
  />
);

/**
 * The card does not open its help by itself: it gets the flag and a callback, and the state lives
 * here.
 */
export const Profile = () => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ProfileCard
      guestname="Rosamund Lindqvist-Featherstonehaugh"
      birthDateLabel="Birth date"
      birthDate="April 30, 1961"
      userIdLabel="User id"
      userId="rosa@example.com"
      loyaltyLevelLabel="Loyalty level"
      loyaltyLevel="Four star"
      profileInfoHelpIsOpen={isOpen}
      toggleProfileInfoHelp={() => setIsOpen(!isOpen)}
    />
  );
};

const action = { label: 'Change', onClick: () => undefined };

/**
 * The second card has texts long enough to be cut and an overlay on its picture. The third has no
 * `src`, so the brand's picture shows, and no content.
 */
export const Horizontal = () => (
  <>
    <HorizontalCard
      image={{ src: DAY_IMAGES.event }}
      title="The Upper Dining Room"
      content="Breakfast, lunch and dinner with a view of the wake"
      action={action}
    />
    <br />
    <HorizontalCard
      image={{ src: DAY_IMAGES.port }}
      title="A walk through the old town with a tasting of local cheese and cider"
      content="Three hours, easy. Wear good shoes and bring a coat, since the weather changes quickly at this time of the year."
      action={action}
      overlayContent="Sold out"
    />
    <br />
    <HorizontalCard image={{}} title="Without a picture" action={action} />
  </>
);

/**
 * The name "unknown" has no entry in the table of backgrounds. The boxes get a fixed height, since
 * their one line of text would show little of a picture.
 */
export const Keycards = () => (
  <CardGrid>
    {['standard', 'suite', 'oberans', 'clubVantor', 'unknown'].map(kind => (
      <KeycardBackground key={kind} background={kind} style={{ height: '12rem', padding: '1rem' }}>
        <Body2 color="black">{kind}</Body2>
      </KeycardBackground>
    ))}
  </CardGrid>
);

/**
 * The sentence appears 0 * 3 + 1 = 1 time on the first card and 1 * 3 + 1 = 4 times on the second,
 * so that "Next" can be seen to stay at the bottom despite the uneven texts.
 */
export const Slides = () => (
  <CardGrid>
    {['Switch on airplane mode', 'Choose the ship’s network'].map((title, index) => (
      <SlideCard key={title}>
        <CardSection>
          <H3>{title}</H3>
        </CardSection>
        <SlideCardSection>
          <Body2>{'Open the settings of your phone. '.repeat(index * 3 + 1)}</Body2>
          <Body2 color="link">Next</Body2>
        </SlideCardSection>
      </SlideCard>
    ))}
  </CardGrid>
);
