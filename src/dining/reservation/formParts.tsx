/** The pieces that the day-picker form and the form before sailing share. */

import { type ComponentProps, type ReactNode, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshRestaurantAvailability } from '~/core/actions/dining';
import { navigateReplace } from '~/core/actions/navigation';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { getItemImageUrl } from '~/core/helpers/contentUrls';
import { formatTime } from '~/core/helpers/dates';
import { plainName, titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { isOnCloud } from '~/state/app';
import { cruise } from '~/state/cruise';
import { usesXDiningService } from '~/state/dining/diningAvailability';
import { slotKey } from '~/state/dining/diningForm';
import { isAvailabilityLoading } from '~/state/dining/diningScreens';
import type { ScreenRoute } from '~/state/router';
import type { Restaurant } from '~/state/types/dining';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import { cruiseItineraryFullShipOnly } from '~/state/voyage/itinerary';
import { appWaitingV2 } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SelectableButtonList } from '~/widgets/button/SelectableButtonList';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { HorizontalCard } from '~/widgets/cards/HorizontalCard';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { Form } from '~/widgets/forms/Form';
import { Icons } from '~/widgets/icons/Icons';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { Flex } from '~/widgets/layout/Flex';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageColumn, PageColumnBody } from '~/widgets/page/PageColumn';
import { PhoneActionBar, Stack } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { InteractiveTooltip, type InteractiveTooltipHandle } from '~/widgets/tooltips/InteractiveTooltip';
import { Body2, H1, H3 } from '~/widgets/typography/Typography';
import { DINING_AND_DRINKS_PATH } from '../paths';
import type { Sitting, SittingChoice } from './useSittingChoice';
import { WeekDayPicker } from './WeekDayPicker';

/**
 * The day-picker form and the classic form take the same props, which lets the reservation screen
 * swap one for the other.
 */
export interface ReservationFormProps {
  route: ScreenRoute;
  restaurant: Restaurant;
  party: readonly PartyMember[];
  /** The button waits for newer prices. */
  isReadingPrices: boolean;
}

/**
 * Shared by the time buttons and the classic select, so a sitting reads the same in both.
 */
export const formatSittingTime = ({ diningTime }: Sitting) => formatTime(diningTime);

/**
 * This padding and the negative margin of `FullBleed` must stay equal, or the lists would stop
 * short of the edges or run past them.
 */
const Padding = styled('div')({ padding: '1.5rem' });

/** Lets a sideways-scrolling list run to the edges of the screen. */
const FullBleed = styled('div')({ margin: '0 -1.5rem' });

/**
 * The heading has the look of an `H3` but is an h2 in the document, so that no level is skipped
 * below the page's main heading.
 */
export const FormSection = ({ title, children }: { title: Message; children: ReactNode }) => (
  <Stack as="section" $gap="0.5rem">
    <H3 component="h2" margin="0" textTransform="capitalize">
      <Text message={title} />
    </H3>
    {children}
  </Stack>
);

interface GuestButtonsProps {
  guests: readonly PartyMember[];
  isSelected(guest: PartyMember): boolean;
  /**
   * When this is left out, no guest is disabled.
   */
  isDisabled?(guest: PartyMember): boolean;
  onSelect(guest: PartyMember): void;
}

/**
 * Keeps no selection of its own: the caller answers `isSelected` for each guest and changes its
 * own state in `onSelect`. Guests are told apart by `userID`, which must therefore be unique in
 * the list.
 */
export const GuestButtons = ({ guests, isSelected, isDisabled, onSelect }: GuestButtonsProps) => (
  <FullBleed>
    <SelectableButtonList
      data={guests}
      uniqueProp="userID"
      buttonProps={{ buttonWidth: '150px' }}
      isSelected={({ item }) => isSelected(item)}
      isDisabled={({ item }) => isDisabled?.(item) ?? false}
      onSelection={(_event, { item }) => onSelect(item)}
      renderItem={({ item }) => titleCase(plainName(item))}
    />
  </FullBleed>
);

