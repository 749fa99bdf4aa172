/*
 * Draws an item in two settings: as a link in a venue's menu and as an entry of an order. Both use
 * the same picture and text block, but the menu row puts the picture last and shows the item's own
 * price, while the order entry puts it first and shows the total for its quantity and add-ons.
 */
import { memo } from 'react';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { hrefOf } from '~/core/helpers/links';
import { formatPrice } from '~/core/helpers/numbers';
import type { MenuItem, OrderDetails } from '~/state/types/ordering';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { LazyPicture } from '~/widgets/media/LazyPicture';
import { Body2Bold, Body3, H4 } from '~/widgets/typography/Typography';
import { ItemPrice } from '../orderParts';
import { addOnPrice } from './entries';

const PICTURE_SIZE = '81px';

const Picture = styled(LazyPicture)({ width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: '5px' });

const Texts = styled('div')({
  display: 'grid',
  alignContent: 'start',
  gap: '0.25rem',
  overflowWrap: 'anywhere',
});

/**
 * The negative side margin equals the side padding, so the background on focus or hover reaches
 * 0.5rem beyond the texts while these stay in line with the rest of the page.
 */
const MenuLink = styled(AccessibleLink)({
  display: 'grid',
  gridTemplateColumns: `1fr ${PICTURE_SIZE}`,
  gap: '1rem',
  margin: '0 -0.5rem',
  padding: '0.75rem 0.5rem',
  textDecoration: 'none',
  '&:focus': { background: theme.sectionBackground },
  '@media (hover: hover)': { '&:hover': { background: theme.sectionBackground } },
});

const Entry = styled('div')({ display: 'grid', gridTemplateColumns: `${PICTURE_SIZE} 1fr`, gap: '1rem' });

/**
 * A picture needs both a source and an alternative text. Otherwise an empty div keeps its grid
 * cell, without which the texts of an order entry would move into the 81px column.
 */
const ItemPicture = ({ item: { image } }: { item: MenuItem }) =>
  image?.src && image.alt ? <Picture src={getAnchorImageUrl(image)} alt={image.alt} /> : <div />;

const ItemTexts = (props: { name?: string; line?: string; price?: number; heading: 'h2' | 'h3' }) => (
  <Texts>
    <H4 component={props.heading} textTransform="none" margin="0">
      {props.name}
    </H4>
    {props.line && <Body3 margin="0">{props.line}</Body3>}
    <Body2Bold margin="0">
      <ItemPrice price={props.price} />
    </Body2Bold>
  </Texts>
);

/** An item of a menu. It is memoised because the menu renders again with every minute of the ship's clock. */
export const VenueMenuRow = memo(({ details, to }: { details: MenuItem; to: string }) => {
  const openLink = useLinkHandler();
  return (
    <MenuLink href={hrefOf(to)} title={details.name} callback={() => openLink(to)}>
      <ItemTexts heading="h3" name={details.name} line={details.description} price={details.price} />
      <ItemPicture item={details} />
    </MenuLink>
  );
});

/** An entry of the order, with its add-ons and instructions. */
export const OrderItemCard = ({ item }: { item: OrderDetails['items'][number] }) => {
  // A paid add-on carries its price in brackets after the name, a free one shows the name alone.
  // The price is compared after the cut to whole cents, so 0.004 counts as free.
  const addOns = item.addOns.map(({ itemAddOnName = '', itemAddOnPrice }) => {
    const price = addOnPrice({ price: itemAddOnPrice });
    return price > 0 ? `${itemAddOnName}(${formatPrice(price)})` : itemAddOnName;
  });
  // Empty names and empty notes are filtered out before the join, so that they leave no stray
  // commas.
  const line = [...addOns, item.notes].filter(Boolean).join(', ');
  return (
    <Entry title={item.name}>
      <ItemPicture item={item} />
      <ItemTexts heading="h2" name={item.name} line={line} price={item.totalPrice} />
    </Entry>
  );
};
