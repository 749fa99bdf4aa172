/*
 * Renders the text part of an excursion card, from the title and the UNESCO note down to the price
 * and the weight limit. The main component sorts and filters the departures, then turns each into
 * a coloured time. The small helpers above it give back nothing renderable for missing data, so
 * that their row disappears. The props go on unchanged to the description, which picks its own
 * from them.
 */
import { Fragment } from 'react';
import { getUnescoIconUrl } from '~/core/helpers/contentUrls';
import { fullDate } from '~/core/helpers/dates';
import { formatUiTextTime, getActivityLevel } from '~/core/helpers/shorexTexts';
import { truncateWords } from '~/core/helpers/text';
import { findMessage } from '~/messages/allMessages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { DatedShorex, ShorexDepartureSummary } from '~/state/types/shorex';
import { styled } from '~/theme/styled';
import { SellingPoints } from '~/widgets/info/SellingPoints';
import { ImageDescriptionRow } from '~/widgets/media/ImageDescriptionRow';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2, H3 } from '~/widgets/typography/Typography';
import { byDepartureTime, durationText } from '../departures';
import { ExcursionPricing } from '../ExcursionPricing';

const DESCRIPTION_WORDS = 25;
/** Only a tour with exactly this many selling points shows them in place of its description. */
const REASONS = 3;

/**
 * Paragraph margins are zeroed so that the grid gap alone sets the space between the rows.
 */
const Block = styled('div')({ display: 'grid', gap: '0.5rem', '& p': { margin: 0 } });

export interface ExcursionDetailsProps {
  excursion: DatedShorex;
  /** Leaves out date, activity level, duration and meeting location. A UNESCO note replaces the description. */
  condensed?: boolean;
  /** Adds the places left, or the length of the waiting list, to each departure time. */
  showAvailability?: boolean;
  /** Lists only this entry's own departure. */
  showSingleDepartureTime?: boolean;
  /** Leaves out the description. The reasons to book still show. */
  hideDescription?: boolean;
  /**
   * The element of the title, `h2` if left out. The title is an `H3` component in any case.
   */
  headingLevel?: 'h1' | 'h2' | 'h3' | 'h4';
}

/**
 * The selling points win over `hideDescription`: with exactly 3 of them the flag isn't looked at,
 * while with 2 or 4 the shortened description shows unless the flag is set. If the shortened text
 * is empty, the `seeDesk` message takes its place.
 */
const ExcursionDescription = ({
  excursion: { description = '', sellingPoints },
  hideDescription,
}: ExcursionDetailsProps) =>
  sellingPoints.length === REASONS ? (
    <SellingPoints
      headline={formatMessage(messages.topReasonsToBook, { number: REASONS })}
      sellingPoints={sellingPoints}
    />
  ) : (
    !hideDescription && (
      <Body2 component="div">
        <SanitizedHtml
          html={truncateWords(description, DESCRIPTION_WORDS) || formatMessage(messages.seeDesk)}
        />
      </Body2>
    )
  );

const unescoNote = (code: number | undefined) => {
  // The lookup runs before the code is checked, so without a code it asks for
  // `unescoCodeundefined`, and the check below discards whatever comes back. A code that has no
  // message gives no note either, which lets a condensed card keep its description.
  const note = findMessage(`unescoCode${code}`);
  if (!code || !note) return undefined;
  return (
    <ImageDescriptionRow
      imgSrc={getUnescoIconUrl(code)}
      altText={formatMessage(messages.unescoAltText, { code })}
      description={formatMessage(note)}
    />
  );
};

/**
 * With `||`, a count of 0 moves on to the waiting list just as a missing one does. With 4 for sale
 * the result is 4; with 0 for sale and 3 waitlisted it is the `waitListed` message for 3.
 */
const placesText = ({ countForSale, paxWaitlisted = 0 }: ShorexDepartureSummary) =>
  countForSale || formatMessage(messages.waitListed, { number: paxWaitlisted });

/**
 * An empty or undefined value is returned as it is, and React renders nothing for either, so no
 * label stands without its value.
 */
const line = (label: Message, value: string | undefined) =>
  value && <LabelValue label={formatMessage(label)} value={value} />;

export function ExcursionDetails(props: ExcursionDetailsProps) {
  const { excursion, condensed, showAvailability, showSingleDepartureTime, headingLevel = 'h2' } = props;
  const { departure, maxWeightAllowed } = excursion;
  const note = unescoNote(excursion.pricingImpactors?.unescoCode);
  const departures = byDepartureTime(excursion.excursionDepartures).filter(
    ({ idTourDprt }) => !showSingleDepartureTime || idTourDprt === departure.idTourDprt,
  );
  // These are elements and not one joined string, because each time has its own colour. The comma
  // goes before every entry but the first. With `showAvailability`, a departure that has nothing
  // for sale turns to the error colour.
  const times = departures.map((one, index) => (
    <Fragment key={one.idTourDprt}>
      {index > 0 && ', '}
      <Body2 component="span" color={showAvailability && !one.countForSale ? 'error' : 'primary'}>
        {formatUiTextTime(one)}
        {showAvailability && ` (${placesText(one)})`}
      </Body2>
    </Fragment>
  ));

  // A condensed card with a note drops the whole description component, the reasons to book
  // included. The weight limit is tested through `Boolean`, since a bare 0 would be rendered as
  // text.
  return (
    <Block>
      <H3 component={headingLevel}>{excursion.nameExcursion}</H3>
      {note}
      {!(condensed && note) && <ExcursionDescription {...props} />}
      {!condensed && (
        <>
          {line(messages.date, fullDate(departure.dateDprt))}
          {line(messages.activityLevel, formatMessage(getActivityLevel(excursion.codeActivityLevel)))}
          {line(messages.duration, durationText(departure.nbrDuration))}
        </>
      )}
      <LabelValue label={formatMessage(messages.departureTime, { number: times.length })} value={times} />
      {!condensed && line(messages.meetingLocation, departure.meetingPoint)}
      <ExcursionPricing excursion={excursion} />
      {Boolean(maxWeightAllowed) && (
        <Body2>{formatMessage(messages.excursionWeightLimit, { max: maxWeightAllowed })}</Body2>
      )}
    </Block>
  );
}