/** The extra-dining service is asked for the days of the voyage, so its sittings wait for the itinerary. */
const isItineraryMissing = (state: RootState) =>
  usesXDiningService(state) &&
  cruiseItineraryFullShipOnly(state).length === 0 &&
  !cruise(state)?.hasLoadedItinerary;

/**
 * A missing itinerary counts as loading only while its requests are reported as waiting; otherwise
 * one that never came would show as loading for good. An itinerary that has loaded but is empty is
 * not missing, so it does not hold the sittings back.
 */
const areSittingsLoading = (state: RootState) =>
  isAvailabilityLoading(state) ||
  (isItineraryMissing(state) &&
    appWaitingV2(state, [WAITING_KEYS.UPDATE_SHIP_CRUISE_ITINERARY, WAITING_KEYS.GET_USER_ITINERARY]));

/** Ashore, the sittings aboard cannot be loaded. */
const hasLoadFailedAboard = (state: RootState) =>
  (Boolean(cruise(state)?.hasAvailabilityFailed) || isItineraryMissing(state)) && !isOnCloud(state);

/** Stands in place of the times. It calls a restaurant full only once its sittings have loaded. */
export const NoTimesNotice = () => {
  const dispatch = useDispatch();
  const isLoading = useSelector(areSittingsLoading);
  const hasFailed = useSelector(hasLoadFailedAboard);
  // Asks for both again, because the failure flag does not tell whether the itinerary or the
  // availability is lacking.
  const reload = () => {
    dispatch(refreshCruiseItinerary());
    dispatch(refreshRestaurantAvailability());
  };
  // `hasFailed` is not enough by itself: a missing itinerary makes it true even while the requests
  // for it are running, so the retry notice waits until they have ended.
  if (hasFailed && !isLoading) return <LoadFailedNotice onRetry={reload} />;
  // Reached while loading, or when nothing has failed and no times are left. Ashore, `hasFailed`
  // is false, so a guest there reads that no times are available and gets no retry. The status
  // role lets screen readers announce the change from one text to the other.
  return (
    <Body2 role="status">
      {isLoading
        ? `${titleCase(formatMessage(messages.loading))}…`
        : formatMessage(messages.noAvailableTimes)}
    </Body2>
  );
};

/**
 * The day picker calls `choose` with a day alone, the time buttons with the day and a slot. Slots
 * are compared by key, so the chosen one stays marked when newer data brings new objects. Keying
 * the list by date mounts a fresh one for each day, so nothing such as its scroll position carries
 * over. The notice appears when no day can be chosen, which includes an empty list, since `every`
 * is true for an empty array.
 */
export const DayAndTimeSection = ({ days, day, slot, choose }: SittingChoice) => (
  <FormSection title={messages.precruiseReservationDayTime}>
    <WeekDayPicker options={days} day={day} onDayChange={choose} />
    {day && (
      <FullBleed>
        <SelectableButtonList
          key={day.date.toMillis()}
          data={day.timeSlots}
          isSelected={({ item }) => slot !== undefined && slotKey(item) === slotKey(slot)}
          onSelection={(_event, { item }) => choose(day, item)}
          renderItem={({ item }) => formatSittingTime(item)}
        />
      </FullBleed>
    )}
    {days.every(({ isDisabled }) => isDisabled) && <NoTimesNotice />}
  </FormSection>
);

