/*
 * Shows what a restaurant costs, where it is and how it is described, in a two-part grid. Shown
 * meals are first reduced to price items, so that meals of equal cost share one entry, and each
 * item is then formatted by mealPrice. Only the first item carries the price icon, and the styles
 * keep the texts of the others in line with it.
 */
import { useSelector } from 'react-redux';
import { formatPrice } from '~/core/helpers/numbers';
import { messages } from '~/messages/messages';
import { hasXDining } from '~/state/dining/diningAvailability';
import type { Meal, Restaurant } from '~/state/types/dining';
import { styled } from '~/theme/styled';
import { Icons } from '~/widgets/icons/Icons';
import { DetailGridItem, DetailsDescriptionGrid } from '~/widgets/info/DetailGridItem';
import { HtmlDescription, LocationItem } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body2, Body4 } from '~/widgets/typography/Typography';
import { mealPrice } from '../meals';

/** The width of a detail item's icon with its gap. */
const ICON_COLUMN = '2.25rem';

/**
 * The item with the icon moves left by the 2.25rem that its container pads, so its text starts
 * where the padding ends. The others have no icon, and their grid drops the icon's column to start
 * at the same edge.
 */
const MealItem = styled(DetailGridItem)<{ $hasIcon: boolean }>(({ $hasIcon }) =>
  $hasIcon
    ? { marginLeft: `-${ICON_COLUMN}` }
    : { gridTemplateAreas: '"title" "subtitle" "content"', gridTemplateColumns: 'auto' },
);

/** The first meal's icon hangs in the padding, so that a meal on the next line stands under the first one's text. */
const Meals = styled(DetailsDescriptionGrid.Details)({
  paddingLeft: ICON_COLUMN,
  '&:empty': { display: 'none' },
});

/**
 * The area name has to match the "content" row in the template of MealItem, or the charge would
 * leave its place under the price.
 */
const ServiceCharge = styled(Body4)({ gridArea: 'content', textTransform: 'none' });
const PriceText = styled('span')({ textTransform: 'none' });

/**
 * The comparison is strict, so a hidePrice of false and one that is undefined count as different
 * and keep the meals apart.
 */
const costTheSame = (one: Meal, other: Meal) =>
  one.pricing === other.pricing &&
  one.hidePrice === other.hidePrice &&
  one.isFixedPrice === other.isFixedPrice;

/** One item for each shown meal, or a single one that names them all when they cost the same. */
const priceItems = (meals: readonly Meal[]): readonly Meal[] => {
  // Meals that are not shown are left out before the comparison, so their prices cannot split the
  // rest.
  const shown = meals.filter(({ showMeal }) => showMeal);
  // The check on the first meal matters for an empty list, where every() is true and would yield
  // an item without a meal. Breakfast and lunch at 0 become "breakfast, lunch", while lunch at 45
  // and dinner at 95 stay two items.
  const [first] = shown;
  return first && shown.every(meal => costTheSame(meal, first))
    ? [{ ...first, meal: shown.map(({ meal }) => meal).join(', ') }]
    : shown;
};

interface RestaurantMealDetailsProps {
  restaurant: Restaurant;
  /**
   * Undefined counts as no here, so a location that the editors left undecided is not shown.
   */
  showLocation: boolean | undefined;
}

/** Prices, location and description in the venue layout. */
export const RestaurantMealDetails = ({ restaurant, showLocation }: RestaurantMealDetailsProps) => {
  // Leaves out the operational hours of a dining room, but not the note that it rotates.
  const isXDining = useSelector(hasXDining);
  return (
    <DetailsDescriptionGrid>
      <DetailsDescriptionGrid.Details>
        <Meals>
          {priceItems(restaurant.meals ?? []).map((meal, index) => (
            <MealItem key={meal.meal} $hasIcon={index === 0}>
              {index === 0 && <DetailGridItem.Icon IconComponent={<Icons.Price />} />}
              <DetailGridItem.Title>{meal.meal}</DetailGridItem.Title>
              <DetailGridItem.Subtitle>
                <PriceText>{mealPrice(meal, formatPrice)}</PriceText>
              </DetailGridItem.Subtitle>
              {Boolean(meal.pricing) && (
                <ServiceCharge>
                  <Text message={messages.serviceCharge} />
                </ServiceCharge>
              )}
            </MealItem>
          ))}
        </Meals>
        {showLocation && <LocationItem location={restaurant.location} />}
      </DetailsDescriptionGrid.Details>
      <DetailsDescriptionGrid.Description>
        <HtmlDescription html={restaurant.longDescription} />
        {restaurant.isDiningRoom && (
          <div>
            {!isXDining && (
              <Body2>
                <Text message={messages.operationalHours} />
              </Body2>
            )}
            <Body2>
              <Text message={messages.diningRoomRotates} />
            </Body2>
          </div>
        )}
      </DetailsDescriptionGrid.Description>
    </DetailsDescriptionGrid>
  );
};
