/*
 * Lays a restaurant out as a single column beside its venue picture, from the summary down to the
 * telephone note, with an order bar at the foot when orders are taken. The one props object of the
 * screen is spread whole into the summary and the buttons, and each of these decides from it what
 * to show. The code here keeps no state of its own: prices come from the meal list, and actions
 * from the handlers in the props.
 */
import { getItemImageUrl } from '~/core/helpers/contentUrls';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Meal } from '~/state/types/dining';
import { AccentImageLayout } from '~/widgets/layout/AccentImageLayout';
import { VenueLogo } from '~/widgets/media/VenueLogo';
import { PageColumn, PageColumnBody } from '~/widgets/page/PageColumn';
import { PagePadding } from '~/widgets/page/PagePadding';
import { HtmlDescription, PhoneActionBar, Stack } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body2, H3, H4 } from '~/widgets/typography/Typography';
import { findMeal, formatShortPrice, mealLabel, mealPrice } from '../meals';
import { ShipsFeaturing } from '../ShipsFeaturing';
import { OrderButton, PhoneInfo, ReserveButton, type RestaurantLayoutProps } from './layoutParts';
import { RestaurantMenuList } from './menuLists';

/**
 * The default applies to undefined only, so a location that the editors left undecided is shown,
 * while an explicit false hides it. The screen passes false for a guest without a cruise. A shown
 * but empty location falls back to the text for having none.
 */
const RestaurantSummary = ({ restaurant, showLocation = true }: RestaurantLayoutProps) => (
  <Stack $gap="1rem">
    <VenueLogo name={restaurant.name ?? ''} src={getItemImageUrl(restaurant, 'logo')} />
    {restaurant.shortDescription && (
      <H3 component="h2" margin="0">
        {restaurant.shortDescription}
      </H3>
    )}
    {showLocation && (
      <LabelValue
        label={formatMessage(messages.location)}
        value={restaurant.location || formatMessage(messages.noLocation)}
      />
    )}
    <HtmlDescription html={restaurant.longDescription} />
    {restaurant.isDiningRoom && (
      <Body2 bold>
        <Text message={messages.operationalHours} />
        <br />
        <Text message={messages.diningRoomRotates} />
      </Body2>
    )}
  </Stack>
);

/**
 * Handed to mealPrice as its formatter, so an amount of 45 reads "$45 per person".
 */
const perPerson = (amount: number) => `${formatShortPrice(amount)} ${formatMessage(messages.perPerson)}`;

/** A hidden dinner price hides the prices of all meals in this layout. */
const MealPricingList = ({ meals = [] }: { meals?: readonly Meal[] }) => {
  // The full list is passed here, before the filter below. Without a dinner this is undefined, and
  // each meal's own hidePrice decides. With lunch at 45 and a hidden dinner both headings stay,
  // but neither has a price.
  const hidesAll = findMeal({ meals }, 'dinner')?.hidePrice;
  return meals
    .filter(({ showMeal }) => showMeal)
    .map(meal => (
      <div key={meal.meal}>
        <H4 component="h2">{mealLabel(meal)}</H4>
        {!hidesAll && !meal.hidePrice && (
          <LabelValue label={formatMessage(messages.price)} value={mealPrice(meal, perPerson)} />
        )}
      </div>
    ));
};

/**
 * The bar is mounted only with an order handler, because OrderButton renders nothing without one
 * and would leave the bar empty.
 */
export const ClassicRestaurantLayout = (props: RestaurantLayoutProps) => {
  const { restaurant, hasCruise, ships, showReservationInfo, onOrder } = props;
  return (
    <PageColumn>
      <PageColumnBody>
        <AccentImageLayout accentImage={getItemImageUrl(restaurant, 'venue') ?? ''}>
          <PagePadding>
            <Stack>
              <RestaurantSummary {...props} />
              <ReserveButton {...props} />
              <ShipsFeaturing name={restaurant.name} ships={ships} isClassic />
              <MealPricingList meals={restaurant.meals} />
              <RestaurantMenuList restaurant={restaurant} hasCruise={hasCruise} />
              {showReservationInfo && <PhoneInfo />}
            </Stack>
          </PagePadding>
        </AccentImageLayout>
      </PageColumnBody>
      {onOrder && (
        <PhoneActionBar>
          <OrderButton {...props} />
        </PhoneActionBar>
      )}
    </PageColumn>
  );
};
