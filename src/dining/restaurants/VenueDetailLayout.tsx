/*
 * Shows a restaurant as a sheet over its venue picture, with a credit banner, a single About tab
 * and the order and reserve buttons. The props of the screen pass unchanged into the tab and the
 * buttons. The buttons are built once and placed twice, in the phone bar of the footer and at the
 * tablet breakpoint in the sheet.
 */
import { PURCHASE_TYPE_DINING } from '~/core/constants/purchase';
import { getItemImageUrl } from '~/core/helpers/contentUrls';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { PromotionalCreditBanner } from '~/purchase/credits/PromotionalCreditBanner';
import { Flex } from '~/widgets/layout/Flex';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { PhoneActionBar, Stack } from '~/widgets/page/pageParts';
import { TabSelector } from '~/widgets/tabs/TabSelector';
import { Body2, H1 } from '~/widgets/typography/Typography';
import { VenueLayout } from '~/widgets/venue/VenueLayout';
import { VenueSheet } from '~/widgets/venue/VenueSheet';
import { ShipsFeaturing } from '../ShipsFeaturing';
import { OrderButton, PhoneInfo, ReserveButton, type RestaurantLayoutProps } from './layoutParts';
import { VenueMenuLinkList } from './menuLists';
import { RestaurantMealDetails } from './RestaurantMealDetails';

/**
 * Passes showLocation on without a default, so an undecided location stays hidden. The list of
 * ships is undefined for a guest with a cruise, and the telephone note depends on a flag that the
 * screen has worked out.
 */
const RestaurantAboutTab = (props: RestaurantLayoutProps) => {
  const { restaurant, hasCruise, ships, showLocation, showReservationInfo } = props;
  return (
    <Stack>
      <RestaurantMealDetails restaurant={restaurant} showLocation={showLocation} />
      <ShipsFeaturing name={restaurant.name} ships={ships} />
      <VenueMenuLinkList restaurant={restaurant} hasCruise={hasCruise} />
      {showReservationInfo && <PhoneInfo />}
    </Stack>
  );
};

/** The restaurant on a sheet that slides over its picture. */
export const VenueDetailLayout = (props: RestaurantLayoutProps) => {
  const { restaurant, onOrder, onReserve } = props;
  // The title, which the tests look for, appears in this layout only, and the tab's content takes
  // the full props because its parts need most of them.
  const about = {
    id: 'about',
    title: formatMessage(messages.about),
    content: <RestaurantAboutTab {...props} />,
    padding: '1.5rem 0',
  };
  // The handlers are tested here because a fragment is truthy even when both buttons in it render
  // nothing. With neither handler the value is undefined, and the footer gets no bar. With just
  // one, the other button leaves itself out.
  const buttons = (onOrder || onReserve) && (
    <>
      <OrderButton {...props} />
      <ReserveButton {...props} />
    </>
  );
  // The footer repeats the test on the buttons, so that an empty action bar is never mounted.
  return (
    <VenueLayout
      height="30vh"
      pictures={[getItemImageUrl(restaurant, 'venue')]}
      banner={
        <PromotionalCreditBanner type={PURCHASE_TYPE_DINING} secondaryFlowId={restaurant.secondaryFlowId} />
      }
      footer={buttons && <PhoneActionBar>{buttons}</PhoneActionBar>}
    >
      <VenueSheet>
        <H1 margin="0 0 0.5rem">{restaurant.name}</H1>
        {restaurant.shortDescription && <Body2 margin="0 0 0.5rem">{restaurant.shortDescription}</Body2>}
        <TabSelector tabOptions={[about]} selectionFollowsFocus />
        <ShowAtBreakpoint breakpoint="TABLET">
          <Flex gap="1rem" mb="1.5rem">
            {buttons}
          </Flex>
        </ShowAtBreakpoint>
      </VenueSheet>
    </VenueLayout>
  );
};