/** The form keeps the box as the number of wheelchairs, 0 or 1. */
export const AccessibleTableRow = () => {
  const tooltip = useRef<InteractiveTooltipHandle>(null);
  // `normalize` turns a ticked box into 1 and an unticked or unset one into 0. The information
  // button has the type `button` because a button inside a form submits it by default.
  return (
    <Flex alignItems="center" gap="0.75rem">
      <div>
        <CheckboxField
          id="wheelchairs"
          name="wheelchairs"
          noMargin
          normalize={isChecked => Number(Boolean(isChecked))}
          label={formatMessage(messages.diningReservationRequestAccessibleTable)}
        />
      </div>
      <InteractiveTooltip ref={tooltip} title={formatMessage(messages.accessibleTableTooltipText)}>
        <Button
          type="button"
          kind={BUTTON_KINDS.ICON}
          aria-label={formatMessage(messages.information)}
          onClick={({ currentTarget }) => {
            // The form keeps the focus off its buttons, but the tooltip closes only when this one loses it.
            currentTarget.focus();
            // Comes after the focus call, so that an opened tooltip belongs to a button that has
            // the focus and can lose it.
            tooltip.current?.toggle();
          }}
        >
          <Icons.About width={20} height={20} display="block" />
        </Button>
      </InteractiveTooltip>
    </Flex>
  );
};

/**
 * Callers may pass what `Form` accepts except its name. The layout sets that itself, because the
 * submit button must refer to the same form.
 */
interface ReservationLayoutProps<Values extends object>
  extends Omit<ComponentProps<typeof Form<Values>>, 'form'> {
  restaurant: Restaurant;
  /** The banner runs across the top of the page; the notice stands above the form. */
  banner?: ReactNode;
  notice?: ReactNode;
  /** Undefined while there is nothing to price. */
  price: ReactNode;
  submitLabel: Message;
  /**
   * The caller works out the whole condition, for example a chosen slot, at least one guest and no
   * prices being read. The layout only disables the button.
   */
  canSubmit: boolean;
}

/** The restaurant's card, the form's sections, and the price with the submit button, which stay in sight on phones. */
export function ReservationLayout<Values extends object>({
  restaurant,
  banner,
  notice,
  price,
  submitLabel,
  canSubmit,
  children,
  ...formProps
}: ReservationLayoutProps<Values>) {
  const dispatch = useDispatch();
  // Built once and placed twice: inside the form for the tablet breakpoint, and in the phone bar
  // outside it. A button outside a form submits nothing by itself, so this one names its form,
  // which works in both places. The price line is left out only for undefined, so a price of 0
  // would still be shown.
  const priceAndButton = (
    <Stack $gap="0.5rem">
      {price !== undefined && (
        <Body2 color="secondary" aria-live="polite">
          <Text message={messages.priceLabelValue} values={{ value: price }} />
        </Body2>
      )}
      <SubmitButton form={FORM_NAMES.RESERVE_DINING} normalCase disabled={!canSubmit}>
        <Text message={submitLabel} />
      </SubmitButton>
    </Stack>
  );
  // The remaining props are spread after the form's name, but their type has no `form`, so they
  // are not meant to replace it.
  return (
    <PageColumn>
      <PageColumnBody>
        {banner}
        <ContentColumn>
          <Padding>
            {notice}
            <Form<Values> form={FORM_NAMES.RESERVE_DINING} {...formProps}>
              <Stack>
                <H1 margin="0" textTransform="capitalize">
                  <Text message={messages.precruiseReserveTitle} />
                </H1>
                <HorizontalCard
                  image={{ src: getItemImageUrl(restaurant, 'food') }}
                  title={restaurant.name}
                  content={restaurant.cuisine}
                  action={{
                    label: formatMessage(messages.change),
                    // Replaces this page in the history, so going back from the list of
                    // restaurants does not return to the form that the guest has left.
                    onClick: () => dispatch(navigateReplace(DINING_AND_DRINKS_PATH)),
                  }}
                />
                {children}
                <ShowAtBreakpoint breakpoint="TABLET">{priceAndButton}</ShowAtBreakpoint>
              </Stack>
            </Form>
          </Padding>
        </ContentColumn>
      </PageColumnBody>
      <PhoneActionBar>{priceAndButton}</PhoneActionBar>
    </PageColumn>
  );
}
