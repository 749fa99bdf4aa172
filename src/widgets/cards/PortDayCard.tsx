/*
 * Builds the card of a port day from optional parts, each shown only when its data is there. The
 * times are label and value lines inside a bannered card.
 */
import type { ReactNode } from 'react';
import { Temperature } from '../info/Temperature';
import { Body2, Body3, CTA, H3 } from '../typography/Typography';
import { BannerCard } from './BannerCard';
import { CardColumn } from './CardColumn';
import { InlineLabelValue } from './InlineLabelValue';

interface PortDayCardProps {
  bannerLabel: ReactNode;
  /**
   * The ship, the date and the location form one block: if `shipName` or `date` is missing, the
   * location is not shown either.
   */
  shipName?: string | null;
  date?: string;
  location?: ReactNode;
  tempF?: number;
  tempC?: number;
  arrive?: ReactNode;
  arriveLabel?: ReactNode;
  /** The all-aboard time. */
  aboard?: ReactNode;
  /**
   * Shown only together with `aboard`, whose asterisk points to the footnote in `info`.
   */
  allAboardLabel?: ReactNode;
  /** The footnote to `aboard`. */
  info?: ReactNode;
}

/**
 * Tests for a finite number rather than a truthy one, so that 0 degrees is still shown while
 * undefined and NaN are not.
 */
const isReading = (degrees?: number): degrees is number => Number.isFinite(degrees);

/** A card with the port and the times of a day in port. */
export const PortDayCard = ({ shipName, date, tempF, tempC, arrive, aboard, ...props }: PortDayCardProps) => (
  <CardColumn>
    <BannerCard banner={{ label: props.bannerLabel }}>
      {shipName && date && (
        <>
          <CTA color="tertiary" margin="0">
            {shipName} | {date}
          </CTA>
          <H3 margin="0.8rem">{props.location}</H3>
        </>
      )}
      {isReading(tempF) && isReading(tempC) && (
        <Body2 color="tertiary" margin="0 0 0.5rem">
          <Temperature fahrenheit={tempF} celsius={tempC} swapFC />
        </Body2>
      )}
      {arrive && <InlineLabelValue label={props.arriveLabel} value={arrive} />}
      {aboard && (
        <>
          <InlineLabelValue label={props.allAboardLabel} value={<>{aboard}*</>} />
          <Body3 color="gray" margin="0">
            *{props.info}
          </Body3>
        </>
      )}
    </BannerCard>
  </CardColumn>
);
