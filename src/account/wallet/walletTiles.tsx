/*
 * Draws the wallet's tiles for the boarding passes, the cruise pass and the tickets, and the
 * placeholder that stands in while one loads. Tiles that open something go through LinkTile, which
 * wraps the picture in a link and navigates by dispatching navigatePush. The boarding pass tile
 * reads the store itself, while a ticket tile gets its ticket as a prop.
 */
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { hrefOf } from '~/core/helpers/links';
import { WALLET_PASS_IMAGES } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { boardingPasses } from '~/state/account/account';
import type { WalletTicket } from '~/state/account/wallet';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { Text } from '~/widgets/Text';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2, Body3, H2 } from '~/widgets/typography/Typography';

/**
 * Used at both ends of the gradient in Tile, which gives an even shade. CSS takes a plain colour
 * only as the lowest background layer, so a gradient is needed to darken the picture behind the
 * white text.
 */
const SHADE = 'rgba(0, 0, 0, 0.55)';

/**
 * The background layers run from front to back: shade, picture, then the theme's primary colour,
 * which stays visible until the picture has loaded. Links inside inherit the white, which matters
 * for the link in the text shown without a pass.
 */
const Tile = styled('div')<{ $image: string | undefined }>(({ $image }) => ({
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  gap: '0.25rem',
  minHeight: '18vh',
  marginBottom: '1rem',
  padding: '1rem 1.25rem',
  borderRadius: '12px',
  background: `linear-gradient(${SHADE}, ${SHADE}), ${coveringImage($image)} ${theme.primary}`,
  color: theme.white,
  '& a': { color: 'inherit' },
}));

/**
 * Has the same bottom margin as Tile, so the spacing holds when a tile takes the placeholder's
 * place.
 */
const TileSpace = styled('div')({ marginBottom: '1rem' });

const Link = styled(AccessibleLink)({ display: 'block', textDecoration: 'none' });

interface LinkTileProps {
  image: string | undefined;
  to: string;
  /** What the tile opens, for its tooltip. */
  item: string;
  children: ReactNode;
}

/**
 * The target is passed on in two forms: as an href made by hrefOf, and as the bare path that the
 * callback dispatches. Both come from `to`, so they cannot drift apart.
 */
const LinkTile = ({ image, to, item, children }: LinkTileProps) => {
  const dispatch = useDispatch();
  return (
    <Link
      href={hrefOf(to)}
      title={formatMessage(messages.viewItem, { item })}
      callback={() => dispatch(navigatePush(to))}
    >
      <Tile $image={image}>{children}</Tile>
    </Link>
  );
};

const Title = ({ children }: { children: ReactNode }) => (
  <H2 color="white" margin="0">
    {children}
  </H2>
);

/** Stands in for a tile whose pass or ticket is still loading. */
export const TilePlaceholder = () => (
  <TileSpace role="progressbar" aria-label={formatMessage(messages.loading)}>
    <TextPlaceholder variant="rectangular" height={146} />
  </TileSpace>
);

/** Without a pass the tile is not a link. It explains how to get a pass, and that text has its own link. */
export const BoardingPassTile = () => {
  // A list that is not there counts as 0 and leads to the tile without a link.
  const number = useSelector(boardingPasses)?.length ?? 0;
  const image = WALLET_PASS_IMAGES['boarding-pass'];
  const title = formatMessage(messages.boardingPass);
  // HTML does not allow a link inside a link, so the text with its own link has to stand in a bare
  // Tile.
  return number > 0 ? (
    <LinkTile image={image} to="/account/boardingPass" item={title}>
      <Title>{title}</Title>
      <Body2 color="white">
        <Text message={messages.passes} values={{ number }} />
      </Body2>
    </LinkTile>
  ) : (
    <Tile $image={image}>
      <Title>{title}</Title>
      <Body2 component={SanitizedHtml} color="white" html={formatMessage(messages.noBoardingPass)} />
    </Tile>
  );
};

/** Keeps a long title off the card in the right half of the picture. */
const BesideCard = styled('div')({ maxWidth: '55%' });

export const CruisePassTile = () => {
  const title = formatMessage(messages.cruisePass);
  return (
    <LinkTile image={WALLET_PASS_IMAGES['cruise-pass']} to="/account/keycard" item={title}>
      <BesideCard>
        <Title>{title}</Title>
      </BesideCard>
    </LinkTile>
  );
};

/**
 * The ticket's destination is the link target here and the React key in the wallet's list, so no
 * two tickets may share one.
 */
export const TicketTile = ({ ticket }: { ticket: WalletTicket }) => {
  const count = formatMessage(messages.tickets, { number: ticket.ticketCount });
  return (
    <LinkTile image={WALLET_PASS_IMAGES.tile} to={ticket.destination} item={count}>
      <Body3 color="white">{ticket.when}</Body3>
      <Title>{ticket.title}</Title>
      <Body3 color="white">{ticket.location}</Body3>
      <Body2 color="white" bold>
        {count}
      </Body2>
    </LinkTile>
  );
};
