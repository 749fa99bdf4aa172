/*
 * Shows the widgets of this folder with fixed sample data, one exported component for each
 * example. The examples take no props and share no state, so each can be rendered alone. The
 * samples are picked to reach the branches of the widgets, such as a missing title, a count of
 * zero or a unit with its own label.
 */
import { Icons } from '../icons/Icons';
import { Flex } from '../layout/Flex';
import { Body2 } from '../typography/Typography';
import { CountBadge } from './CountBadge';
import { CountdownDisplay } from './CountdownDisplay';
import { DetailGridItem, DetailsDescriptionGrid } from './DetailGridItem';
import { LoadFailedNotice } from './LoadFailedNotice';
import { Price } from './Price';
import { SellingPoints } from './SellingPoints';
import { Temperature } from './Temperature';
import { TitledAlert } from './TitledAlert';

/**
 * Typed as literals by `as const`, so that they fit the alert's `severity` prop.
 */
const severities = ['success', 'info', 'warning', 'error'] as const;

/**
 * Three variants times four severities give twelve alerts, and one more shows the square shape
 * without a title or icon. Variant and severity together make the key, as either one alone
 * repeats.
 */
export const Alerts = () => (
  <Flex flexDirection="column" gap="0.5rem">
    {(['standard', 'filled', 'outlined'] as const).flatMap(variant =>
      severities.map(severity => (
        <TitledAlert
          key={`${variant} ${severity}`}
          severity={severity}
          variant={variant}
          title={`${variant} ${severity}`}
        >
          Your travel documents have to be valid for six months after the cruise.
        </TitledAlert>
      )),
    )}
    <TitledAlert square icon={false}>
      Without a title and a sign, in a square box
    </TitledAlert>
  </Flex>
);

/**
 * Days, minutes and seconds fall back to the unit's name in capitals, while hours bring their own
 * label. The zero shows that an empty unit stays in the row.
 */
export const Countdown = () => (
  <CountdownDisplay
    label="Your cruise starts in"
    timeUnits={[
      { unit: 'days', value: 112 },
      { unit: 'hours', value: 7, label: 'Hours' },
      { unit: 'minutes', value: 0 },
      { unit: 'seconds', value: 59 },
    ]}
  />
);

/**
 * The points double as React keys in the list, so they have to differ from one another.
 */
export const Reasons = () => (
  <SellingPoints
    headline="Top 3 reasons to book"
    sellingPoints={[
      'The view from the pass, eight hundred metres above the fjord',
      'A small group',
      'Cider from the orchards along the way',
    ]}
  />
);

/**
 * The three counts cover the badge's cases: 3 is shown as it is, 12 becomes "9+", and 0 shows the
 * icon without a badge.
 */
export const Small = () => (
  <Flex gap="3rem">
    <Body2>
      <Temperature celsius={12} fahrenheit={54} />
    </Body2>
    <CountBadge count={3}>
      <Icons.Bell width={28} height={28} />
    </CountBadge>
    <CountBadge count={12}>
      <Icons.Chat width={28} height={28} />
    </CountBadge>
    <CountBadge count={0}>
      <Icons.Inbox width={28} height={28} />
    </CountBadge>
  </Flex>
);

/**
 * Covers a whole amount in the default currency, a fraction in another currency, and a negative
 * amount.
 */
export const Prices = () => (
  <Body2>
    <Price price={25} /> · <Price price={1249.5} currency="EUR" /> · <Price price={-8} />
  </Body2>
);

/**
 * The first item uses the four parts, and the second leaves out the content, whose row then stays
 * empty.
 */
export const Details = () => (
  <DetailsDescriptionGrid>
    <DetailsDescriptionGrid.Details>
      <DetailGridItem>
        <DetailGridItem.Icon IconComponent={<Icons.Price />} />
        <DetailGridItem.Title>price</DetailGridItem.Title>
        <DetailGridItem.Subtitle>
          <Price price={89} /> / adult
        </DetailGridItem.Subtitle>
        <DetailGridItem.Content>
          <Price price={49} /> / child
        </DetailGridItem.Content>
      </DetailGridItem>
      <DetailGridItem>
        <DetailGridItem.Icon IconComponent={<Icons.Duration />} />
        <DetailGridItem.Title>duration</DetailGridItem.Title>
        <DetailGridItem.Subtitle>3 hours</DetailGridItem.Subtitle>
      </DetailGridItem>
    </DetailsDescriptionGrid.Details>
    <DetailsDescriptionGrid.Description>
      <Body2>A walk through the old town, with a stop at the fish market.</Body2>
    </DetailsDescriptionGrid.Description>
  </DetailsDescriptionGrid>
);

/**
 * The retry does nothing, so the notice stays on the screen after a click.
 */
export const LoadFailed = () => <LoadFailedNotice onRetry={() => {}} />;
