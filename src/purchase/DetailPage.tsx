/*
 * Lays out a detail screen from parts that the caller supplies: the pictures go to the layout, the
 * heading and the tabs into the sheet over it. The booking button is built once and placed twice,
 * in the phone's action bar and in a row for tablets, so both places share one label and one
 * handler.
 */
import type { ComponentProps, ReactNode } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Flex } from '~/widgets/layout/Flex';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { PhoneActionBar } from '~/widgets/page/pageParts';
import { TabSelector } from '~/widgets/tabs/TabSelector';
import { Body3 } from '~/widgets/typography/Typography';
import { VenueLayout } from '~/widgets/venue/VenueLayout';
import { VenueSheet } from '~/widgets/venue/VenueSheet';

interface DetailPageProps extends Pick<ComponentProps<typeof VenueLayout>, 'banner' | 'logo' | 'pictures'> {
  heading: ReactNode;
  tabs: readonly { id: string; title: Message; content: ReactNode }[];
  /** Adds "Book Now". The parts of `subject` complete the button's accessible name. */
  booking?: { subject: readonly (string | undefined)[]; onClick(): void };
}

/** The layout of an excursion's and a spa treatment's detail screen: tabs that scroll over a picture. */
export function DetailPage({ heading, tabs, booking, ...layout }: DetailPageProps) {
  const label = formatMessage(messages.bookNow);
  // Without `booking` this is undefined, and the layout gets no footer. Missing parts of the
  // subject are skipped: "Massage", undefined and "50 min" give "Book Now: Massage: 50 min".
  const button = booking && (
    <Button
      type="button"
      kind={BUTTON_KINDS.PRIMARY_CTA}
      aria-label={[label, ...booking.subject].filter(Boolean).join(': ')}
      onClick={booking.onClick}
    >
      {label}
    </Button>
  );
  // The tab selector takes a rendered `label` in place of the message; `id` and `content` pass
  // through unchanged.
  const tabOptions = tabs.map(({ title, ...tab }) => ({
    ...tab,
    label: (
      <Body3 component="span" color="secondary" textTransform="capitalize">
        {formatMessage(title)}
      </Body3>
    ),
  }));

  return (
    <VenueLayout height="45vh" footer={button && <PhoneActionBar>{button}</PhoneActionBar>} {...layout}>
      <VenueSheet>
        {heading}
        <TabSelector tabOptions={tabOptions} selectionFollowsFocus />
        <ShowAtBreakpoint breakpoint="TABLET">
          <Flex justifyContent="center">{button}</Flex>
        </ShowAtBreakpoint>
      </VenueSheet>
    </VenueLayout>
  );
}
