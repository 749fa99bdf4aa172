/** Small pieces that several ordering screens share. */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import type { MenuItem } from '~/state/types/ordering';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Price } from '~/widgets/info/Price';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { Banner } from '~/widgets/overlays/Banner';
import { PageColumn, PageColumnBody } from '~/widgets/page/PageColumn';
import { PhoneActionBar, Stack } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body3 } from '~/widgets/typography/Typography';
import { YOUR_ORDERS_PATH } from './paths';

/** The centred column that holds a screen's content. */
export const OrderColumn = styled(Stack)({ maxWidth: '800px', margin: '0 auto' });

/**
 * A missing, zero or negative price reads as complimentary, and 4.1 is shown as a price. Callers
 * that want nothing shown for a free add-on must check the price themselves, as `AddOnChoices`
 * does.
 */
export const ItemPrice = ({ price = 0 }: { price?: number }) =>
  price > 0 ? <Price price={price} /> : <Text message={messages.complimentary} />;

const SmallBanner = styled(Banner)({ fontSize: '10px', padding: '6px 1rem' });

/**
 * One flagged item is enough for the banner, and several still give just one. Without any the
 * result is `false`, which React draws as nothing.
 */
export const HealthAdvisoryBanner = ({ items }: { items: readonly MenuItem[] }) =>
  items.some(item => item.healthAdvisory) && (
    <SmallBanner>
      <Text message={messages.healthAdvisory} />
    </SmallBanner>
  );

/**
 * Goes through the advisories and not the items, so a text appears at most once, in this fixed
 * order, however many items carry it. The names serve both as item fields and as message keys; `as
 * const` lets the compiler check them against both.
 */
export const AdvisoryTexts = ({ items }: { items: readonly MenuItem[] }) =>
  (['serviceChargeAdvisory', 'toGoCupAdvisory'] as const)
    .filter(advisory => items.some(item => item[advisory]))
    .map(advisory => (
      <Body3 key={advisory} italic margin="0">
        <Text message={messages[advisory]} />
      </Body3>
    ));

export const ViewOrdersButton = () => {
  const dispatch = useDispatch();
  return (
    <Button
      type="button"
      kind={BUTTON_KINDS.SECONDARY_CTA}
      onClick={() => dispatch(navigatePush(YOUR_ORDERS_PATH))}
    >
      <Text message={messages.viewOrders} />
    </Button>
  );
};

/**
 * Shared by `TabletActions` below and by other screens that centre their content.
 */
export const CenteredStack = styled(Stack)({ justifyItems: 'center' });

/** The buttons of a `PhoneActionBar` are shown in the content on tablets and wider screens. */
export const TabletActions = ({ children }: { children: ReactNode }) => (
  <ShowAtBreakpoint breakpoint="TABLET">
    <CenteredStack $gap="1rem">{children}</CenteredStack>
  </ShowAtBreakpoint>
);

const PaddedColumn = styled(OrderColumn)({ padding: '1.5rem' });

interface SubmitPageProps {
  /**
   * Placed inside the scrolling part but outside the padded column, so it scrolls away with the
   * content and is not inset by the padding.
   */
  banner?: ReactNode;
  /**
   * Used in two places, in the column for wider screens and in the phone bar. State kept inside
   * the element would be separate for each place, so anything the two must share, such as a guard
   * against a second tap, belongs in the caller.
   */
  submitButton: ReactNode;
  /**
   * Stacked in the padded column above the tablet copy of the button.
   */
  children: ReactNode;
}

/** A page whose content scrolls above its submit button. */
export const SubmitPage = ({ banner, submitButton, children }: SubmitPageProps) => (
  <PageColumn>
    <PageColumnBody>
      {banner}
      <PaddedColumn $gap="1rem">
        {children}
        <TabletActions>{submitButton}</TabletActions>
      </PaddedColumn>
    </PageColumnBody>
    <PhoneActionBar>{submitButton}</PhoneActionBar>
  </PageColumn>
);
